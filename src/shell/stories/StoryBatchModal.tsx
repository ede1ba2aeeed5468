/*
 * Plays a single batch of stories in a modal, with a spinner until the batch has been loaded. The
 * parent holds `batchId` and opens the modal by setting it; the end of the stories, the close
 * button and a batch that can't be found all report back through `onClose`.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ActivityIndicator } from 'react-native';

import { CloseStoryButton } from '#/features/shared/stories/CloseStoryButton';
import { StoryPlayer } from '#/features/shared/stories/StoryPlayer';
import { findEntry } from '#/foundation/utils/findEntry';
import { Modal } from '#/platform/display/Modal';
import { rootStore } from '#/stores/rootStore';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_darkGradient, CONSTANT_white } from '#/ui/tokens/colors';

interface StoryBatchModalProps {
  /** Empty while no stories are told. */
  batchId: string;
  onClose: () => void;
}

/** Tells the stories that a link asks for. */
export const StoryBatchModal = observer(function StoryBatchModal({ batchId, onClose }: StoryBatchModalProps) {
  const { stories: page, isLoading, hasError } = rootStore.storiesStore;
  const batch = findEntry(page.stories, batchId);
  // A batch counts as missing only once loading has led to something, either a page or an error.
  // Before the first load `page.stories` is undefined without an error, so the spinner stays and
  // the modal doesn't close too early.
  const isMissing = batchId !== '' && !batch && !isLoading && (page.stories !== undefined || hasError);
  // The modal is hidden in the same render already; the effect then tells the parent, whose state
  // must not change while this component renders.
  useEffect(() => {
    if (isMissing) onClose();
  }, [isMissing, onClose]);

  // The player gets this one batch, so `nextBatchId` is set to null: the batch it may name isn't
  // among the stories passed.
  return (
    <Modal
      visible={batchId !== '' && !isMissing}
      animationType="slide"
      statusBarStyle="light"
      statusBarTranslucent
      navigationBarTranslucent
      aria-label="Stories"
      onRequestClose={onClose}
    >
      {batch && !isLoading ? (
        <StoryPlayer
          stories={{ [batchId]: { ...batch, meta: batch.meta && { ...batch.meta, nextBatchId: null } } }}
          initBatch={batchId}
          onEnd={onClose}
          closeStory={onClose}
        />
      ) : (
        <Loading onClose={onClose} />
      )}
    </Modal>
  );
});

/**
 * Has its own close button, so the user can leave while the stories are still loading.
 */
function Loading({ onClose }: { onClose: () => void }) {
  return (
    <Column
      flex={1}
      alignItems="center"
      justifyContent="center"
      gap={16}
      backgroundColor={CONSTANT_darkGradient}
    >
      <ActivityIndicator size="large" color={CONSTANT_white} />
      <Text color="textInverse">Loading...</Text>
      <CloseStoryButton onPress={onClose} />
    </Column>
  );
}

/*
 * Chooses stories for somebody who comes in and plays them in a modal, which stays hidden while
 * there are none. The effect reads the date of the campaign last seen from storage and passes it
 * to `chooseWelcomeStories` with the open type and the phone number. Closing stores the date of
 * the current campaign, against which the next choice is made.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { StoryPlayer } from '#/features/shared/stories/StoryPlayer';
import { logError } from '#/foundation/logging/logError';
import { Modal } from '#/platform/display/Modal';
import { readItem, writeItem } from '#/platform/storage/storage';
import type { WelcomeStoriesOpenType } from '#/stores/AppOverlayStore';
import type { Story } from '#/stores/records/Story';
import { rootStore } from '#/stores/rootStore';

import { chooseWelcomeStories } from './chooseWelcomeStories';

interface WelcomeStoriesModalProps {
  /** Why the stories are told; empty while they aren't. */
  openType: WelcomeStoriesOpenType | '';
  onClose: () => void;
}

const CAMPAIGN_DATE_ITEM = 'CAMPAIGN_VIDEO_UPDATED_DATE';

/** Greets whoever comes in with stories, if there are any to tell. */
export const WelcomeStoriesModal = observer(function WelcomeStoriesModal({
  openType,
  onClose,
}: WelcomeStoriesModalProps) {
  const { stories: page, isLoading } = rootStore.storiesStore;
  const { mobileNumber } = rootStore.userStore.userDisplayDetails;
  const [stories, setStories] = useState<readonly Story[]>([]);
  // Stories of a closed modal are dropped, because some are meant for one user only.
  if (!openType && stories.length > 0) setStories([]);

  useEffect(() => {
    const batches = page.default;
    if (isLoading || !batches || !openType) return;
    // Reading the storage takes time, in which the modal may close or the user may change. The
    // cleanup then makes the old answer void, or it would overwrite newer stories or fill a closed
    // modal.
    let isCurrent = true;
    void readSeenCampaignDate().then((seenCampaignDate) => {
      if (isCurrent) setStories(chooseWelcomeStories(batches, { openType, mobileNumber, seenCampaignDate }));
    });
    return () => {
      isCurrent = false;
    };
  }, [page, isLoading, openType, mobileNumber]);

  // Serves the end of the stories, the close button and the system's request to close alike, so a
  // campaign counts as seen even when it was left early. One without a date stores nothing.
  const close = () => {
    onClose();
    const changedAt = page.default?.campaign?.meta?.updatedDateInMillis;
    if (changedAt) writeItem(CAMPAIGN_DATE_ITEM, String(changedAt)).catch(logError);
  };

  return (
    <Modal
      visible={openType !== '' && stories.length > 0 && !isLoading}
      animationType="fade"
      statusBarStyle="light"
      statusBarTranslucent
      navigationBarTranslucent
      aria-label="Stories"
      onRequestClose={close}
    >
      <StoryPlayer stories={{ all: { stories } }} initBatch="all" onEnd={close} closeStory={close} />
    </Modal>
  );
});

async function readSeenCampaignDate(): Promise<number | undefined> {
  try {
    // A missing item or a text that is no number gives 0 or NaN, and both become undefined; "2000"
    // gives 2000.
    return Number(await readItem(CAMPAIGN_DATE_ITEM)) || undefined;
  } catch (error) {
    // A failed read counts as no campaign seen, so the stories are still told.
    logError(error);
    return undefined;
  }
}

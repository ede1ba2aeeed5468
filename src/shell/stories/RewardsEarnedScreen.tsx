/*
 * Plays the batch of stories whose id the route carries, and goes back when the player ends or is
 * closed. While the stories load, or when none has that id, only the status bar is there.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { StoryPlayer } from '#/features/shared/stories/StoryPlayer';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { findEntry } from '#/foundation/utils/findEntry';
import { rootStore } from '#/stores/rootStore';
import { FocusAwareStatusBar } from '#/ui/common/layout/FocusAwareStatusBar';

/** Tells users what they have won. Links bring the id of the stories. */
export const RewardsEarnedScreen = observer(function RewardsEarnedScreen({
  navigation,
  route,
}: ScreenProps<'StoryScreen'>) {
  const batchId = route.params?.batchId;
  // Read within the observer, so the screen renders again once the stories have arrived.
  const { stories: page, isLoading } = rootStore.storiesStore;
  const batch = batchId && !isLoading ? findEntry(page.default, batchId) : undefined;
  const { goBack } = navigation;

  // Without an id there is nothing to wait for. Going back changes the navigator, so it happens in
  // an effect and not while rendering.
  useEffect(() => {
    if (!batchId) goBack();
  }, [batchId, goBack]);

  if (!batch) return <FocusAwareStatusBar />;
  return (
    <StoryPlayer
      stories={{ reward: { stories: batch.stories } }}
      initBatch="reward"
      onEnd={goBack}
      closeStory={goBack}
    />
  );
});

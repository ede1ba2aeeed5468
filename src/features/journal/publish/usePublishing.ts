/*
 * Moves the publishing through its stages. A timer checks whether the photo queue has come to rest
 * and the trip of this screen is the selected one, then stops and hands over to `publish`, which
 * sets the final stage or shows an alert that leads back.
 */
import { use, useEffect, useState } from 'react';
import { LayoutAnimation } from 'react-native';

import { showFailure } from '#/features/journal/journalAlerts';
import type { Navigation } from '#/foundation/navigation/ScreenProps';
import { isOfSelectedTrip, RootScreenKey } from '#/foundation/navigation/tripOfScreens';
import { untilFocused } from '#/foundation/navigation/untilFocused';
import { rootStore } from '#/stores/rootStore';

/**
 * In milliseconds. The first check also comes after this delay, so even with no photos left the
 * stage is 'waiting' for 5 seconds.
 */
const CHECK_INTERVAL = 5000;

/** Waits for the photos, then publishes the journal. A story of a published journal needs only the wait. */
export function usePublishing(isStoryMode: boolean, navigation: Navigation) {
  const screenKey = use(RootScreenKey);
  const [stage, setStage] = useState<'waiting' | 'sending' | 'published' | 'failed'>('waiting');

  useEffect(() => {
    const { journalStore } = rootStore;

    async function publish() {
      setStage('sending');
      // Story mode short-circuits to true, so `publishJournal` isn't called and the stage reaches
      // 'published' without a request.
      const isDone = isStoryMode || (await journalStore.publishJournal());
      // Has to come right before the stage changes, because it animates the next layout update.
      LayoutAnimation.easeInEaseOut();
      setStage(isDone ? 'published' : 'failed');
      if (!isDone) showFailure('failedToPublishJournal', [{ text: 'Okay', onPress: () => void close() }]);
    }

    // Runs from the button of the failure alert. It waits for the focus first, because `goBack` is
    // meant to close this screen.
    async function close() {
      await untilFocused(navigation);
      navigation.goBack();
    }

    const timer = setInterval(() => {
      // A tick that finds photos in the queue or another trip selected does nothing, and the next
      // one checks again. The store holds the selected trip's journal, so publishing has to wait
      // for the right one.
      if (journalStore.isImageUploadQueueRunning || !isOfSelectedTrip(screenKey)) return;
      // Cleared before publishing starts, so a slow request can't be joined by a second one from
      // the next tick.
      clearInterval(timer);
      void publish();
    }, CHECK_INTERVAL);
    // Leaving the screen ends the wait, and a journal whose photos weren't finished by then isn't
    // published.
    return () => clearInterval(timer);
  }, [isStoryMode, navigation, screenKey]);

  return stage;
}

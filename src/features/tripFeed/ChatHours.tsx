/*
 * Shows the offline banner while the chat store reports off hours; a tap on its link records the
 * click and then opens the dialer with the store's offline contact.
 */
import { observer } from 'mobx-react-lite';

import { recordEvent } from '#/foundation/analytics/recordEvent';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';
import { openDialer } from '#/foundation/utils/openDialer';
import { rootStore } from '#/stores/rootStore';

import { ChatOfflineBanner } from './ChatOfflineBanner';

/** Says when nobody answers in the chat, and whom to call instead. */
export const ChatHours = observer(function ChatHours() {
  // Read during the render, because MobX tracks just what an observer reads there.
  const { isOffHours, currentTime, offlineContact } = rootStore.chatDetailsStore;
  if (!isOffHours) return null;

  function call() {
    const { event, click } = analyticsEvents.TripFeed;
    recordEvent(event, { click: click.chatOfflineContact });
    openDialer(offlineContact);
  }

  return <ChatOfflineBanner time={currentTime} ctaAction={call} />;
});

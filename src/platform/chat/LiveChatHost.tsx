import { lazy, Suspense } from 'react';

import { useLiveChat } from './liveChat';

const LiveChatScreen = lazy(async () => ({ default: (await import('./LiveChatScreen')).LiveChatScreen }));

/** Draws the open conversation above the whole app. */
export function LiveChatHost() {
  const { topics } = useLiveChat();
  if (!topics) return null;
  return (
    <Suspense fallback={null}>
      <LiveChatScreen />
    </Suspense>
  );
}

/*
 * Connects the platform's live chat to the app's stores. After a check of the credentials it hands
 * over callbacks, which look up their store in storeRegistry when they are called, not when the
 * chat starts.
 */
import { openUrl } from '#/foundation/links/openUrl';
import { logError } from '#/foundation/logging/logError';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { buildSettings } from '#/platform/buildSettings';
import * as liveChat from '#/platform/chat/liveChat';

/**
 * Key of the unsent text: keepUnsent and readUnsent must use the same one, or the draft isn't
 * found again.
 */
const DRAFT = 'liveChat';

/** Starts the live chat. Gives false when it can't be had; the app goes on without it. */
export function initializeChat(appId: string, appKey: string): boolean {
  if (!appId || !appKey) {
    logError('Invalid freshchat app credentials!', { type: 'Failed to initialize chat' });
    return false;
  }
  liveChat.start(
    { appId, appKey, domain: buildSettings.liveChatDomain },
    {
      onRestoreId: (restoreId, actorId) =>
        void storeRegistry.chatDetailsStore.setChatMetaInfo({ restoreId, actorId }),
      onUnreadCount: (count) => storeRegistry.chatDetailsStore.setUnreadMessageCount(count),
      onLink: (url) => openUrl(url),
      onSendFailure: () =>
        storeRegistry.infoStore.setError({
          title: 'Unable to send message!',
          message: 'It waits in the chat, where you can send it again.',
        }),
      keepUnsent: (text) => storeRegistry.messageDraftStore.keep(DRAFT, text),
      readUnsent: () => storeRegistry.messageDraftStore.textOf(DRAFT),
    },
  );
  // True means that start returned without throwing; an exception from it reaches the caller.
  return true;
}

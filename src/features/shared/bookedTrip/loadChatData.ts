import { describeTraveller } from '#/foundation/chat/describeTraveller';
import { getUnreadMessagesCount, identifyChatUser } from '#/foundation/chat/liveChat';
import { withStoredToken } from '#/foundation/session/sessionCredential';
import { rootStore } from '#/stores/rootStore';

/** Introduces the traveller to the travel team's chat, and finds out what they haven't read in it. */
export async function loadChatData(): Promise<void> {
  const { chatDetailsStore, userStore } = rootStore;
  await withStoredToken(async () => {
    // The chat needs to know who it is, and on a first start the profile may still be on its way.
    if (!userStore.userDisplayDetails.userId) await userStore.getUserDisplayDetailsShared();
    const details = await chatDetailsStore.getUserDetails();
    if (details?.feid && details.feid !== 'undefined') {
      identifyChatUser(details.feid, details.frid || null);
      describeTraveller(details);
    }
    const count = await getUnreadMessagesCount().catch(() => undefined);
    if (count !== undefined) chatDetailsStore.setUnreadMessageCount(count);
  });
}

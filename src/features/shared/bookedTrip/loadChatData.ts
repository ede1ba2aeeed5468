import { getUnreadMessagesCount, identifyChatUser, setChatUserDetails } from '#/foundation/chat/liveChat';
import { withStoredToken } from '#/foundation/session/sessionCredential';
import type { ChatUserDetails } from '#/stores/records/Chat';
import { rootStore } from '#/stores/rootStore';

/** Introduces the traveller to the travel team's chat, and finds out what they haven't read in it. */
export async function loadChatData(): Promise<void> {
  const { chatDetailsStore, userStore } = rootStore;
  await withStoredToken(async () => {
    // The chat needs to know who it is, and on a first start the profile may still be on its way.
    if (!userStore.userDisplayDetails.userId) await userStore.getUserDisplayDetailsShared();
    const details = await chatDetailsStore.getUserDetails();
    if (details?.feid && details.feid !== 'undefined') introduce(details);
    const count = await getUnreadMessagesCount().catch(() => undefined);
    if (count !== undefined) chatDetailsStore.setUnreadMessageCount(count);
  });
}

function introduce({ feid, frid, highTouchUser, unhappyCustomer, ...details }: ChatUserDetails): void {
  identifyChatUser(feid, frid || null);
  setChatUserDetails({
    firstName: details.ploveId,
    lastName: details.name,
    email: details.email,
    phoneCountryCode: details.ccode,
    phone: details.mob_num,
    d_date: details.d_date,
    ploveId: details.ploveId,
    destination_region: details.destination_region,
    pelmar_url: details.pelmar_url,
    product_url: details.product_url,
    ...(highTouchUser && { highTouchUser }),
    ...(unhappyCustomer && { unhappyCustomer }),
  });
}

import { logError } from '#/foundation/logging/logError';
import * as liveChat from '#/platform/chat/liveChat';

interface ChatUserDetails {
  firstName: string;
  lastName: string;
  email: string;
  phoneCountryCode: string;
  phone: string;
  /** Departure date. */
  d_date: string;
  ploveId: string;
  destination_region: string;
  /** The trip's page in the support back office … */
  pelmar_url: string;
  /** … and on the product's web application. */
  product_url: string;
  highTouchUser?: unknown;
  unhappyCustomer?: unknown;
}

/** What the travel team sees about the traveller and their trip. */
export function setChatUserDetails(details: ChatUserDetails): void {
  const { firstName, lastName, email, phoneCountryCode, phone, highTouchUser, unhappyCustomer } = details;
  liveChat.describeUser({
    firstName,
    lastName,
    email,
    phoneCountryCode,
    phone,
    cf_d_date: details.d_date,
    cf_destination_region: details.destination_region,
    cf_pelmar_url: details.pelmar_url,
    cf_product_url: details.product_url,
    cf_ploveId: details.ploveId,
    ...(unhappyCustomer !== undefined && { cf_unhappy_customer: JSON.stringify(unhappyCustomer) }),
    ...(highTouchUser !== undefined && { cf_high_touch_user: JSON.stringify(highTouchUser) }),
  });
}

/** With a restore id the traveller's earlier conversation comes back. */
export function identifyChatUser(externalId = '', restoreId: string | null = null): void {
  liveChat.identify(externalId, restoreId);
}

export async function getUnreadMessagesCount(): Promise<number> {
  try {
    return await liveChat.getUnreadCount();
  } catch (error) {
    logError(error, { type: 'Failed to get unread message count' });
    throw error;
  }
}

export function setChatPushToken(token: string): void {
  liveChat.setPushToken(token);
}

/** Whether a push message comes from the travel team's chat. */
export function checkIfChatPushNotification(data: Record<string, string>): boolean {
  return liveChat.isOwnMessage(data);
}

export async function chatPushNotificationHandler(data: Record<string, string>): Promise<void> {
  try {
    await liveChat.showMessage(data);
  } catch (error) {
    logError(error, { type: 'Failed to open chat push notification' });
  }
}

export function openChat(topics: readonly string[] = []): void {
  try {
    liveChat.open([...topics]);
  } catch (error) {
    logError(error, { type: 'Failed to open chat' });
  }
}

export function closeChat(): void {
  liveChat.close();
}

export function logoutUserFromChat(): void {
  liveChat.resetUser();
}

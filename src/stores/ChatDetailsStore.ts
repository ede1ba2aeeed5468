import { apiCall } from '#/foundation/api/apiCall';
import { outsideCall } from '#/foundation/api/outsideCall';
import { withQuery } from '#/foundation/constants/buildPath';
import { CONSTANT_initiateChat, CONSTANT_setChatRestoreId } from '#/foundation/constants/endpoints';
import { CONSTANT_preTripChatText } from '#/foundation/constants/uiTexts';
import { logError } from '#/foundation/logging/logError';
import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { buildSettings } from '#/platform/buildSettings';

import { isStaycation } from './bookedTrip/isStaycation';
import { defineStore, resetStore } from './machinery/defineStore';
import { request } from './machinery/request';
import type { ChatPostponement, ChatUserDetails } from './records/Chat';

/** Whether the traveller can chat with the travel team about the selected trip, and as whom. */
export class ChatDetailsStore {
  isChatActive = false;
  /** Empty until there is a chat. */
  chatDetails: Partial<ChatUserDetails> = {};
  /** When the chat opens, and what is shown until then. */
  chatActivationTime = 0;
  chatActivationMessage = CONSTANT_preTripChatText;
  /** A phone number for the hours in which nobody answers. */
  offlineContact = '';
  unreadMessageCount = 0;
  initializationError = false;
  metaDataError = false;

  constructor() {
    defineStore(this, {
      persisted: [
        'chatDetails',
        'chatActivationTime',
        'chatActivationMessage',
        'offlineContact',
        'unreadMessageCount',
        'isChatActive',
      ],
      ofTrip: [
        'isChatActive',
        'chatDetails',
        'chatActivationTime',
        'chatActivationMessage',
        'offlineContact',
        'initializationError',
      ],
    });
  }

  get isOffHours() {
    return this.chatDetails.isOffHours ?? false;
  }

  /** The travel team's time, as shown. */
  get currentTime() {
    return this.chatDetails.currentTime ?? '';
  }

  /**
   * Asks for a chat about the selected trip; before the login, for one without a trip. Completes with the
   * traveller's details, or with nothing when there is no chat.
   */
  async getUserDetails({ isBeforeLogin = false } = {}): Promise<ChatUserDetails | undefined> {
    const { itineraries, userStore, deviceDetailsStore } = storeRegistry;
    const { selectedItineraryId: itineraryId, selectedItinerary } = itineraries;
    const { deviceId } = deviceDetailsStore.deviceDetails;
    const { userId } = userStore.userDisplayDetails;
    const query = isBeforeLogin ? { anonymousId: deviceId } : { itineraryId, anonymousId: userId };
    if (!query.anonymousId) return undefined;

    let details: ChatUserDetails | undefined;
    await request(this, {
      failed: 'initializationError',
      send: () => apiCall<ChatUserDetails & ChatPostponement>(withQuery(CONSTANT_initiateChat, query)),
      onDone: (answer) => {
        if (!answer) throw new Error('The reply tells nothing of the chat');
        if (isStaycation(selectedItinerary)) return this.postpone(answer);
        details = answer;
        this.isChatActive = true;
        this.chatDetails = answer;
        this.offlineContact = answer.offlineContact ?? '';
      },
      onFailed: (reply) => {
        if (reply?.status === 'NOT_INITIATED' && reply.data) {
          this.initializationError = false;
          this.postpone(reply.data);
        } else if (reply) {
          logError('Chat failed to Initialize', { response: reply });
        }
      },
    });
    return details;
  }

  /** Lets the back end keep the id under which the conversation is found again. */
  setChatMetaInfo(info: { restoreId: string; actorId: string }) {
    return request(this, {
      failed: 'metaDataError',
      send: () => apiCall(CONSTANT_setChatRestoreId, info, 'PUT'),
      onDone: () => {
        this.chatDetails = { ...this.chatDetails, frid: info.restoreId };
      },
      onFailed: (response, error) => {
        logError('Chat failed to register restore ID', { response, error });
        if (error) tellTeam(error);
      },
    });
  }

  setUnreadMessageCount(count: unknown) {
    if (typeof count === 'number') this.unreadMessageCount = count;
    else logError('Invalid message count', { count });
  }

  reset() {
    resetStore(this);
  }

  private postpone({ departureDateMillis = 0, displayMsg, offlineContact = '' }: ChatPostponement) {
    this.isChatActive = false;
    this.chatActivationTime = departureDateMillis;
    this.chatActivationMessage = displayMsg || CONSTANT_preTripChatText;
    this.offlineContact = offlineContact;
  }
}

/** Posts the error to the company's team chat: the developers should know that a conversation may be lost. */
function tellTeam(error: unknown): void {
  const { teamChatUrl, teamChatChannel, teamChatToken } = buildSettings;
  if (!teamChatChannel || !teamChatToken) return;
  outsideCall(`${teamChatUrl}chat.postMessage`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${teamChatToken}` },
    body: JSON.stringify({ channel: teamChatChannel, text: String(error) }),
  }).catch(() => undefined);
}

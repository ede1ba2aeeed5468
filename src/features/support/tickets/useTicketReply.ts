/*
 * Keeps the reply to one ticket in the draft store and sends it as a help desk message. A call of
 * `send` goes through `useSubmit` and `inOrder`, keyed by the chat, to `sendDraft`, which reads
 * the draft afresh, posts it, and then adds it to the conversation and to `sentHere`. A reset of
 * the support store during the send ends the work silently, and a failure leaves the draft as it
 * was.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { sendTicketMessage } from '#/features/support/requests';
import { showSendFailure } from '#/features/support/showSendFailure';
import { useLoad } from '#/foundation/api/useLoad';
import { useSubmit } from '#/foundation/api/useSubmit';
import { watchReset } from '#/stores/machinery/defineStore';
import { inOrder } from '#/stores/machinery/inOrder';
import type { HelpDeskMessage } from '#/stores/records/Support';
import { rootStore } from '#/stores/rootStore';

/** The traveller's side of a conversation: the reply being written, and which messages are theirs. */
export function useTicketReply(ticketId: string) {
  const { supportStore, messageDraftStore: drafts, userStore, itineraries } = rootStore;
  const { email } = userStore.userDetails;
  const chat = `helpDesk/${ticketId}`;
  const text = drafts.textOf(chat);
  const setText = (typed: string) => drafts.keep(chat, typed);
  // `isOwn` finds these by identity, so they count as the traveller's even while `email` is still
  // empty.
  const [sentHere, setSentHere] = useState<readonly HelpDeskMessage[]>([]);
  const user = useLoad(userStore.getUserDetails, [], { enabled: !email });

  async function sendDraft(itineraryId: string) {
    const msg = drafts.textOf(chat);
    // The screen may have been opened again while the message was being sent.
    if (!msg.trim()) return;
    // Taken before the await, so that a reset during the request is noticed afterwards.
    const hasLoggedOut = watchReset(supportStore);
    try {
      await sendTicketMessage({ itineraryId, msg, ticketId });
    } catch (error) {
      if (!hasLoggedOut()) showSendFailure(error);
      return;
    }
    if (hasLoggedOut()) return;
    Keyboard.dismiss();
    // Without an earlier id the new message gets 1; after 41 it gets 42.
    const { msgId = 0 } = supportStore.getLastMessageByTicket(ticketId);
    const message = { userEmail: email, msg, msgId: msgId + 1, msgTime: Date.now() };
    setSentHere((before) => [...before, message]);
    supportStore.addMessageToConversation(ticketId, message);
    // What was typed while the message was being sent stays in the field.
    const typed = drafts.textOf(chat);
    // With "Hi" sent and "Hi there" in the field, "there" stays. If the beginning was edited
    // meanwhile, the whole draft stays.
    if (typed.startsWith(msg)) setText(typed.slice(msg.length).trimStart());
  }
  const [send, isSending] = useSubmit(() => {
    // Read before queueing, so the message goes to the trip that was selected when `send` was
    // called.
    const { selectedItineraryId } = itineraries;
    return inOrder(chat, () => sendDraft(selectedItineraryId));
  });

  const isOwn = (message: HelpDeskMessage) =>
    sentHere.includes(message) || (!!email && message.userEmail === email);

  return { text, setText, send, isSending, isOwn, isUserLoading: user.isLoading };
}

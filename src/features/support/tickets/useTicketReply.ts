import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { sendTicketMessage } from '#/features/support/requests';
import { showSendFailure } from '#/features/support/showSendFailure';
import { useLoad } from '#/foundation/api/useLoad';
import { useSubmit } from '#/foundation/api/useSubmit';
import { watchReset } from '#/stores/machinery/defineStore';
import type { HelpDeskMessage } from '#/stores/records/Support';
import { rootStore } from '#/stores/rootStore';

/** The traveller's side of a conversation: the reply being written, and which messages are theirs. */
export function useTicketReply(ticketId: string) {
  const { supportStore, messageDraftStore: drafts, userStore, itineraries } = rootStore;
  const { email } = userStore.userDetails;
  const chat = `helpDesk/${ticketId}`;
  const [text, setText] = useState(() => drafts.textOf(chat));
  const isOpen = useRef(true);
  const [sentHere, setSentHere] = useState<readonly HelpDeskMessage[]>([]);
  const user = useLoad(userStore.getUserDetails, [], { enabled: !email });

  useEffect(() => {
    isOpen.current = true;
    // The draft has been put into the field.
    drafts.keep(chat, '');
    return () => {
      isOpen.current = false;
    };
  }, [drafts, chat]);

  const [send, isSending] = useSubmit(async () => {
    if (!text.trim()) return;
    const hasLoggedOut = watchReset(supportStore);
    try {
      await sendTicketMessage({ itineraryId: itineraries.selectedItineraryId, msg: text, ticketId });
    } catch (error) {
      if (hasLoggedOut()) return;
      if (!isOpen.current) drafts.keep(chat, text);
      return showSendFailure(error);
    }
    if (hasLoggedOut()) return;
    Keyboard.dismiss();
    const { msgId = 0 } = supportStore.getLastMessageByTicket(ticketId);
    const message = { userEmail: email, msg: text, msgId: msgId + 1, msgTime: Date.now() };
    setSentHere((before) => [...before, message]);
    supportStore.addMessageToConversation(ticketId, message);
    // What was typed while the message was being sent stays in the field.
    setText((typed) => (typed.startsWith(text) ? typed.slice(text.length).trimStart() : typed));
  });

  const isOwn = (message: HelpDeskMessage) =>
    sentHere.includes(message) || (!!email && message.userEmail === email);

  return { text, setText, send, isSending, isOwn, isUserLoading: user.isLoading };
}

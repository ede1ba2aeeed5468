import dayjs from 'dayjs';
import { Keyboard } from 'react-native';

import { showSendFailure } from '#/features/support/showSendFailure';
import { createFlow, type Flow } from '#/foundation/flow/createFlow';
import { logError } from '#/foundation/logging/logError';
import { readRecords } from '#/foundation/utils/readRecords';
import { toastBottom } from '#/foundation/utils/toasts';
import { watchReset } from '#/stores/machinery/defineStore';
import type { Outbox } from '#/stores/MessageDraftStore';
import { rootStore } from '#/stores/rootStore';

import {
  CLOSED,
  closeTicket,
  createTicket,
  CUSTOMER,
  fetchSubTypes,
  getTicketConversations,
  replyTicket,
  type TicketId,
  type TicketSubType,
} from './requests';

export interface PelmarChatMessage {
  id: number;
  text: string;
  /** From the assistant or from support, not from the traveller. */
  bot: boolean;
  date?: string;
  /** How long the message waits before it slides in. Loaded messages have no delay, and don't slide in. */
  animationDelay?: number;
}

interface PelmarState {
  itineraryId: string;
  /** The category that the chat was opened for. */
  type: string;
  /** The ticket that the chat was opened for, if it exists already. */
  openedTicketId?: TicketId;
  messages: readonly PelmarChatMessage[];
  /** Offered as chips until one is chosen. */
  categories?: readonly TicketSubType[];
  canClose: boolean;
  isClosed: boolean;
  /** How loading the conversation goes or, for a new ticket, loading the categories to choose from. */
  opening: 'loading' | 'failed' | 'done';
  isSending: boolean;
}

/** For each category of the FAQs, the description of the matching sub-type of tickets. */
const descriptions: Readonly<Record<string, string>> = {
  'Visa Related': 'Visa',
  'Payment Related': 'Payment',
  'Voucher Related': 'Voucher',
  'Itinerary Modification': 'Itinerary modification',
  'Itinerary Modifications': 'Itinerary modification',
  'App Related': 'App',
};

export const ENTRY_DELAY = 500;

const now = () => dayjs().format();
const joinTexts = (texts: readonly string[]) => texts.filter(Boolean).join(' ');
const userName = () => rootStore.userStore.userDisplayDetails.name ?? '';
const askAbout = (category: string) =>
  `Please let us know the details of your query / issue related to ${category}`;
const closedText = (ticketId: TicketId) =>
  `This ticket (id: ${ticketId}) is closed. Please raise a new ticket by clicking on “Send Message” from the previous screen.`;

function getPelmarActions({ get, set, signal }: Flow<PelmarState>) {
  const { messageDraftStore: drafts, supportStore } = rootStore;
  const hasLoggedOut = watchReset(drafts);
  // Not in the state, which freezes with the screen: what has been written still goes out after it has closed.
  let ticketId = get().openedTicketId;
  let subTypeId: number | undefined;
  let outbox: readonly PelmarChatMessage[] = [];
  let keptOutbox: Outbox | undefined;
  /** The traveller wants to send what is in the field, and has yet to choose a category. */
  let isSendWanted = false;
  let lastId = 0;

  // The text in the field is kept as a draft, which the next chat about the same ticket or trip takes up.
  const chat = () => `backOffice/${ticketId ?? get().itineraryId}`;
  const readMessage = () => drafts.textOf(chat());
  function setMessage(message: string) {
    if (!hasLoggedOut()) drafts.keep(chat(), message);
  }
  /** What is under way is kept too, since the app can end before its answer. */
  function setOutbox(messages: readonly PelmarChatMessage[]) {
    outbox = messages;
    if (hasLoggedOut()) return;
    const kept = { chat: chat(), text: joinTexts(outbox.map(({ text }) => text)) };
    drafts.replaceOutbox(keptOutbox, kept);
    keptOutbox = kept;
  }

  const toEntry = (entry: Omit<PelmarChatMessage, 'id'>) => ({ ...entry, id: ++lastId });

  function push(entry: Omit<PelmarChatMessage, 'id'>) {
    const added = toEntry(entry);
    set({ messages: [...get().messages, added] });
    return added;
  }

  const say = (text: string, animationDelay: number) => push({ text, bot: true, animationDelay });

  async function showConversation(id: TicketId, isWanted = () => true) {
    const { title, created_at, updated_at, status_id, reply } = await getTicketConversations(id);
    if (!isWanted()) return;
    const isClosed = status_id === CLOSED;
    const replies = readRecords(reply).map((one) => ({
      text: one.reply,
      bot: one.user_type !== CUSTOMER,
      date: one.created_at,
    }));
    const loaded = [
      { text: title, bot: false, date: created_at },
      ...replies,
      ...(isClosed ? [{ text: closedText(id), bot: true, date: updated_at }] : []),
    ];
    // When the first load failed, messages may have been sent since. They come with the loaded conversation.
    const messages = [...loaded.map(toEntry), ...outbox];
    set({ messages, isClosed, canClose: !isClosed && replies.at(-1)?.bot === true });
  }

  async function greet() {
    const subTypes = await fetchSubTypes();
    const { type } = get();
    const described = (text?: string) => subTypes.find(({ description }) => description === text);
    if (type !== 'Other') subTypeId = (described(descriptions[type]) ?? described('Others'))?.id;

    if (subTypeId === undefined) {
      say(
        `Hi ${userName()} Welcome to Quilmora Customer Support! Please select category in which you want to raise an issue.`,
        ENTRY_DELAY,
      );
      set({ categories: subTypes });
      if (!signal.aborted) Keyboard.dismiss();
      // What has been written goes back into the field, since in the chat it would look sent.
      isSendWanted = outbox.length > 0;
      takeBack();
    } else {
      say(`Hi ${userName()} Thank you for selecting a category. ${askAbout(type)}`, ENTRY_DELAY);
    }
  }

  async function open() {
    set({ opening: 'loading' });
    try {
      await (ticketId ? showConversation(ticketId) : greet());
      set({ opening: 'done' });
    } catch (error) {
      set({ opening: 'failed' });
      if (ticketId || outbox.length === 0) logError(error);
      else failToSend(error);
    }
    await deliver();
  }

  /** Shows what was answered meanwhile. The reply to the load may lack what is written before it comes. */
  async function catchUp() {
    const { messages, opening, isSending } = get();
    if (!ticketId || opening === 'loading' || isSending) return;
    if (opening === 'failed') return open();
    const isUntouched = () => get().messages === messages && !get().isSending;
    await showConversation(ticketId, isUntouched).catch(logError);
  }

  /** One message after the other, so that the first creates the ticket and the others follow as replies. */
  async function deliver() {
    if (get().isSending) return;
    set({ isSending: true });
    try {
      // After a logout the rest would go out under the next session.
      while (outbox[0] && !hasLoggedOut()) {
        const { text } = outbox[0];
        if (ticketId) await replyTicket(text, ticketId);
        else if (subTypeId !== undefined) await create(text, subTypeId);
        else break;
        setOutbox(outbox.slice(1));
        say(`Sure ${userName()}. Noted on your request. We will get back to you shortly.`, 2 * ENTRY_DELAY);
      }
    } catch (error) {
      failToSend(error);
    }
    set({ isSending: false });
  }

  async function create(title: string, subType: number) {
    const id = await createTicket(title, get().itineraryId, subType);
    // What has been typed meanwhile is about this ticket, unless the chat was left for another.
    const typed = signal.aborted ? '' : readMessage();
    if (typed) setMessage('');
    ticketId = id;
    setOutbox(outbox);
    if (typed) setMessage(typed);
    supportStore.noteBackOfficeChange();
  }

  /** Puts all that wasn't sent back into the field. */
  function takeBack() {
    setMessage(joinTexts([...outbox.map(({ text }) => text), readMessage()]));
    set({ messages: get().messages.filter((entry) => !outbox.includes(entry)) });
    setOutbox([]);
  }

  function failToSend(error: unknown) {
    if (hasLoggedOut()) return;
    takeBack();
    showSendFailure(error);
  }

  function sendMessage() {
    const { categories, opening } = get();
    const message = readMessage();
    if (!message.trim()) return;
    if (categories) {
      isSendWanted = true;
      Keyboard.dismiss();
      return toastBottom('Choose a category to send your message');
    }
    setOutbox([...outbox, push({ text: message, bot: false, date: now(), animationDelay: 0 })]);
    setMessage('');
    if (!ticketId && opening === 'failed') void open();
    else if (opening !== 'loading') void deliver();
  }

  function chooseCategory({ id, description }: TicketSubType) {
    if (!get().categories) return;
    subTypeId = id;
    set({ categories: undefined });
    const entry = { date: now(), animationDelay: 0 };
    push({ ...entry, text: description, bot: false });
    // What was written before the choice is the ticket, and gets the usual answer.
    if (isSendWanted && readMessage().trim()) return sendMessage();
    push({
      ...entry,
      text: 'Thank you for your message. Our team shall get back to you with a response within 24-48 hours',
      bot: true,
    });
    // There is no ticket until the traveller writes, and the thanks alone would send them away.
    say(askAbout(description), ENTRY_DELAY);
  }

  async function close() {
    if (!ticketId || !get().canClose || get().isSending) return;
    set({ canClose: false, isSending: true });
    try {
      await closeTicket(ticketId);
      supportStore.noteBackOfficeChange();
      set({ isClosed: true });
      say(closedText(ticketId), ENTRY_DELAY);
    } catch (error) {
      set({ canClose: true });
      showSendFailure(error);
    }
    set({ isSending: false });
    await deliver();
  }

  return { open, catchUp, readMessage, setMessage, sendMessage, chooseCategory, close };
}

const defaults: PelmarState = {
  itineraryId: '',
  type: 'Other',
  messages: [],
  canClose: false,
  isClosed: false,
  opening: 'loading',
  isSending: false,
};

export const { Provider: PelmarProvider, useFlow: usePelmarContext } = createFlow(
  'ticket chat',
  defaults,
  getPelmarActions,
);

/*
 * Holds the state of the bot's conversation and the actions that change it. A text, whether typed,
 * tapped or the silent greeting, goes through sendMessage, which shows dots, asks the agent and
 * replaces the dots with the entries read from the reply. The session is opened once and shared by
 * all messages until the agent refuses it. A typed or tapped text that fails returns to the input
 * field.
 */
import { Keyboard } from 'react-native';

import { showSendFailure } from '#/features/support/showSendFailure';
import { chatLauncher } from '#/foundation/chat/chatLauncher';
import { createFlow, type Flow } from '#/foundation/flow/createFlow';
import { logError } from '#/foundation/logging/logError';
import { isLoggedIn } from '#/foundation/session/sessionCredential';
import { getUniqueId } from '#/platform/device/deviceFacts';
import { rootStore } from '#/stores/rootStore';

import { readAgentReply } from './readAgentReply';
import { detectIntent, fetchBotAccess, type AgentReply, type BotSession } from './requests';
import type { BotContent } from './RichItem';

export interface BotMessage {
  id: number;
  content: BotContent;
  /** How long the message waits before it slides in. */
  animationDelay: number;
}

interface BotState {
  /** The text in the field. */
  message: string;
  /**
   * Ordered by rising id, since entries are only appended or filtered out. The list relies on this
   * to find the start of an exchange.
   */
  messages: readonly BotMessage[];
  botTyping: boolean;
  /** The id of the first message of the last exchange, once that exchange is complete. */
  exchangeStart?: number;
}

const ENTRY_DELAY = 250;

/**
 * A login check that fails counts as logged out, so the chat goes on as a guest. The user 42 gets
 * "USER_42_APP" when logged in.
 */
async function getSessionId() {
  const { userId } = rootStore.userStore.userDisplayDetails;
  if (userId && (await isLoggedIn().catch(() => false))) return `USER_${userId}_APP`;
  return `GUEST_${rootStore.deviceDetailsStore.deviceDetails.deviceId || (await getUniqueId())}_APP`;
}

const openSession = async (): Promise<BotSession> => ({
  ...(await fetchBotAccess()),
  sessionId: await getSessionId(),
});

function getBotActions({ get, set, signal }: Flow<BotState>) {
  let connecting: Promise<BotSession> | undefined;
  // Never goes down, so the id of a removed entry isn't used again.
  let lastId = 0;
  let delayCount = 0;

  function push(content: BotContent) {
    // sendMessage sets delayCount to 1, so in an undisturbed exchange the sent text waits 2 × 250
    // = 500, the dots 750 and the first answer 1000.
    const entry = { id: ++lastId, content, animationDelay: ENTRY_DELAY * ++delayCount };
    set({ messages: [...get().messages, entry] });
    return entry.id;
  }

  const remove = (id: number) => set({ messages: get().messages.filter((entry) => entry.id !== id) });

  // The handover to the live chat leaves no entry. Chips and carousels close the keyboard to make
  // room for themselves.
  function show(content: BotContent) {
    if (content.type === 'freshchat') return chatLauncher();
    if (content.type === 'chips' || content.type === 'carousel') Keyboard.dismiss();
    push(content);
  }

  /** Tried again by the next message when it has failed. */
  function connect(): Promise<BotSession> {
    connecting ??= openSession().catch((error: unknown) => {
      connecting = undefined;
      throw error;
    });
    return connecting;
  }

  /** The bot's access ends while the chat is open. So a refused text is sent once more, with a new one. */
  async function ask(text: string): Promise<AgentReply> {
    const session = connect();
    const reply = await detectIntent(await session, text, signal);
    if (!reply.error) return reply;

    // Another message may have replaced the session meanwhile. The comparison keeps that newer
    // one, so two refused texts share one new session instead of opening two.
    if (connecting === session) connecting = undefined;
    const second = await detectIntent(await connect(), text, signal);
    if (second.error) throw new Error(`The bot refused with the status ${second.error.status}`);
    return second;
  }

  /** `silent` keeps the text out of the conversation. */
  async function sendMessage(text: string, { silent = false } = {}) {
    const exchangeStart = lastId + 1;
    delayCount = 1;
    set({ exchangeStart: undefined, botTyping: true });
    const sent = silent ? undefined : push({ type: 'text', text, bot: false });
    const dots = push({ type: 'dots' });
    try {
      const { queryResult } = await ask(text);
      remove(dots);
      readAgentReply(queryResult?.fulfillmentMessages).forEach(show);
      // Set only after the answers are in. Until then exchangeStart is undefined and the list
      // simply follows its end.
      set({ exchangeStart, botTyping: false });
    } catch (error) {
      // After an abort the state is left as it is, and no failure is reported.
      if (signal.aborted) return;
      remove(dots);
      set({ botTyping: false });
      // A silent text was never shown, so there is nothing to take back and the error is only
      // logged.
      if (sent === undefined) return logError(error);
      remove(sent);
      set({ message: [text, get().message].filter(Boolean).join(' ') });
      showSendFailure(error);
    }
  }

  function sendTyped() {
    const { message } = get();
    // Blank input isn't sent. Other text goes out as typed, with its outer spaces.
    if (!message.trim()) return;
    set({ message: '' });
    void sendMessage(message);
  }

  /** Sends the text of the tapped chip, and removes the row of chips. */
  function answer(text: string, chipsId: number) {
    // A second tap on the same row finds its entry gone, so only one answer is sent.
    if (!get().messages.some(({ id }) => id === chipsId)) return;
    remove(chipsId);
    void sendMessage(text);
  }

  return {
    // Logs the failure so that the caller on mount gets no rejection. Messages use the inner
    // connect, which does reject.
    connect: () => connect().catch((error: unknown) => logError('Bot Connection Error', { error })),
    sendTyped,
    answer,
    greet: () => sendMessage('Hi', { silent: true }),
    setMessage: (message: string) => set({ message }),
  };
}

const defaults: BotState = { message: '', messages: [], botTyping: false };

export const { Provider: ChatProvider, useFlow: useChatContext } = createFlow(
  'chat bot',
  defaults,
  getBotActions,
);

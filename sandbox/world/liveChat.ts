import type { ChatMessage } from '#/platform/chat/liveChat';

import type { Clock } from './clock';

/** An answer's time lies in the future while the agent is typing. */
interface KeptMessage extends ChatMessage {
  isRead: boolean;
}

export const AGENT = 'Asha';

const TYPING_MS = 1500;
const RESTORE_PREFIX = 'chat-of-';

const answerTo = (text: string) =>
  /\b(hi|hello|hey)\b/i.test(text)
    ? `Hello! I am ${AGENT} from your travel team. How can I help you?`
    : 'Thank you for your message. I am looking into it and will be right back.';

export function createLiveChat(clock: Clock) {
  const chats = new Map<string, KeptMessage[]>();

  /** Found by the user's id as well as by the restore id. */
  const chatOf = (user: string) => {
    const key = user.replace(RESTORE_PREFIX, '');
    const chat = chats.get(key) ?? [];
    chats.set(key, chat);
    return chat;
  };

  const visible = (user: string) => chatOf(user).filter(({ time }) => time <= clock.now());

  return {
    /** Gives the answer and when it will come. */
    write(user: string, text: string) {
      const chat = chatOf(user);
      const answer = answerTo(text);
      const time = clock.now();
      chat.push({ id: chat.length + 1, from: 'user', text, time, isRead: true });
      chat.push({ id: chat.length + 1, from: 'agent', text: answer, time: time + TYPING_MS, isRead: false });
      return { answer, time: time + TYPING_MS };
    },
    markRead: (user: string) => visible(user).forEach((message) => void (message.isRead = true)),
    state: (user: string) => ({
      messages: visible(user)
        .map(({ id, from, text, time }) => ({ id, from, text, time }))
        .sort((a, b) => a.time - b.time),
      unreadCount: visible(user).filter(({ isRead }) => !isRead).length,
      restoreId: RESTORE_PREFIX + user.replace(RESTORE_PREFIX, ''),
    }),
  };
}

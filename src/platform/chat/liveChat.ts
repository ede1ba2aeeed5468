import { useSyncExternalStore } from 'react';

import { buildSettings } from '#/platform/buildSettings';
import { onDeviceEvent } from '#/platform/device/deviceEvents';
import { getUniqueId } from '#/platform/device/deviceFacts';
import { display, openChannel } from '#/platform/push/push';
import { readItem, writeItem } from '#/platform/storage/storage';

export interface ChatMessage {
  id: number;
  from: 'user' | 'agent';
  text: string;
  time: number;
}

/** What the user wrote and the service hasn't received. */
export interface UnsentMessage extends ChatMessage {
  status: 'sending' | 'failed';
}

interface Conversation {
  messages: ChatMessage[];
  unreadCount: number;
  restoreId: string;
}

interface ChatAccount {
  appId: string;
  appKey: string;
  domain: string;
}

interface ChatListeners {
  /** The service has given the conversation an id under which it can be found again. */
  onRestoreId: (restoreId: string, userId: string) => void;
  onUnreadCount: (count: number) => void;
  onLink: (url: string) => void;
  /** A message was refused after the chat had been closed. */
  onSendFailure: () => void;
  /** For all that isn't sent, the text in the field included. It stands in the field after a restart. */
  keepUnsent: (text: string) => void;
  readUnsent: () => string;
}

interface ChatState {
  /** What the open conversation is about; null while the chat is closed. */
  topics: string[] | null;
  /** Null until it is loaded. */
  conversation: Conversation | null;
  unsent: readonly UnsentMessage[];
}

const EMPTY: ChatState = { topics: null, conversation: null, unsent: [] };
const VISITOR_ITEM = 'liveChatVisitor';
const MESSAGE_SOURCE = 'live-chat';

/** Replaced whole when somebody else uses the app, so that late answers about the one before can be told apart. */
let person = { externalId: '', restoreId: '', about: {} };
let visitorId: Promise<string> | undefined;

let account: ChatAccount | undefined;
let listeners: ChatListeners | undefined;
let pushToken = '';

let state = EMPTY;
/** The text in the field. */
let draft = '';
const watchers = new Set<() => void>();

export function start(ownAccount: ChatAccount, ownListeners: ChatListeners): void {
  account = ownAccount;
  listeners = ownListeners;
  onDeviceEvent('chat', () => refresh().catch(() => undefined));
}

/** Somebody the company knows. With a restore id their earlier conversation comes back. */
export function identify(externalId: string, restoreId: string | null): void {
  if (externalId === person.externalId) return;
  person = { ...person, externalId, restoreId: restoreId ?? '' };
  update({ conversation: null });
}

/** What agents see about the user besides the messages. */
export function describeUser(about: object): void {
  person.about = { ...person.about, ...about };
}

/** Closes the chat and forgets whose it was: the next visitor is another person. */
export function resetUser(): void {
  person = { externalId: '', restoreId: '', about: {} };
  visitorId = createVisitorId();
  draft = '';
  update(EMPTY);
}

export async function getUnreadCount(): Promise<number> {
  return (await ask('messages')).unreadCount;
}

export function setPushToken(token: string): void {
  pushToken = token;
}

/** Whether a push message comes from an agent. */
export function isOwnMessage(data: Record<string, string>): boolean {
  return data.source === MESSAGE_SOURCE;
}

/** Shows an agent's message as a notification, unless the user is reading the conversation. */
export async function showMessage(data: Record<string, string>): Promise<void> {
  refresh().catch(() => undefined);
  if (state.topics) return;
  const channelId = await openChannel(MESSAGE_SOURCE, 'Live chat');
  const { title = 'New message', body = '' } = data;
  await display({ channelId, title, body, data, isOpenable: true });
}

export function open(topics: string[]): void {
  if (!account) throw new Error('The live chat has not been started');
  if (state.unsent.length === 0) draft = listeners?.readUnsent() ?? '';
  update({ topics });
}

export function close(): void {
  update({ topics: null });
}

export function openLink(url: string): void {
  listeners?.onLink(url);
}

export const readDraft = () => draft;

export function keepDraft(text: string): void {
  draft = text;
  keepTexts();
}

/** Never rejects: what fails stays among the unsent messages. */
export async function send(text: string): Promise<void> {
  const now = Date.now();
  const message: UnsentMessage = { id: -now, from: 'user', text, time: now, status: 'sending' };
  setUnsent([...state.unsent, message]);
  try {
    await ask('messages', { text, topics: state.topics, about: person.about, pushToken, account });
    replaceUnsent(message);
  } catch {
    replaceUnsent(message, { ...message, status: 'failed' });
  }
}

export function sendAgain(message: UnsentMessage): void {
  replaceUnsent(message);
  void send(message.text);
}

/** Loads the conversation, which counts as read when it is on the screen. */
export async function refresh(): Promise<void> {
  await (state.topics ? ask('read', {}) : ask('messages'));
}

export function useLiveChat(): ChatState {
  return useSyncExternalStore(watch, () => state);
}

function replaceUnsent(message: UnsentMessage, failed?: UnsentMessage): void {
  // Its writer may have logged out.
  if (!state.unsent.includes(message)) return;
  setUnsent(state.unsent.flatMap((other) => (other === message ? (failed ?? []) : other)));
  if (failed && !state.topics) listeners?.onSendFailure();
}

function setUnsent(unsent: readonly UnsentMessage[]): void {
  update({ unsent });
  keepTexts();
}

function keepTexts(): void {
  listeners?.keepUnsent([...state.unsent.map(({ text }) => text), draft].filter(Boolean).join(' '));
}

async function ask(what: 'messages' | 'read', body?: object): Promise<Conversation> {
  const asker = person;
  const userId = asker.externalId || (await (visitorId ??= findVisitorId()));
  const key = encodeURIComponent(asker.restoreId || userId);
  const response = await fetch(`${buildSettings.deviceServicesUrl}chat/${what}?user=${key}`, {
    method: body ? 'POST' : 'GET',
    headers: body && { 'Content-Type': 'application/json' },
    body: body && JSON.stringify(body),
  });
  if (!response.ok) throw new Error(`The live chat answered ${response.status}`);
  const conversation = (await response.json()) as Conversation;
  if (asker === person) takeIn(conversation, userId);
  return conversation;
}

function takeIn(conversation: Conversation, userId: string): void {
  const { messages, restoreId, unreadCount } = conversation;
  const { messages: shown = [], unreadCount: unreadBefore } = state.conversation ?? {};
  // An answer that was overtaken would take the latest messages away again.
  if (messages.length < shown.length) return;
  if (state.conversation) dropArrived(messages.slice(shown.length));
  update({ conversation });
  if (unreadCount !== unreadBefore) listeners?.onUnreadCount(unreadCount);
  if (messages.length > 0 && restoreId !== person.restoreId) {
    person.restoreId = restoreId;
    listeners?.onRestoreId(restoreId, userId);
  }
}

/** Only the answer to a message may have been lost. */
function dropArrived(added: readonly ChatMessage[]): void {
  const hasArrived = ({ text }: UnsentMessage) =>
    added.some((message) => message.from === 'user' && message.text === text);
  if (state.unsent.some(hasArrived)) setUnsent(state.unsent.filter((message) => !hasArrived(message)));
}

async function findVisitorId(): Promise<string> {
  return (await readItem(VISITOR_ITEM)) ?? createVisitorId();
}

async function createVisitorId(): Promise<string> {
  const id = `${await getUniqueId()}-${Date.now()}`;
  // What can't be written is only lost with the next start.
  await writeItem(VISITOR_ITEM, id).catch(() => undefined);
  return id;
}

function update(changes: Partial<ChatState>): void {
  state = { ...state, ...changes };
  watchers.forEach((tell) => tell());
}

function watch(tell: () => void): () => void {
  watchers.add(tell);
  return () => watchers.delete(tell);
}

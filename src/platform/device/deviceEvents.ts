import { buildSettings } from '#/platform/buildSettings';
import type { PushMessage } from '#/platform/push/push';

import { getUniqueId } from './deviceFacts';

/** What the outside services tell the app while it runs. */
interface Payloads {
  push: PushMessage;
  dynamicLink: { url: string };
  attributionLink: { uri?: string; params?: Record<string, unknown>; error?: string };
  chat: { user: string };
}

type Kind = keyof Payloads;

interface DeviceEvent {
  id: number;
  kind: Kind;
  payload: Payloads[Kind];
}

interface Subscription {
  kind: Kind;
  tell: (payload: never) => void;
}

/** The first request waits this long, because a starting app has more urgent things to do. */
const FIRST_PAUSE_MS = 2000;
const SHORTEST_PAUSE_MS = 250;
const LONGEST_PAUSE_MS = 30_000;
/** The service holds a request for less than this when it has no news. */
const PATIENCE_MS = 45_000;

let subscriptions: Subscription[] = [];
/** Events that came before anybody listened for their kind, as while the app is starting. */
let unheard: DeviceEvent[] = [];
let lastId = 0;
let request: AbortController | undefined;
let isConnected = false;

/** All services share one connection. It is open while somebody listens, until the returned function is called. */
export function onDeviceEvent<K extends Kind>(kind: K, tell: (payload: Payloads[K]) => void): () => void {
  const subscription: Subscription = { kind, tell };
  subscriptions.push(subscription);

  const missed = unheard.filter((event) => event.kind === kind);
  unheard = unheard.filter((event) => event.kind !== kind);
  missed.forEach(deliver);

  if (buildSettings.deviceServicesUrl && !isConnected) void stayConnected();
  return () => {
    subscriptions = subscriptions.filter((other) => other !== subscription);
    if (subscriptions.length === 0) request?.abort();
  };
}

async function stayConnected(): Promise<void> {
  isConnected = true;
  let pause = FIRST_PAUSE_MS;
  while (subscriptions.length > 0) {
    await new Promise((resolve) => setTimeout(resolve, pause));
    try {
      for (const event of await waitForEvents()) {
        lastId = event.id;
        deliver(event);
      }
      pause = SHORTEST_PAUSE_MS;
    } catch {
      pause = Math.min(pause * 2, LONGEST_PAUSE_MS);
    }
  }
  isConnected = false;
}

async function waitForEvents(): Promise<DeviceEvent[]> {
  const abort = new AbortController();
  request = abort;
  const timer = setTimeout(() => abort.abort(), PATIENCE_MS);
  try {
    const device = encodeURIComponent(await getUniqueId());
    const url = `${buildSettings.deviceServicesUrl}events?device=${device}&after=${lastId}`;
    const response = await fetch(url, { signal: abort.signal });
    const { events } = (await response.json()) as { events: DeviceEvent[] };
    return events;
  } finally {
    clearTimeout(timer);
  }
}

function deliver(event: DeviceEvent): void {
  const interested = subscriptions.filter(({ kind }) => kind === event.kind);
  if (interested.length === 0) unheard.push(event);
  interested.forEach(({ tell }) => tell(event.payload as never));
}

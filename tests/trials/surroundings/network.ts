// A network that delays and loses, before a back end that is otherwise the sandbox.
import { sandbox, sandboxFetch } from '#tests/sandboxFetch';

/** Befalls the next request to a path. */
export interface Mishap {
  path: string;
  kind: 'request lost' | 'reply lost' | 'request late' | 'reply late' | '503' | 'refused' | 'costing slow';
  seconds?: number;
}

export interface Exchange {
  /** With ":id" in place of ids. */
  path: string;
  method: string;
  /** The user whose session it is sent with. */
  userId?: string;
  /** All that it says: its query and its body. */
  text: string;
  /** Empty unless it is JSON. */
  body: Record<string, string>;
  reply?: { status?: string; data?: unknown; result?: object };
}

interface Watcher {
  mishapFor: (exchange: Exchange) => Mishap | undefined;
  onSent: (exchange: Exchange) => void;
  /** The back end has done what was asked. */
  onCarriedOut: (exchange: Exchange) => void;
  /** The app has the answer. */
  onDelivered: (exchange: Exchange) => void;
}

const IDS =
  /(itinerary|transaction)-\d+|(meera|kabir)-saved-[\w-]+|(?<=\/)(story|ticket|upload|journal)-?\w*\d+|(?<=ticketing\/)\d+/g;
const USUAL_COSTING_SECONDS = 1;

export const network = { isOffline: false };

/** Counts the lives of the app. What an earlier one has sent may still arrive, but nobody hears the answer. */
let life = 0;
let isAppDead = false;

export function cutOffApp(): void {
  life += 1;
  isAppDead = true;
}

export const connectApp = () => void (isAppDead = false);

const never = new Promise<never>(() => undefined);
const sleep = (seconds = 0) => new Promise((resolve) => setTimeout(resolve, seconds * 1000));
const fail = () => {
  throw new TypeError('Network request failed');
};

function describeRequest(input: RequestInfo | URL, init: RequestInit = {}): Exchange {
  const { pathname, search } = new URL(String(input));
  const token = new Headers(init.headers).get('Authorization');
  const text = typeof init.body === 'string' ? init.body : '';
  return {
    path: pathname
      .replace(/^\/(api\/)?/, '')
      .replace(/uploads.*/, 'uploads')
      .replace(IDS, ':id'),
    method: init.method ?? 'GET',
    userId: (token && sandbox.world.people.byToken(token)?.userId) || undefined,
    text: decodeURIComponent(search.replaceAll('+', ' ')) + text,
    body: text.startsWith('{') ? JSON.parse(text) : {},
  };
}

/** As the real back end does it: the latest costing completes after a while, whether or not anybody asks. */
function costByItself(input: RequestInfo | URL, seconds = USUAL_COSTING_SECONDS): void {
  const { savedItineraries, people } = sandbox.world;
  const itineraryId = String(input).match(IDS)?.[0];
  const draft = [people.meera, people.kabir]
    .map((person) => savedItineraries.find(person, itineraryId))
    .find(Boolean);
  const costing = draft?.costing;
  if (!costing || costing.outcome) return;
  costing.pollsLeft = Infinity;
  void sleep(seconds).then(() => {
    if (draft.costing !== costing) return;
    costing.pollsLeft = 0;
    savedItineraries.pollCosting(draft);
  });
}

export function roughFetch(watcher: Watcher): typeof fetch {
  return async (input, init) => {
    if (isAppDead) return never;
    if (network.isOffline) return fail();
    const ownLife = life;
    const exchange = describeRequest(input as string, init);
    const { kind, seconds } = watcher.mishapFor(exchange) ?? {};
    watcher.onSent(exchange);

    if (kind === 'request lost') return fail();
    if (kind === '503') return new Response('', { status: 503 });
    if (kind === 'refused') return Response.json({ status: 'ERROR' });
    if (kind === 'request late') await sleep(seconds);
    const response = await sandboxFetch(input, { ...init, signal: undefined });
    const isText = /json|text/.test(response.headers.get('Content-Type') ?? '');
    const body = isText ? await response.text() : await response.arrayBuffer();
    if (response.ok && typeof body === 'string' && body.startsWith('{')) exchange.reply = JSON.parse(body);
    const isDone = response.ok && (exchange.reply?.status ?? 'SUCCESS') === 'SUCCESS';
    if (isDone && exchange.path.endsWith('calculateCost'))
      costByItself(input as string, kind === 'costing slow' ? seconds : undefined);
    if (isDone) watcher.onCarriedOut(exchange);

    if (kind === 'reply late') await sleep(seconds);
    if (ownLife !== life) return never;
    if (kind === 'reply lost' || init?.signal?.aborted) return fail();
    watcher.onDelivered(exchange);
    return new Response(response.status === 204 ? null : body, response);
  };
}

import { findTabsRoute, routeRegistry } from '#/foundation/navigation/routeRegistry';
import type { AnyRoute } from '#/foundation/navigation/RouteTable';
import { readRecords } from '#/foundation/utils/readRecords';
import { buildSettings } from '#/platform/buildSettings';

type LinkRules = Pick<AnyRoute, 'openToLinks' | 'openToPushes' | 'linkedDocument'>;

interface CardButton {
  link?: string;
  screenProps?: object;
}

/** The links that the router handles itself, without a route, and that strangers may use. */
const OPEN_ACTIONS = new Map<string, LinkRules>([
  ['ReferNow', { openToLinks: [] }],
  ['Story', { openToLinks: ['batchId'] }],
  ['SystemSettings', { openToPushes: [] }],
]);

const WEB_ADDRESS = /^(https?:\/\/|mailto:)/;

/** Finds a URL in a parameter, also one that begins with "//". */
const ADDRESS = /^\s*([a-z][a-z0-9+.-]*(:|%3a))?(\/|\\|%2f|%5c){2}|^\s*(javascript|data)(:|%3a)/i;

const { productUrl, campaignApiUrl, staticFilesUrl, mediaUrl, imageCdnUrl } = buildSettings;

/** Each origin has its scheme and a final slash, so that no URL of another host can begin with it. */
const OWN_ORIGINS = [productUrl, campaignApiUrl, staticFilesUrl, mediaUrl, imageCdnUrl].map(
  (url) => /^\w+:\/\/[^/]+\//.exec(url)?.[0] ?? url,
);

/**
 * Anybody can write a link that opens the app, so every link from outside passes here. Gives the parameters that it
 * may hand on, all of them texts, or null when its route isn't open to links.
 */
export function checkStrangersLink(link: string, params: object): Record<string, string> | null {
  if (isOwnAddress(link)) return {};
  const { openToLinks, linkedDocument } = rulesOf(link.trim()) ?? {};
  const texts = textsOf(params);
  if (!openToLinks || (linkedDocument && !isOwnAddress(texts[linkedDocument]))) return null;

  // Any link may ask for a sign-in first, and name the campaign that is credited with it.
  const names = [...openToLinks, 'authenticatedScreen', 'campaign'];
  const admitted = Object.entries(pick(texts, names)).filter(
    ([, value]) => !ADDRESS.test(value) || isOwnAddress(value),
  );
  return Object.fromEntries(admitted);
}

/**
 * Any app on the phone can start this one with what counts as a tapped push, so every push passes here. It opens all
 * that links do, web pages, and what a route opens to pushes. Gives the parameters that it may hand on, or null.
 */
export function checkPush(link: string, params: object): object | null {
  if (WEB_ADDRESS.test(link)) return {};
  if (link === 'InfoCardModal') return checkCard(params);
  const texts = checkStrangersLink(link, params);
  const { openToPushes } = rulesOf(link.trim()) ?? {};
  return openToPushes ? { ...texts, ...pick(params, openToPushes) } : texts;
}

/** The buttons of a card are links too. One that leads nowhere is left out. */
function checkCard({ actions, modalLink, ...card }: { actions?: unknown; modalLink?: unknown }): object {
  const check = (buttons: unknown) =>
    readRecords(buttons as CardButton[]).flatMap(({ link, screenProps, ...button }) => {
      const params = link ? checkPush(link, screenProps ?? {}) : {};
      return params ? { ...button, link, screenProps: params } : [];
    });
  return { ...card, actions: check(actions), modalLink: check([modalLink])[0] };
}

const pick = <Params extends object>(params: Params, names: readonly string[]) =>
  Object.fromEntries(Object.entries(params).filter(([name]) => names.includes(name))) as Params;

function rulesOf(name: string): LinkRules | undefined {
  const { root, modal } = routeRegistry;
  return OPEN_ACTIONS.get(name) ?? modal.get(name) ?? root.get(name) ?? root.get(findTabsRoute(name) ?? '');
}

/** Numbers and "true" become texts, as they are in every other link. */
function textsOf(params: object): Record<string, string> {
  const values = Object.entries(params).filter(
    ([, value]) => typeof value === 'string' || typeof value === 'number' || value === true,
  );
  return Object.fromEntries(values.map(([name, value]) => [name, String(value)]));
}

function isOwnAddress(address = ''): boolean {
  return OWN_ORIGINS.some((origin) => address.startsWith(origin));
}

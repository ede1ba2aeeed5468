import { Linking } from 'react-native';

import { buildSettings } from '#/platform/buildSettings';
import { onDeviceEvent } from '#/platform/device/deviceEvents';

export interface DynamicLink {
  /** The link in its long form. */
  url: string;
  utmParameters?: Record<string, string>;
}

/** The newest link of `onLink`. Android gives it as the one that opened the app, too. */
let toldAddress: string | undefined;

/** The link that opened the app, unless `onLink` has told it. */
export async function getInitialLink(): Promise<DynamicLink | null> {
  const address = await Linking.getInitialURL();
  return address && address !== toldAddress ? readAddress(address) : null;
}

/** Links that are opened while the app runs, until the returned function is called. */
export function onLink(tell: (link: DynamicLink | null) => void): () => void {
  toldAddress = undefined;
  const subscription = Linking.addEventListener('url', ({ url }) => {
    toldAddress = url;
    tell(readAddress(url));
  });
  const stopService = onDeviceEvent('dynamicLink', ({ url }) => tell(readAddress(url)));
  return () => {
    subscription.remove();
    stopService();
  };
}

const SHORTENING_TIMEOUT = 5000;

/** Fails when the service can't be asked, or keeps the user waiting. */
export async function shortenLink(link: string): Promise<string> {
  const { deviceServicesUrl, shortLinksUrl, androidPackage, iosBundleId, appStoreId } = buildSettings;
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), SHORTENING_TIMEOUT);
  const response = await fetch(`${deviceServicesUrl}links`, {
    signal: abort.signal,
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ link, domain: shortLinksUrl, androidPackage, iosBundleId, appStoreId }),
  }).finally(() => clearTimeout(timer));
  const { shortLink } = (await response.json()) as { shortLink?: string };
  if (!shortLink) throw new Error('The link service gave no short link');
  return shortLink;
}

/** A short link leads to an address that carries the long one; a long link is its own address. */
function readAddress(address: string): DynamicLink | null {
  const query = queryOf(address);
  if (!query) return null;
  const carried = new URLSearchParams(query).get('link') ?? '';
  const url = /^https?:/.test(carried) ? carried : address;

  const campaign = [...new URLSearchParams(queryOf(url))].filter(([name]) => name.startsWith('utm_'));
  return campaign.length > 0 ? { url, utmParameters: Object.fromEntries(campaign) } : { url };
}

function queryOf(address: string): string {
  return /\?([^#]*)/.exec(address)?.[1] ?? '';
}

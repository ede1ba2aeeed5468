import { showToast } from '#/platform/notices/toast.web';

import { openTab } from './browserTab.web';

/** What a phone opens too. Above all, a link must not run as a script. */
const OPENED_SCHEMES = /^(https?|tel|mailto|sms|geo|whatsapp|market):/i;

/** The browser keeps to itself whether some program answers to a scheme. */
export async function canOpenAddress(address: string): Promise<boolean> {
  return OPENED_SCHEMES.test(address);
}

export async function openAddress(address: string): Promise<void> {
  if (!OPENED_SCHEMES.test(address)) throw new Error('The address is of no kind that can be opened');
  if (/^https?:/i.test(address)) openTab(address);
  else window.location.assign(address);
}

export async function openAppSettings(): Promise<void> {
  showToast('Your browser keeps the permissions of this page beside its address.', { isLong: true });
}

import Constants from 'expo-constants';

import { createUuid } from './createUuid';
import type { DeviceDescription } from './deviceFacts';

const UNIQUE_ID_ITEM = 'deviceId';
const NEW_ID = createUuid();

/** Where the browser blocks its storage, the id lasts until the page is loaded again. */
export async function getUniqueId(): Promise<string> {
  try {
    const known = localStorage.getItem(UNIQUE_ID_ITEM);
    if (known) return known;
    localStorage.setItem(UNIQUE_ID_ITEM, NEW_ID);
  } catch {
    // Nearly every request names the device, so it has to have an id.
  }
  return NEW_ID;
}

export function getAppVersion(): string {
  return Constants.expoConfig?.version ?? '';
}

export function getBuildNumber(): string {
  return '';
}

/** The browser shows the Android app, and the back end is told so. */
export function getPlatformName(): string {
  return 'android';
}

export function describeDevice(): DeviceDescription {
  return { name: '', kind: 'Handset', maker: '', model: '', systemName: 'Android' };
}

export async function getCarrier(): Promise<string> {
  return '';
}

export async function getInstallReferrer(): Promise<string> {
  return '';
}

export async function getLastUpdateTime(): Promise<number> {
  return 0;
}

export function getLanguageTag(): string {
  return navigator.language;
}

export function getRegionCode(): string {
  return new Intl.Locale(navigator.language).region ?? '';
}

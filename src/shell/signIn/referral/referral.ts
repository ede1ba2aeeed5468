import { getLeadSource } from '#/foundation/analytics/getLeadSource';
import { logError } from '#/foundation/logging/logError';
import { readItem, removeItem, writeItem } from '#/platform/storage/storage';

/** Kept on the device once the app was opened through the link of a user who recommends it. */
export interface Referral {
  referrerUserId?: string;
  campaign?: string;
}

const ITEM = 'IS_REFERRAL_USER';

export function keepReferral(referral: Referral): void {
  writeItem(ITEM, JSON.stringify(referral)).catch(logError);
}

export function forgetReferral(): void {
  removeItem(ITEM).catch(logError);
}

/** Where a new user comes from. A campaign that brought them here counts more than that of the last link. */
export async function getReferredLeadSource(campaign: string) {
  const referral = await readReferral();
  const leadSource = await getLeadSource();
  if (!referral && !campaign) return { referral, leadSource };
  const utm_campaign = referral?.campaign || campaign || leadSource.utm_campaign || '';
  return { referral, leadSource: { ...leadSource, utm_campaign } };
}

async function readReferral(): Promise<Referral | null> {
  const text = await readItem(ITEM);
  if (!text) return null;
  try {
    return JSON.parse(text) as Referral;
  } catch (error) {
    logError(error);
    return {};
  }
}

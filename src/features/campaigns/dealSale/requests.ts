/*
 * Reads and writes what the deal campaign keeps on the back end. Loading merges two page records
 * and the login state into one campaign state; joining and asking for a call back send a visitor's
 * details the other way. The id of the waitlist record comes from that load and has to be handed
 * back on joining, so the state is loaded first.
 */
import type { Contact } from '#/features/campaigns/entry/Contact';
import { appendEntry, fetchPageRecord } from '#/features/campaigns/entry/requests';
import { apiCall } from '#/foundation/api/apiCall';
import { expectSuccess } from '#/foundation/api/expectSuccess';
import { CONSTANT_requestCallback } from '#/foundation/constants/endpoints';
import { isLoggedIn } from '#/foundation/session/sessionCredential';

import {
  noCampaign,
  type DealCampaignSettings,
  type DealCampaignState,
  type DealCampaignUserDetail,
  type Waitlist,
} from './DealCampaignState';

const SETTINGS_PAGE = 'app_deal_campaign_details';
const WAITLIST_PAGE = 'app_deal_campaign';

export async function fetchDealCampaign(): Promise<DealCampaignState> {
  const [settings, waitlist, isSignedIn] = await Promise.all([
    fetchPageRecord<{ value?: Partial<DealCampaignSettings> }>(SETTINGS_PAGE),
    fetchPageRecord<Waitlist>(WAITLIST_PAGE),
    isLoggedIn(),
  ]);
  // Later spreads win: the defaults stand wherever the settings record is missing or lacks a key.
  // The entry is left out for a guest even if the waitlist record carries one, so a guest is
  // treated as not having joined.
  return {
    ...noCampaign,
    ...settings?.value,
    userListId: waitlist?._id,
    userListCount: waitlist?.userListCount,
    currentUserDetail: isSignedIn ? waitlist?.currentUserDetail : undefined,
  };
}

export const joinWaitlist = (userListId: string | undefined, entry: DealCampaignUserDetail) =>
  appendEntry(WAITLIST_PAGE, userListId, entry);

export function requestCallback({ name, email, countryCode, phoneNumber }: Contact, leadSource: object) {
  return apiCall(CONSTANT_requestCallback, {
    countryPhoneCode: countryCode,
    email,
    mobileNumber: phoneNumber,
    name,
    canSendWhatsAppMessages: true,
    preferredTime: '',
    pageUrl: '',
    leadSource,
  }).then(expectSuccess);
}

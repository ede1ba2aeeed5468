import type { PageWidget } from '#/features/explore/page/PageWidget';

/** An entry of the waitlist. */
export interface DealCampaignUserDetail {
  /** With its calling code. */
  phoneNumber: string;
  email: string;
  /** When the user joined: a point in time, despite its name. */
  durationInMilliSec: number;
}

/** A date of 0 means that none is set. */
export interface DealCampaignSettings {
  saleDateInMilliSec: number;
  saleEndDateInMilliSec: number;
  /** How long somebody waits who joins during the sale. With 0, nobody can join then. */
  defaultWaitTimeInMilliSec: number;
  savedAmount: string;
  landingImgUrl: string;
  nextDealCampaignDateImgUrl: string;
  /** The deals. */
  widgets: readonly PageWidget[];
}

/** All that a client is told of the waitlist. */
export interface Waitlist {
  currentUserDetail?: DealCampaignUserDetail;
  userListCount?: number;
}

export interface DealCampaignState extends DealCampaignSettings, Waitlist {
  userListId?: string;
}

export const noCampaign: DealCampaignState = {
  saleDateInMilliSec: 0,
  saleEndDateInMilliSec: 0,
  defaultWaitTimeInMilliSec: 0,
  savedAmount: '',
  landingImgUrl: '',
  nextDealCampaignDateImgUrl: '',
  widgets: [],
};

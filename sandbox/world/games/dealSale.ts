/*
 * Provides a campaign's sale settings and the sign-up lists behind campaign pages. The settings
 * are worked out afresh from the clock and the wanted stage, while the lists live in memory for as
 * long as the object that createCampaignEntries returns.
 */
import type {
  DealCampaignSettings,
  DealCampaignUserDetail,
  Waitlist,
} from '#/features/campaigns/dealSale/DealCampaignState';
import { ORIGIN } from '#sandbox/frame/origin';
import type { Clock } from '#sandbox/world/clock';
import { toDayAndMonth } from '#sandbox/world/dates';
import type { Person } from '#sandbox/world/people';

/** On which day the sale starts, counted from today. It lasts two days. */
const START_DAYS = { AHEAD: 1, OPEN: -1, CLOSED: -1, OVER: -5 };

export type SaleStage = keyof typeof START_DAYS;

/**
 * Added to the real sign-ups, so the list never looks empty.
 */
const STRANGERS_ON_THE_LIST = 1284;
const onDark = { color: '#FFFFFF' } as const;

export function dealSale(clock: Clock, stage: SaleStage): DealCampaignSettings {
  // The sale ends two days after its start: OPEN runs from yesterday until tomorrow, OVER ended
  // three days ago. CLOSED has the same dates as OPEN and differs only in its waiting time of 0.
  const start = START_DAYS[stage];
  const nextDate = toDayAndMonth(clock.day(30)).replaceAll(' ', '-');
  return {
    saleDateInMilliSec: clock.day(start),
    saleEndDateInMilliSec: clock.day(start + 2),
    defaultWaitTimeInMilliSec: stage === 'CLOSED' ? 0 : 20_000,
    savedAmount: '₹2.4 crore',
    landingImgUrl: `${ORIGIN}/pictures/sale-landing/1080x2190.jpg`,
    nextDealCampaignDateImgUrl: `${ORIGIN}/pictures/sale-date/${nextDate}/726x99.png`,
    widgets: [
      {
        type: 'PACKAGE_ITINERARY_CARDS',
        title: 'Whole weeks on an island',
        titleStyle: onDark,
        apiUrl: 'packages',
        httpMethod: 'POST',
        requestPayload: { key: 'maldives-packages', limit: 12 },
      },
      {
        type: 'DEALS_CARDS',
        title: 'Only until the clock runs out',
        titleStyle: onDark,
        apiUrl: 'explore/deals',
      },
    ],
  };
}

/** The lists behind the campaigns' pages, by the page's name. A list grows and never leaves the server. */
export function createCampaignEntries() {
  const lists: Record<string, object[]> = {};
  // Creates a list when it is first asked for and returns the list itself, not a copy, so what a
  // caller pushes stays.
  const of = (page: string) => (lists[page] ??= []);

  return {
    of,
    // An entry is the user's own if phone or e-mail matches. Empty values are ruled out first, or
    // two blanks would match. Guests get no entry, and several entries with one phone number count
    // once.
    waitlistFor(user: Person): Waitlist {
      const entries = of('app_deal_campaign') as DealCampaignUserDetail[];
      const isOwn = ({ phoneNumber, email }: DealCampaignUserDetail) =>
        (user.mobileNumber && phoneNumber === user.countryPhoneCode + user.mobileNumber) ||
        (user.email && email === user.email);
      return {
        currentUserDetail: user.isGuest ? undefined : entries.find(isOwn),
        userListCount: STRANGERS_ON_THE_LIST + new Set(entries.map(({ phoneNumber }) => phoneNumber)).size,
      };
    },
  };
}

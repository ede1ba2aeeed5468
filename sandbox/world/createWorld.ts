import { createClock } from './clock';
import { createIds } from './createIds';
import { createDeviceServices } from './deviceServices';
import { createSavedItineraries } from './drafts/createSavedItineraries';
import { createGameResults } from './games/createGameResults';
import { createCampaignEntries, type SaleStage } from './games/dealSale';
import { createJournals } from './journal/createJournals';
import { createLiveChat } from './liveChat';
import { createNotifications } from './notifications';
import { createCoins } from './offers/createCoins';
import { createCoupons } from './offers/createCoupons';
import { createOneTimePasswords } from './oneTimePasswords';
import { createTransactions } from './payments/createTransactions';
import { createPeople } from './people';
import { createBackOffice } from './support/backOffice';
import { createHelpDesk } from './support/helpDesk';
import { createTravellers } from './travellers';
import { createTrips } from './trips/createTrips';
import { createUploads } from './uploads';
import { createWishLists } from './wishLists';

export interface Settings {
  /** In lower case, as "in" for India, where people sign in by phone. Elsewhere they do by e-mail. */
  market: string;
  /** Where the app runs in a browser, for links that open it. */
  appOrigin: string;
  /** The travel team is asleep. */
  isChatOffHours: boolean;
  /** Whether payments are taken in the checkout or on a payment page. */
  paymentGateway: 'RAZORPAY_V2' | 'PAGE';
  /** How far the waitlist's sale has come. */
  dealSale: SaleStage;
}

/** All that the sandbox knows, in memory and the same at every start. Each area adds its own part. */
export function createWorld(settings: Settings) {
  const clock = createClock();
  const ids = createIds();
  const travellers = createTravellers(clock, ids);
  const people = createPeople(ids);
  const trips = createTrips(clock, travellers);
  const savedItineraries = createSavedItineraries(clock, ids, trips, travellers);
  const coins = createCoins(trips);

  return {
    settings: { ...settings },
    clock,
    ids,
    people,
    oneTimePasswords: createOneTimePasswords(clock, ids),
    travellers,
    trips,
    journals: createJournals(clock, ids, trips, people),
    savedItineraries,
    transactions: createTransactions(ids, savedItineraries, trips, coins),
    wishLists: createWishLists(clock),
    coins,
    coupons: createCoupons(clock),
    gameResults: createGameResults(clock, coins.referralsOf),
    campaignEntries: createCampaignEntries(),
    uploads: createUploads(clock, ids),
    notifications: createNotifications(clock),
    deviceServices: createDeviceServices(clock),
    liveChat: createLiveChat(clock),
    helpDesk: createHelpDesk(clock, ids),
    backOffice: createBackOffice(clock, ids),
  };
}

export type World = ReturnType<typeof createWorld>;

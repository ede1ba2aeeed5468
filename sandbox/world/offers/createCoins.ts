import type { ItineraryDetail } from '#/stores/records/Itinerary';
import type { LoyaltyCoinsBalance } from '#/stores/records/LoyaltyCoins';
import { toCode } from '#sandbox/world/codes';
import type { Person } from '#sandbox/world/people';
import type { Trips } from '#sandbox/world/trips/createTrips';
import { stageOf } from '#sandbox/world/trips/createTrips';

interface CoinAccount {
  domestic: number;
  international: number;
  /** Friends who have joined with the user's link. */
  referrals: number;
  /** Those of them who have booked. */
  bookedReferrals: number;
  /** Whose link the user has joined with, until that friend is thanked for the user's first trip. */
  referrer?: string;
}

/** What a user gets for a friend who joins, and again once the friend books. */
const REFERRAL_COINS = { joined: 50, booked: 500 };

/** The share of a trip's price that comes back in coins as soon as it is booked. */
const EARNED_PERCENT = 2;
/** The most coins that the app promises for one booking, by the traveller's tier. */
const MOST_EARNED = {
  Platinum: { domestic: 1500, international: 4000 },
  Gold: { domestic: 1250, international: 2500 },
  Silver: { domestic: 1000, international: 1500 },
};

const GOLD = 350_000;
const PLATINUM = 800_000;

const tierOf = (booked: number) => {
  if (booked >= PLATINUM) return 'Platinum';
  return booked >= GOLD ? 'Gold' : 'Silver';
};

export function createCoins(trips: Trips) {
  const accounts: Record<string, CoinAccount> = {
    meera: { domestic: 1200, international: 4500, referrals: 3, bookedReferrals: 1 },
    kabir: { domestic: 0, international: 800, referrals: 0, bookedReferrals: 0 },
  };
  const accountOf = (userId: string) =>
    (accounts[userId] ??= { domestic: 0, international: 0, referrals: 0, bookedReferrals: 0 });

  function balanceOf(user: Person): LoyaltyCoinsBalance {
    const { domestic, international, referrals, bookedReferrals } = accountOf(user.userId);
    const taken = trips.of(user).filter((trip) => !trip.isCancelled && stageOf(trip) === 'COMPLETED');
    const booked = taken.reduce((sum, trip) => sum + (trips.detailsOf(trip).itinerary.totalCost ?? 0), 0);
    return {
      domesticLoyaltyBalance: domestic,
      internationalLoyaltyBalance: international,
      userId: user.userId,
      referralCode: toCode(`referral ${user.userId}`),
      referralAmountCredited: referrals * REFERRAL_COINS.joined + bookedReferrals * REFERRAL_COINS.booked,
      referralAmountPending: 0,
      totalBookedAmount: booked,
      tier: trips.of(user).length ? tierOf(booked) : null,
      incrementReferralCount: false,
      numberOfReferrals: referrals,
    };
  }

  /** How many coins the booking of a trip brings. */
  function earnedWith(user: Person, { domestic, totalCost = 0 }: ItineraryDetail['itinerary']) {
    const most = MOST_EARNED[balanceOf(user).tier ?? 'Silver'];
    const share = Math.round((totalCost * EARNED_PERCENT) / 100);
    return Math.min(share, domestic ? most.domestic : most.international);
  }

  return {
    accountOf: ({ userId }: Person) => accountOf(userId),
    referralsOf: (userId: string) => accounts[userId]?.referrals ?? 0,
    /** Credits the user whose link has brought `friend`. Every fifth time the coins are domestic ones. */
    creditReferral(userId: string, friend: Person) {
      const account = accountOf(userId);
      account.referrals += 1;
      account[account.referrals % 5 === 0 ? 'domestic' : 'international'] += REFERRAL_COINS.joined;
      accountOf(friend.userId).referrer = userId;
    },
    balanceOf,
    earnedWith,
    /** To be called once for each trip. */
    creditBooking(user: Person, itinerary: ItineraryDetail['itinerary']) {
      const account = accountOf(user.userId);
      account[itinerary.domestic ? 'domestic' : 'international'] += earnedWith(user, itinerary);
      if (!account.referrer) return;
      const referrer = accountOf(account.referrer);
      referrer.international += REFERRAL_COINS.booked;
      referrer.bookedReferrals += 1;
      account.referrer = undefined;
    },
  };
}

export type Coins = ReturnType<typeof createCoins>;

import type { LoyaltyCoinsBalance } from '#/stores/records/LoyaltyCoins';
import { toCode } from '#sandbox/world/codes';
import type { Person } from '#sandbox/world/people';
import type { Trips } from '#sandbox/world/trips/createTrips';
import { stageOf } from '#sandbox/world/trips/createTrips';

interface CoinAccount {
  domestic: number;
  international: number;
  referrals: number;
}

/** What a user gets for bringing a new one. */
const REFERRAL_COINS = 500;

const GOLD = 350_000;
const PLATINUM = 800_000;

const tierOf = (booked: number) => {
  if (booked >= PLATINUM) return 'Platinum';
  return booked >= GOLD ? 'Gold' : 'Silver';
};

export function createCoins(trips: Trips) {
  const accounts: Record<string, CoinAccount> = {
    meera: { domestic: 1200, international: 4500, referrals: 3 },
    kabir: { domestic: 0, international: 800, referrals: 0 },
  };
  const accountOf = (userId: string) =>
    (accounts[userId] ??= { domestic: 0, international: 0, referrals: 0 });

  return {
    accountOf: ({ userId }: Person) => accountOf(userId),
    referralsOf: (userId: string) => accounts[userId]?.referrals ?? 0,
    /** Credits the user who has brought a new one, whoever sends the request. */
    creditReferral(userId: string) {
      const account = accountOf(userId);
      account.domestic += REFERRAL_COINS;
      account.referrals += 1;
    },
    balanceOf(user: Person): LoyaltyCoinsBalance {
      const { domestic, international, referrals } = accountOf(user.userId);
      const taken = trips.of(user).filter((trip) => !trip.isCancelled && stageOf(trip) === 'COMPLETED');
      const booked = taken.reduce((sum, trip) => sum + (trips.detailsOf(trip).itinerary.totalCost ?? 0), 0);
      return {
        domesticLoyaltyBalance: domestic,
        internationalLoyaltyBalance: international,
        userId: user.userId,
        referralCode: toCode(`referral ${user.userId}`),
        referralAmountCredited: referrals * REFERRAL_COINS,
        referralAmountPending: 0,
        totalBookedAmount: booked,
        tier: trips.of(user).length ? tierOf(booked) : null,
        incrementReferralCount: false,
        numberOfReferrals: referrals,
      };
    },
  };
}

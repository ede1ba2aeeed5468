/*
 * Handles the coins, bank offers and coupons that lower the price of an itinerary. What is
 * redeemed is written to the draft's plan, as `plan.coins` and `plan.coupon`, and the answer is
 * the itinerary's details worked out again from that plan. Coins also move out of the user's
 * account and back into it, so account and plan must change together. The other routes credit
 * coins, foresee earnings, and list or create coupons.
 */
import { Refusal, success } from '#sandbox/frame/reply';
import type { RouteTable } from '#sandbox/frame/routeTable';
import type { World } from '#sandbox/world/createWorld';
import { bankOffers, redeemBankOffer } from '#sandbox/world/offers/bankOffers';
import type { Person } from '#sandbox/world/people';

interface NewCoupon {
  couponCodePrefix: string;
  validFrom: number;
  validTo: number;
  itineraryCouponRule: { couponRedemption: { discountAmount?: number; maxDiscount?: number } };
}

interface Credit {
  domesticPoints?: number;
  internationalPoints?: number;
  reason?: string;
}

/**
 * Redeems coins for an itinerary. They replace those that were redeemed before; an `amount` of 0 takes them
 * back.
 */
function redeemCoins({ savedItineraries, coins }: World, user: Person, itineraryId = '', amount = 0) {
  const draft = savedItineraries.one(user, itineraryId);
  const { domestic, totalCost = 0 } = savedItineraries.detailsOf(draft).itinerary;
  const account = coins.accountOf(user);
  const purse = domestic ? 'domestic' : 'international';
  // Coins already in the plan count as available, since the new amount replaces them. With 300 in
  // the account and 200 in the plan the balance is 500; redeeming 100 leaves 400 in the account
  // and 100 in the plan.
  const balance = account[purse] + (draft.plan.coins ?? 0);
  // The plan's coins are added to the total because it is taken as already reduced by them.
  const usable = Math.min(balance, totalCost + (draft.plan.coins ?? 0));
  // Written as a negation so that `NaN`, which `Number` makes of a missing query value, is refused
  // too.
  if (!(amount >= 0 && amount <= usable))
    throw new Refusal('ERROR', `You have ${usable} coins for this trip.`);
  // Both writes come after the check, so a refusal leaves account and plan as they were.
  account[purse] = balance - amount;
  draft.plan.coins = amount;
  return success(savedItineraries.detailsOf(draft));
}

/** Coins, bank offers, and coupons of the users. */
export function offerRoutes({ api }: RouteTable) {
  api.get('user/rewards/:userId', ({ user, world }) => success(world.coins.balanceOf(user)));

  api.put('user/rewards/:userId/app/loyalty', ({ user, world, params: { userId } }, credit: Credit) => {
    const { domesticPoints = 0, internationalPoints = 0, reason } = credit;
    // A request with neither a reason nor points counts as a referral, and only then is `userId`
    // used. Otherwise the points go to the requesting user.
    if (!reason && !domesticPoints && !internationalPoints) {
      world.coins.creditReferral(userId, user);
    } else {
      const account = world.coins.accountOf(user);
      account.domestic += domesticPoints;
      account.international += internationalPoints;
    }
    return success();
  });

  api.get('coupon/loyalty/projected/:itineraryId', ({ user, world, params: { itineraryId } }) => {
    const { itinerary } = world.savedItineraries.show(user, itineraryId);
    const earned = world.coins.earnedWith(user, itinerary);
    return success({
      domesticCreditsEarned: itinerary.domestic ? earned : 0,
      internationalCreditsEarned: itinerary.domestic ? 0 : earned,
    });
  });

  api.post('coupon/loyalty/apply', ({ user, world, query }) =>
    redeemCoins(world, user, query.itineraryId, Number(query.redeemedAmount)),
  );

  // Without an amount the default of 0 applies, which returns all redeemed coins to the account.
  api.delete('coupon/loyalty/remove/:itineraryId', ({ user, world, params: { itineraryId } }) =>
    redeemCoins(world, user, itineraryId),
  );

  api.post('coupon/apply/:code', ({ user, world, params: { code }, query }) => {
    const draft = world.savedItineraries.one(user, query.itineraryId);
    const { totalCost = 0 } = world.savedItineraries.detailsOf(draft).itinerary;
    // Bank offers are tried first, and the user's own coupons only when no offer results. A plan
    // holds one coupon, so a new one replaces the last.
    draft.plan.coupon = redeemBankOffer(code, totalCost) ?? world.coupons.redeem(user, code);
    return success(world.savedItineraries.detailsOf(draft));
  });

  api.delete('coupon/remove/:itineraryId', ({ user, world, params: { itineraryId } }) => {
    const draft = world.savedItineraries.one(user, itineraryId);
    draft.plan.coupon = undefined;
    return success(world.savedItineraries.detailsOf(draft));
  });

  for (const path of ['coupon/offers', 'coupon/offers/:itineraryId', 'coupon/active-offers']) {
    api.get(path, () => success(bankOffers));
  }

  api.get('coupon/generic/:itineraryId', ({ user, world }) => success(world.coupons.listFor(user)));

  api.get('coupon/generic/user/:userId', ({ user, world }) => success(world.coupons.listFor(user)));

  api.post('coupon/create', ({ user, world }, coupon: NewCoupon) => {
    // Without a maximum the amount is its own limit. An amount of 500 with a maximum of 300 gives
    // 300, and 500 alone stays 500.
    const { discountAmount = 0, maxDiscount = discountAmount } = coupon.itineraryCouponRule.couponRedemption;
    const discount = Math.min(discountAmount, maxDiscount);
    // Only the length of the period is passed on, not its two ends.
    const validFor = coupon.validTo - coupon.validFrom;
    return success([world.coupons.create(user, coupon.couponCodePrefix, discount, validFor)]);
  });
}

import { Refusal } from '#sandbox/frame/reply';
import type { Clock } from '#sandbox/world/clock';
import { toCode } from '#sandbox/world/codes';
import { DAY_MS, toDayAndMonth } from '#sandbox/world/dates';
import type { Person } from '#sandbox/world/people';

interface Coupon {
  couponCode: string;
  shortDescription: string;
  longDescription: string;
  discount: number;
  validTo: number;
  /** Missing when it is for everybody. */
  userId?: string;
}

export function createCoupons(clock: Clock) {
  const coupons: Coupon[] = [
    {
      couponCode: 'HOLIDAY5000',
      shortDescription: '₹5,000 off any holiday',
      longDescription: 'For every itinerary, once for each traveller who books.',
      discount: 5000,
      validTo: clock.day(60),
    },
    {
      couponCode: 'MONSOON',
      shortDescription: '₹8,000 off when it rains',
      longDescription: 'For bookings in the rainy season.',
      discount: 8000,
      validTo: clock.day(-20),
    },
  ];
  const isFor = (user: Person) => (coupon: Coupon) => !coupon.userId || coupon.userId === user.userId;

  return {
    listFor: (user: Person) =>
      coupons
        .filter(isFor(user))
        .filter(({ validTo }) => validTo > clock.now())
        .map(({ couponCode, shortDescription, longDescription }) => ({
          id: couponCode,
          couponCode,
          shortDescription,
          longDescription,
        })),

    /** Gives the amount that the coupon takes off the price, or refuses the request. */
    redeem(user: Person, code: string) {
      const coupon = coupons.filter(isFor(user)).find(({ couponCode }) => couponCode === code.toUpperCase());
      if (!coupon) throw new Refusal('ERROR', `There is no coupon "${code}".`);
      if (coupon.validTo < clock.now()) throw new Refusal('ERROR', 'This coupon is no longer valid.');
      return coupon.discount;
    },

    /** Creates a coupon that the user has won. */
    create(user: Person, prefix: string, discount: number, validFor = 30 * DAY_MS) {
      const validTo = clock.now() + validFor;
      const couponCode = `${prefix}${toCode(`${user.userId} ${coupons.length}`, 8)}`;
      coupons.push({
        couponCode,
        shortDescription: `₹${discount} off, because you have won`,
        longDescription: `Good until ${toDayAndMonth(validTo)}.`,
        discount,
        validTo,
        userId: user.userId,
      });
      return couponCode;
    },
  };
}

/*
 * Checks the two reward paths whose query depends on optional values.
 */
import { CONSTANT_LOYALTY_CREDITS, CONSTANT_LOYALTY_CREDITS_UPDATE } from './endpoints';

test('coin balances leave referrals out unless asked', () => {
  expect(CONSTANT_LOYALTY_CREDITS({ userId: 5 })).toBe('api/user/rewards/5?includeReferral=false');
  expect(CONSTANT_LOYALTY_CREDITS({ userId: 5, includeReferral: true })).toMatch(/includeReferral=true$/);
});

// International points win when both kinds are given. Zero counts as not given, so two zeros add
// nothing after the customer name.
test.each([
  [{ internationalPoints: 10, domesticPoints: 20, reason: 'quiz' }, '&internationalPoints=10&reason=quiz'],
  [{ internationalPoints: 0, domesticPoints: 20 }, '&domesticPoints=20'],
  [{ internationalPoints: 0, domesticPoints: 0 }, ''],
])('a change of coins names one kind of points: %j', (points, expected) => {
  expect(CONSTANT_LOYALTY_CREDITS_UPDATE({ userId: 5, customerName: 'Meera', ...points })).toBe(
    `user/rewards/5/app/loyalty?customerName=Meera${expected}`,
  );
});

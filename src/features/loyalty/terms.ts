/**
 * Holds the two lists of terms, of which `LoyaltyCoinScreen` passes one at a time to
 * `ListSection`. They are shown in the order given here, and the texts double as React keys, so
 * none may occur twice in a list.
 */
export const referralTerms = [
  'A referral is qualified when the referred person downloads the Quilmora app through the referral link and signs up through app.',
  'The referred person should be a new user, meaning the user signs up on Quilmora platform (both web and app) for the first time.',
  'Quilmora reserves the right to determine if a Referrer’s and Referred’s user account is valid based on criteria that includes, but is not limited to, Quilmora account activity, probable misuse of the program, etc.',
  'For every qualified referral, the referrer will receive 50 QLM Coins.',
  'For every 5 qualified referrals made, first 4 will be 50 International QLM Coins each and fifth will be 50 Domestic QLM Coins.',
  'Coins may only be used for designated Quilmora products and services and may never be redeemed for cash.',
];

/**
 * `LoyaltyCoinScreen.test.tsx` quotes the first entry to check that it is absent, so a new wording
 * has to be copied there.
 */
export const coinTerms = [
  'Coins cannot be encashed or transferred',
  'Coins can’t be applied along with any other promotional coupons.',
  'Coins can be applied only for online transactions not for booked transaction.',
  'International QLM Coins can be applied only on international vacations and domestic QLM Coins can be applied only on domestic vacations',
];

/*
 * Renders the banner once for each row of a table, with locale and balances set in the shared root
 * store, and checks its text or that it draws nothing.
 */
import { render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';

import { rootStore } from '#/stores/rootStore';

import { CoinsOffBanner } from './CoinsOffBanner';

const { loyaltyCoinsStore, deviceLocaleStore } = rootStore;

// At a cost of 500, 800 coins give min(800, 500 - 1) = 499, so 1 is left to pay. The row with 0
// domestic coins stays blank although 2000 international ones are there.
test.each([
  ['in', 800, true, 50_000, undefined, 'Get extra ₹800 off during checkout using QLM Coins'],
  ['in', 800, true, 500, undefined, 'Get extra ₹499 off during checkout using QLM Coins'],
  ['in', 800, false, 50_000, undefined, 'Get extra ₹2,000 off during checkout using QLM Coins'],
  ['in', 800, true, 50_000, 30, 'QML exclusive resort now at 30% OFF'],
  ['in', 800, true, 50_000, 0, undefined],
  ['in', 0, false, 50_000, undefined, undefined],
  ['ae', 800, true, 50_000, undefined, undefined],
])('in "%s" with %d domestic coins, domestic %s, at %d, deal %s', (...row) => {
  const [locale, coins, isDomestic, totalCost, dealDiscount, text] = row;
  deviceLocaleStore.updateDeviceLocale(locale);
  runInAction(() => {
    // The spread keeps the record's other fields.
    loyaltyCoinsStore.loyaltyCoins = {
      ...loyaltyCoinsStore.loyaltyCoins,
      domesticLoyaltyBalance: coins,
      internationalLoyaltyBalance: 2000,
    };
  });
  render(
    <CoinsOffBanner totalCost={totalCost} isDomesticItinerary={isDomestic} dealDiscount={dealDiscount} />,
  );
  if (text) expect(screen.getByText(text)).toBeOnTheScreen();
  else expect(screen.toJSON()).toBeNull();
});

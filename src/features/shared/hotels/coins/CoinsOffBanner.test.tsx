import { render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';

import { rootStore } from '#/stores/rootStore';

import { CoinsOffBanner } from './CoinsOffBanner';

const { loyaltyCoinsStore, deviceLocaleStore } = rootStore;

test.each([
  ['in', 800, true, 50_000, 'Get extra ₹800 off during checkout using QLM Coins'],
  ['in', 800, true, 500, 'Get extra ₹499 off during checkout using QLM Coins'],
  ['in', 800, false, 50_000, 'Get extra ₹2,000 off during checkout using QLM Coins'],
  ['in', 800, true, 0, 'QML exclusive resort now at 30% OFF'],
  ['in', 0, false, 50_000, undefined],
  ['ae', 800, true, 50_000, undefined],
])('in "%s" with %d domestic coins, domestic %s, at %d', (locale, coins, isDomestic, totalCost, text) => {
  deviceLocaleStore.updateDeviceLocale(locale);
  runInAction(() => {
    loyaltyCoinsStore.loyaltyCoins = {
      ...loyaltyCoinsStore.loyaltyCoins,
      domesticLoyaltyBalance: coins,
      internationalLoyaltyBalance: 2000,
    };
  });
  render(<CoinsOffBanner totalCost={totalCost} isDomesticItinerary={isDomestic} dealDiscount={30} />);
  if (text) expect(screen.getByText(text)).toBeOnTheScreen();
  else expect(screen.toJSON()).toBeNull();
});

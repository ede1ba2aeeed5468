import { observer } from 'mobx-react-lite';

import { formatPrice } from '#/foundation/utils/formatPrice';
import { rootStore } from '#/stores/rootStore';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';

interface CoinsOffBannerProps {
  totalCost?: number;
  isDomesticItinerary?: boolean;
  displayCurrency?: string;
  /**
   * The discount of a deal in percent. It is shown instead of the coins, which a deal's checkout doesn't
   * take.
   */
  dealDiscount?: number;
}

/** What the user's coins take off at the checkout. Coins are only spent in India. */
export const CoinsOffBanner = observer(function CoinsOffBanner({
  totalCost = 0,
  isDomesticItinerary,
  displayCurrency,
  dealDiscount,
}: CoinsOffBannerProps) {
  const { domesticLoyaltyBalance, internationalLoyaltyBalance } = rootStore.loyaltyCoinsStore.loyaltyCoins;
  const balance = isDomesticItinerary ? domesticLoyaltyBalance : internationalLoyaltyBalance;
  if (totalCost && rootStore.deviceLocaleStore.deviceLocale !== 'in') return null;
  if (!domesticLoyaltyBalance || !balance) return null;

  const amount = dealDiscount === undefined ? Math.min(balance, totalCost - 1) : 0;
  if (amount <= 0 && !dealDiscount) return null;

  return (
    <Box paddingHorizontal={16} paddingVertical={8} backgroundColor="brandTint">
      {amount > 0 ? (
        <Text textAlign="center" color="primary010">
          {'Get extra '}
          <Text variant="semiBold" color="primary010">
            {`${formatPrice(Math.trunc(amount), displayCurrency)} off `}
          </Text>
          during checkout using QLM Coins
        </Text>
      ) : (
        <Text textAlign="center" color="primary010">
          {'QML exclusive resort now at '}
          <Text variant="bodyStrong" color="primary010">{`${dealDiscount}% OFF`}</Text>
        </Text>
      )}
    </Box>
  );
});

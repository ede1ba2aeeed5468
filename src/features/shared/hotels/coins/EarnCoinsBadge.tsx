/*
 * Shows how many coins a booking would earn, looked up by the user's tier and by whether the hotel
 * is domestic, and opens the coins screen when pressed. It reads no store: the tier comes in with
 * the props.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { SCREEN_LOYALTY_COIN } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import { Picture } from '#/platform/media/Picture';
import type { LoyaltyCoinsBalance } from '#/stores/records/LoyaltyCoins';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_GreenBgCoin } from '#/ui/tokens/images';

interface EarnCoinsBadgeProps {
  isDomestic?: boolean;
  /**
   * May be left out, or lack a tier; the badge then shows the figures for Silver.
   */
  loyaltyCoins?: Partial<Pick<LoyaltyCoinsBalance, 'tier'>>;
  /**
   * Drops the closing words "by booking this hotel".
   */
  shortText?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * The keys have to match the values of `tier` exactly, capital letter included.
 */
const COINS_EARNED = {
  Platinum: { domestic: 1500, international: 4000 },
  Gold: { domestic: 1250, international: 2500 },
  Silver: { domestic: 1000, international: 1500 },
};

/** How many coins a booking earns. A press opens the loyalty programme. */
export function EarnCoinsBadge({ isDomestic, loyaltyCoins, shortText, style }: EarnCoinsBadgeProps) {
  // The first fallback covers a missing tier, the second a tier that the table doesn't list.
  const earned = COINS_EARNED[loyaltyCoins?.tier ?? 'Silver'] ?? COINS_EARNED.Silver;
  // An unknown `isDomestic` counts as international: without a tier either, the badge says 1500.
  const coins = isDomestic ? earned.domestic : earned.international;
  return (
    <Touchable
      flexDirection="row"
      alignItems="center"
      alignSelf="flex-start"
      gap={6}
      maxWidth="100%"
      paddingHorizontal={10}
      paddingVertical={6}
      borderRadius={16}
      backgroundColor="brandTint"
      style={style}
      // With parameters, so that it opens above the hotel, even where the coins are open further down.
      onPress={() => navigateTo(SCREEN_LOYALTY_COIN, {})}
    >
      <Picture accessibilityLabel="" source={CONSTANT_GreenBgCoin} style={{ width: 16, height: 16 }} />
      <Text variant="small" color="primary010">
        <Text variant="smallStrong" color="primary010">
          {shortText ? `Book & Earn upto ${coins} QLM Coins` : `Earn upto ${coins} QLM Coins `}
        </Text>
        {!shortText && 'by booking this hotel'}
      </Text>
    </Touchable>
  );
}

/*
 * Shows how many coins the user has and what they can take off the trip, with a button to redeem
 * them. The amounts come ready from the caller, and the press goes back to it without them.
 */
import { StyleSheet } from 'react-native';

import { SmartImage } from '#/ui/common/images/SmartImage';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_StarCoin } from '#/ui/tokens/images';

import { coinKindOf } from './coins';
import { OfferGroup } from './OfferGroup';

interface UseCoinsCardProps {
  /**
   * Shown as it is and not compared with `canUse`: 500 and 200 give "500 … coins available" above
   * "Get up to ₹200 off".
   */
  balance: number;
  /** The most coins that may be redeemed. A coin is worth a rupee, whatever the trip's currency. */
  canUse: number;
  /**
   * Only picks the word before "coins". Left out, it counts as international.
   */
  isDomestic?: boolean;
  onPress: () => void;
}

export function UseCoinsCard({ balance, canUse, isDomestic, onPress }: UseCoinsCardProps) {
  return (
    <OfferGroup title="QLM COINS">
      <Row alignItems="center" gap={12} padding={16} borderRadius={12} backgroundColor="yellow001">
        <SmartImage source={CONSTANT_StarCoin} resizeMode="contain" style={styles.coin} />
        <Column flex={1} gap={2}>
          <Text variant="bodyStrong" color="textPrimary">
            {`${balance} ${coinKindOf(isDomestic)} coins available`}
          </Text>
          <Text variant="small" color="yellow004">{`Get up to ₹${canUse} off`}</Text>
        </Column>
        <Button text="Use coins" height={32} paddingHorizontal={12} onPress={onPress} />
      </Row>
    </OfferGroup>
  );
}

const styles = StyleSheet.create({ coin: { width: 36, height: 36 } });

/*
 * Shows the coin balance from the root store on a card, with an optional link to the coin screen.
 * The sum of the domestic and international coins decides the layout: with coins there are the
 * membership pill, the total and perhaps its two parts, without them a title and an invitation to
 * earn some. As an observer, the card renders again when the store values it reads change.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { SCREEN_LOYALTY_COIN } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import { rootStore } from '#/stores/rootStore';
import { TextLink } from '#/ui/common/buttons/TextLink';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_globalIcon, CONSTANT_homeCardIcon, CONSTANT_Membership } from '#/ui/tokens/images';

import { MemberPill } from './MemberPill';

const { primary002, primary004 } = theme.colors;

interface LoyaltyCoinCardProps {
  /** Leaves out how many coins are international and how many domestic. */
  onlyTotalCoin?: boolean;
  /** Shows the link to the loyalty coin screen. */
  showKnowMore?: boolean;
}

/** The user's coins and membership. */
export const LoyaltyCoinCard = observer(function LoyaltyCoinCard({
  onlyTotalCoin = false,
  showKnowMore = true,
}: LoyaltyCoinCardProps) {
  // These are read during the render, because `observer` tracks only what is read there.
  const { domesticLoyaltyBalance, internationalLoyaltyBalance } = rootStore.loyaltyCoinsStore.loyaltyCoins;
  // Zero switches the heading, the text and the link's label together. With 300 domestic and 200
  // international coins the total is 500, and the link says "Get more coins".
  const total = domesticLoyaltyBalance + internationalLoyaltyBalance;
  // Without coins there is nothing to split, so the card is compact whatever `onlyTotalCoin` says.
  // A total of 0 gives a height of 126, 500 gives 206, and 500 with `onlyTotalCoin` gives 126
  // again.
  const isCompact = !total || onlyTotalCoin;
  // The picture takes this height up to 200, so it fills the compact card and ends 6 above the
  // bottom of the tall one.
  const height = isCompact ? 126 : 206;

  // The gradient and the picture are placed absolutely and come first, so the texts are drawn over
  // them and keep their own layout. The hidden overflow cuts both to the rounded corners.
  return (
    <Box
      justifyContent="space-between"
      height={height}
      marginTop={16}
      padding={20}
      borderRadius={12}
      overflow="hidden"
    >
      <LinearGradient
        colors={[primary004, primary002]}
        start={{ x: 0, y: 0.35 }}
        end={{ x: 0.55, y: 1 }}
        style={StyleSheet.absoluteFill}
      />
      <SmartImage source={CONSTANT_Membership} style={[styles.picture, { height: Math.min(height, 200) }]} />
      {total ? (
        <MemberPill />
      ) : (
        <Text role="heading" variant="semiBold" fontSize={24} lineHeight={28} color="textInverse">
          QLM Coins
        </Text>
      )}
      <Row alignItems="flex-end" justifyContent="space-between" gap={16}>
        {total ? (
          <Column gap={4}>
            <Text variant="semiBold" fontSize={24} lineHeight={28} color="textInverse">
              {total}
              <Text fontSize={16}> coins</Text>
            </Text>
            {!isCompact && (
              <>
                <CoinCount
                  icon={CONSTANT_globalIcon}
                  count={internationalLoyaltyBalance}
                  kind="international"
                />
                <CoinCount icon={CONSTANT_homeCardIcon} count={domesticLoyaltyBalance} kind="domestic" />
              </>
            )}
          </Column>
        ) : (
          <Text width="60%" color="textInverse">
            Earn upto ₹4000 as QLM Coins for every booking
          </Text>
        )}
        {showKnowMore && (
          <TextLink fontSize={14} color="neutral001" onPress={() => navigateTo(SCREEN_LOYALTY_COIN)}>
            {total ? 'Get more coins' : 'Learn more'}
          </TextLink>
        )}
      </Row>
    </Box>
  );
});

/**
 * One of the two counts can be 0 while the total isn't: 500 domestic coins alone still give a line
 * with "0 international coins".
 */
function CoinCount({ icon, count, kind }: { icon: number; count: number; kind: string }) {
  return (
    <Row alignItems="center" gap={8}>
      <SmartImage source={icon} style={styles.icon} />
      <Text fontSize={14} color="textInverse">
        <Text variant="semiBold" color="textInverse">
          {count}
        </Text>
        {` ${kind} coins`}
      </Text>
    </Row>
  );
}

const styles = StyleSheet.create({
  picture: { position: 'absolute', top: 0, right: 0, width: '100%' },
  icon: { width: 16, height: 16 },
});

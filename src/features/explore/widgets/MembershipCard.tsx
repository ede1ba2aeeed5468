import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { MemberPill } from '#/features/shared/coins/MemberPill';
import { SCREEN_LOYALTY_COIN } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import { rootStore } from '#/stores/rootStore';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Box } from '#/ui/primitives/Box';
import { Icon } from '#/ui/primitives/Icon';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_Membership } from '#/ui/tokens/images';

const { primary002, primary004 } = theme.colors;

/** How many coins the user has, or how many a booking can earn. */
export const MembershipCard = observer(function MembershipCard() {
  const { domesticLoyaltyBalance, internationalLoyaltyBalance } = rootStore.loyaltyCoinsStore.loyaltyCoins;
  const balance = domesticLoyaltyBalance + internationalLoyaltyBalance;
  return (
    <Box
      justifyContent="space-between"
      width={200}
      height={150}
      padding={16}
      borderRadius={12}
      overflow="hidden"
    >
      <LinearGradient
        colors={[primary004, primary002]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={StyleSheet.absoluteFill}
      />
      <SmartImage source={CONSTANT_Membership} style={StyleSheet.absoluteFill} />
      {balance ? (
        <>
          <MemberPill />
          <Text fontSize={14} lineHeight={28} color="textInverse">
            <Text variant="semiBold" fontSize={24} color="textInverse">
              {balance}
            </Text>
            {' QLM Coins'}
          </Text>
        </>
      ) : (
        <>
          <Text variant="semiBold" fontSize={21} lineHeight={24} color="textInverse">
            QLM Coins
          </Text>
          <Text fontSize={13} lineHeight={17} color="textInverse">
            {'Earn upto '}
            <Text variant="semiBold" color="textInverse">
              ₹4000
            </Text>
            {' as QLM Coins for every booking'}
          </Text>
        </>
      )}
      <Touchable
        flexDirection="row"
        alignItems="center"
        alignSelf="flex-start"
        gap={4}
        onPress={() => navigateTo(SCREEN_LOYALTY_COIN)}
      >
        <Text variant="semiBold" fontSize={14} color="textInverse">
          {balance ? 'Get more' : 'Learn more'}
        </Text>
        <Icon name="ChevronRight" width={12} fill="neutral001" />
      </Touchable>
    </Box>
  );
});

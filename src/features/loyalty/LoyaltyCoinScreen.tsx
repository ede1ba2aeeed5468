/*
 * Shows the loyalty page: the coin card, an invitation to refer others, the progress through the
 * tiers and the terms. `useLoad` runs `refreshUserAndCoins`, but the figures are read from the
 * stores, and as an observer the screen draws itself again when they change. The route parameter
 * `knowMoreAboutReferral` changes the lower part: the tiers are left out and the referral terms
 * take the place of the coin terms.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';

import { getMembershipTierInfo } from '#/features/shared/coins/getMembershipTierInfo';
import { LoyaltyCoinCard } from '#/features/shared/coins/LoyaltyCoinCard';
import { refreshUserAndCoins } from '#/features/shared/coins/refreshUserAndCoins';
import { FindCoinWidget } from '#/features/shared/findCoin/FindCoinWidget';
import { useLoad } from '#/foundation/api/useLoad';
import { deepLinkRouter } from '#/foundation/links/deepLinkRouter';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useRefocus } from '#/foundation/navigation/useRefocus';
import { useWindowSize } from '#/platform/display/window';
import { Picture } from '#/platform/media/Picture';
import { rootStore } from '#/stores/rootStore';
import { Animation } from '#/ui/animations/Animation';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { DarkHeader } from '#/ui/common/headers/DarkHeader';
import { FocusAwareStatusBar } from '#/ui/common/layout/FocusAwareStatusBar';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { Screen } from '#/ui/screen/Screen';
import { Spinner } from '#/ui/screen/Spinner';
import { CONSTANT_refer_earn_animation } from '#/ui/tokens/animations';
import { CONSTANT_whiteAlpha } from '#/ui/tokens/colors';
import {
  CONSTANT_MembershipBenefits,
  CONSTANT_MembershipOverview,
  CONSTANT_QlmCoin,
} from '#/ui/tokens/images';

import { ListSection } from './ListSection';
import { SeeBenefitsCard } from './SeeBenefitsCard';
import { coinTerms, referralTerms } from './terms';

export const LoyaltyCoinScreen = observer(function LoyaltyCoinScreen({ route }: ScreenProps<'LoyaltyCoin'>) {
  // Missing params, or anything but the boolean `true`, give the page about coins.
  const isAboutReferrals = route.params?.knowMoreAboutReferral === true;
  const { loyaltyCoinsStore, userStore } = rootStore;
  const { tier, totalBookedAmount } = loyaltyCoinsStore.loyaltyCoins;
  const { height } = useWindowSize();
  // Just `isLoading` and `reload` are used from this load. The balance comes from
  // `loyaltyCoinsStore`, so a refresh started elsewhere shows here as well.
  const coins = useLoad(refreshUserAndCoins, []);
  // The refocus hook gets the same `reload` as the retry button, so both refresh the user and the
  // coins together.
  useRefocus(coins.reload);

  // A plain function called during the render, not a component, so that this observer also tracks
  // what it reads from the stores. The store is asked before the load: as long as `isKnown` holds,
  // a running or failed reload doesn't replace the card.
  function renderTier() {
    // A guest reads how it begins.
    if (loyaltyCoinsStore.isKnown || !userStore.userDisplayDetails.userId) {
      // The result is spread into the card, so its property names have to match the props
      // `memberType` and `amountToSpendText`.
      return <SeeBenefitsCard {...getMembershipTierInfo(tier, totalBookedAmount)} />;
    }
    // Reached by a signed-in user whose coins aren't known. No tier is shown then, since the
    // store's values could pass for the user's real one.
    return coins.isLoading ? <Spinner /> : <LoadFailed isOnDark onRetry={coins.reload} />;
  }

  // The invitation takes 45% of the window's height, so a window of 800 gives it 360, and it
  // follows when the window is resized. On the page about referrals `renderTier` isn't called, but
  // its box stays, without the top padding, because its border separates the picture from the
  // terms.
  return (
    <Screen header={<DarkHeader />} edges={['top']} backgroundColor="primary011">
      <FocusAwareStatusBar isLight />
      <ScrollView>
        <Column gap={24} paddingHorizontal={16}>
          <Column alignItems="center" gap={8}>
            <Picture
              source={CONSTANT_QlmCoin}
              accessibilityLabel="QLM Coins"
              contentFit="contain"
              style={styles.logo}
            />
            <Text textAlign="center" color={CONSTANT_whiteAlpha(0.7)}>
              India’s most rewarding travel app
            </Text>
          </Column>
          <LoyaltyCoinCard showKnowMore={false} />
          <Picture
            source={CONSTANT_MembershipOverview}
            accessibilityLabel="Silver, Gold and Platinum: your level rises with what you book"
            style={styles.overview}
          />
        </Column>
        <Touchable
          aria-label="Refer and earn"
          height={height * 0.45}
          marginHorizontal={16}
          marginVertical={24}
          onPress={() => deepLinkRouter('ReferNow')}
        >
          <Animation source={CONSTANT_refer_earn_animation} autoPlay loop />
        </Touchable>
        <Box paddingHorizontal={16} paddingBottom={100}>
          <Picture
            source={CONSTANT_MembershipBenefits}
            accessibilityLabel="What your coins do for you"
            style={styles.benefits}
          />
          <Box
            paddingTop={isAboutReferrals ? 0 : 60}
            paddingBottom={36}
            marginBottom={36}
            borderBottomWidth={1}
            borderColor="primary016"
          >
            {!isAboutReferrals && renderTier()}
          </Box>
          <ListSection title="Terms & conditions" list={isAboutReferrals ? referralTerms : coinTerms} />
        </Box>
        <FindCoinWidget />
      </ScrollView>
    </Screen>
  );
});

// The pictures hold text, so they keep their proportions instead of being cropped.
const styles = StyleSheet.create({
  logo: { width: 140, height: 37 },
  overview: { width: '100%', aspectRatio: 328 / 448, borderRadius: 12 },
  benefits: { width: '100%', aspectRatio: 328 / 499, borderRadius: 12 },
});

/*
 * Celebrates a successful payment, then shows the coins it earned, an invitation to refer friends
 * and a link to the bookings. The celebration bridges the wait for the coins: it is told to leave
 * when they have loaded or three seconds have passed, and its `onGone` brings in the page proper.
 * Whenever the screen gains focus, the user, coins and upcoming bookings are refreshed in the
 * stores. The component observes the stores it reads, so the referral card follows their new
 * values.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { ReferAndEarnCard } from '#/features/shared/coins/ReferAndEarnCard';
import { refreshUserAndCoins } from '#/features/shared/coins/refreshUserAndCoins';
import { requireData } from '#/foundation/api/requireData';
import { useLoad } from '#/foundation/api/useLoad';
import { SCREEN_YOUR_BOOKINGS } from '#/foundation/constants/routeNames';
import { CONSTANT_paymentText } from '#/foundation/constants/uiTexts';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useBackButton } from '#/foundation/navigation/useBackButton';
import { formatPrice } from '#/foundation/utils/formatPrice';
import { announce } from '#/platform/notices/announce';
import { rootStore } from '#/stores/rootStore';
import { LinearGradient } from '#/ui/kit/LinearGradient';
import { Entrance } from '#/ui/motion/Entrance';
import { useHasElapsed } from '#/ui/motion/useHasElapsed';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { Pressable } from '#/ui/primitives/Pressable';
import { Text } from '#/ui/primitives/Text';
import { Screen } from '#/ui/screen/Screen';
import { theme } from '#/ui/tokens/colors';

import { Celebration } from './Celebration';
import { CoinsEarnedCard } from './CoinsEarnedCard';
import { Mascot } from './Mascot';
import type { PaymentResultParams } from './PaymentResultParams';
import { getProjectedCoins } from './requests';
import { SlideIn } from './SlideIn';

/**
 * The limit itself is excluded: with 9 referrals the card is still offered, with 10 it isn't.
 */
const MAX_REFERRALS = 10;
/** How long the celebration waits for the coins. Their card slides in whenever they arrive. */
const COINS_PATIENCE = 3000;
const { brandTint, surface } = theme.colors;

export const PaymentSuccessScreen = observer(function PaymentSuccessScreen({
  navigation,
  route: { params = {} },
}: ScreenProps<'PaymentSuccess'>) {
  const { backAction, itineraryId = '', isForBookedTrip } = params;
  const title = isForBookedTrip ? CONSTANT_paymentText.successTitle : 'Booking is successful!';
  // Nothing sets this back to true, so a traveller who returns to the mounted screen sees the page
  // without another celebration.
  const [isCelebrating, setIsCelebrating] = useState(true);
  // Without an itinerary the request isn't enabled, since its path needs the id.
  const coins = useLoad(() => getProjectedCoins(itineraryId).then(requireData), [itineraryId], {
    enabled: itineraryId !== '',
  });
  const areCoinsLate = useHasElapsed(COINS_PATIENCE);

  useEffect(() => announce(title), [title]);
  // `useCallback` keeps the function the same between renders. With a new one each time,
  // `useFocusEffect` would run the refresh again after every render while the screen has focus.
  useFocusEffect(
    useCallback(() => {
      // Neither refresh is awaited: they run side by side, and the page shows what the stores hold
      // until they are done.
      void refreshUserAndCoins();
      void rootStore.yourBookingsStore.getUpcomingItineraries();
    }, []),
  );
  // Registered before the early return below, so back works during the celebration as well.
  useBackButton(true, () => (backAction ?? navigation.goBack)());

  // Every hook has to stay above this return, because React needs the same hooks in the same order
  // on each render.
  if (isCelebrating) {
    // Coins that arrive after 1 second end the celebration then. If they take 5 seconds, it is
    // told to leave after 3, and the card slides into the page at 5.
    return (
      <Celebration isLeaving={!coins.isLoading || areCoinsLate} onGone={() => setIsCelebrating(false)}>
        <Title isLarge title={title} {...params} />
      </Celebration>
    );
  }

  // While there is no data both amounts count as 0, and a sum of 0 hides the card. One kind is
  // enough to show it: 0 and 25 make 25.
  const domestic = coins.data?.domesticCreditsEarned ?? 0;
  const international = coins.data?.internationalCreditsEarned ?? 0;
  const { referralCode, numberOfReferrals } = rootStore.loyaltyCoinsStore.loyaltyCoins;
  const { mobileNumber } = rootStore.userStore.userDisplayDetails;
  // A code and a mobile number must both be there. Until the stores have them, the card is left
  // out, and it slides in once they arrive.
  const canRefer = Boolean(referralCode && mobileNumber) && numberOfReferrals < MAX_REFERRALS;

  return (
    <LinearGradient colors={[brandTint, surface]} flex={1}>
      <Screen backgroundColor="transparent">
        <ScrollView contentContainerStyle={styles.content}>
          <Entrance distance={0} duration={500}>
            <Mascot />
          </Entrance>
          <Title title={title} {...params} />
          {domestic + international !== 0 && (
            <SlideIn>
              {(animDone) => (
                <CoinsEarnedCard domestic={domestic} international={international} animDone={animDone} />
              )}
            </SlideIn>
          )}
          {canRefer && (
            <SlideIn delay={100}>
              {(animDone) => <ReferAndEarnCard animDone={animDone} containerStyle={styles.referral} />}
            </SlideIn>
          )}
          <Entrance delay={300} duration={400}>
            <Pressable
              flexDirection="row"
              alignItems="center"
              gap={8}
              onPress={() => navigation.navigate(SCREEN_YOUR_BOOKINGS)}
            >
              <Text variant="subheading" color="primary003">
                Take me to My Bookings
              </Text>
              <Icon name="ArrowRight" fill="primary003" />
            </Pressable>
          </Entrance>
        </ScrollView>
      </Screen>
    </LinearGradient>
  );
});

/**
 * Serves both stages, in larger type during the celebration. Callers spread all the result params
 * into it, and it picks out those that concern the saving.
 */
function Title({
  title,
  isLarge,
  isDeal,
  discountedPrice,
  couponAmount,
  displayCurrency,
}: PaymentResultParams & { title: string; isLarge?: boolean }) {
  // Missing amounts count as 0. With a coupon amount of 200 and a discounted price of 300, a deal
  // shows 500 saved and any other trip 200. A total of 0 shows no line at all.
  const saved = (couponAmount || 0) + ((isDeal && discountedPrice) || 0);
  return (
    <Column alignItems="center" gap={4}>
      <Text
        role="heading"
        variant="title"
        color="textPrimary"
        {...(isLarge && { fontSize: 24, lineHeight: 30 })}
      >
        {title}
      </Text>
      {saved !== 0 && (
        <Text
          variant="body"
          color="primary004"
        >{`You have saved ${formatPrice(saved, displayCurrency)}`}</Text>
      )}
    </Column>
  );
}

/**
 * `flexGrow: 1` stretches short content to the height of the scroll view, so that centring has
 * room to work, while longer content still scrolls.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, paddingVertical: 32 },
  referral: { height: 210, marginTop: 0 },
});

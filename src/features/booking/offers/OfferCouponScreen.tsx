/*
 * Shows the coin card, the active bank offers and the user's coupons as a showcase whose buttons
 * all lead to the home tabs. The two lists load independently, so whichever arrives first appears
 * while a spinner stands for the other. The user id from the store drives the coupon request and
 * the login prompt, and as an observer the screen follows a login without being reopened.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { LoyaltyCoinCard } from '#/features/shared/coins/LoyaltyCoinCard';
import { refreshUserAndCoins } from '#/features/shared/coins/refreshUserAndCoins';
import { FindCoinWidget } from '#/features/shared/findCoin/FindCoinWidget';
import { BankOfferList } from '#/features/shared/offers/BankOfferList';
import { CouponList } from '#/features/shared/offers/CouponList';
import { getActiveBankOffers, getCoupons } from '#/features/shared/offers/requests';
import { useLoad } from '#/foundation/api/useLoad';
import { SCREEN_PRETRIP_HOME_TABS } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { rootStore } from '#/stores/rootStore';
import { Header } from '#/ui/common/headers/Header';
import { LoginRequiredPlaceholder } from '#/ui/common/login/LoginRequiredPlaceholder';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { Screen } from '#/ui/screen/Screen';
import { Spinner } from '#/ui/screen/Spinner';

/** A showcase of the user's coins and of what is on offer. Nothing is applied here. */
export const OfferCouponScreen = observer(function OfferCouponScreen({ navigation }: ScreenProps) {
  const { userId } = rootStore.userStore.userDisplayDetails;
  const offers = useLoad(() => getActiveBankOffers(), []);
  // The user id is a dependency, so the coupons load again after a login or a change of user. The
  // bank offers don't depend on the user and load without it.
  const coupons = useLoad(() => getCoupons({ userId }), [userId]);
  // Holds just the loads that failed, so a retry repeats those and leaves a list that has arrived
  // untouched. One failure message covers both.
  const failed = [offers, coupons].filter(({ hasFailed }) => hasFailed);

  // Refreshes at each focus, which keeps the coin card current after coins were used on another
  // screen.
  useFocusEffect(useCallback(() => void refreshUserAndCoins(), []));

  // The lists' rows expect a text and a press handler per code. Both ignore the code here, since
  // nothing can be applied without a trip.
  const rows = { buttonText: () => 'Explore', onPress: () => navigation.navigate(SCREEN_PRETRIP_HOME_TABS) };

  return (
    <Screen header={<Header title="Offers & coupons" />}>
      <ScrollView contentContainerStyle={styles.content}>
        <LoyaltyCoinCard />
        <BankOfferList offers={offers.data ?? []} {...rows} />
        <CouponList offers={coupons.data ?? []} {...rows} />
        {(offers.isLoading || coupons.isLoading) && <Spinner />}
        {failed.length > 0 && <LoadFailed onRetry={() => failed.forEach(({ reload }) => void reload())} />}
        {!userId && (
          <LoginRequiredPlaceholder message="Login to view exclusive offers" illustration={false} />
        )}
        <FindCoinWidget />
      </ScrollView>
    </Screen>
  );
});

const styles = StyleSheet.create({ content: { gap: 24, padding: 16 } });

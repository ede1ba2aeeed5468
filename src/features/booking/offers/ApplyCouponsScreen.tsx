/*
 * Lets the user put a bank offer, a coupon, a typed code or coins on an itinerary. The functions
 * that apply them come with the route, so the caller owns the request and this screen handles
 * progress, failure and leaving. Listed offers run through one shared submit, which goes back on
 * success; a typed code is passed straight to its entry field; coins are chosen in a sheet over
 * the screen. The balance comes from the loyalty store, and being an observer the screen redraws
 * when that changes.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { refreshCoins } from '#/features/shared/coins/refreshCoins';
import { refreshUserAndCoins } from '#/features/shared/coins/refreshUserAndCoins';
import { BankOfferList } from '#/features/shared/offers/BankOfferList';
import { CoinCreditPicker } from '#/features/shared/offers/CoinCreditPicker';
import { coinBalanceFor } from '#/features/shared/offers/coins';
import { CouponCodeEntry } from '#/features/shared/offers/CouponCodeEntry';
import { CouponList } from '#/features/shared/offers/CouponList';
import { getBankOffersForPrice, getCoupons } from '#/features/shared/offers/requests';
import { toastCallSupport } from '#/features/shared/offers/toastCallSupport';
import { UseCoinsCard } from '#/features/shared/offers/UseCoinsCard';
import { useLoad } from '#/foundation/api/useLoad';
import { useSubmit } from '#/foundation/api/useSubmit';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { untilFocused } from '#/foundation/navigation/untilFocused';
import { rootStore } from '#/stores/rootStore';
import { Header } from '#/ui/common/headers/Header';
import {
  InteractableActionSheet,
  ISnapPointsEnum,
  type ActionSheetHandle,
} from '#/ui/common/modals/InteractableActionSheet';
import { Screen } from '#/ui/screen/Screen';

/** The choices of the offers panel as a screen. The route's parameters hold the functions that apply them. */
export const ApplyCouponsScreen = observer(function ApplyCouponsScreen({
  navigation,
  route,
}: ScreenProps<'ApplyCoupons'>) {
  const { applyCoupon, applyCredit, itineraryId, coinUsed, domestic, cost } = route.params;
  // The default of an empty list covers both the wait and a failed load, so the screen stays
  // usable with coins or a typed code.
  const { data: offers = [] } = useLoad(() => getBankOffersForPrice({ isDomestic: domestic, cost }), []);
  const { data: coupons = [] } = useLoad(() => getCoupons({ itineraryId }), []);
  // Depends on whether the trip is domestic, as the two kinds of trip draw on different balances.
  // At 0 the coin card is left out.
  const balance = coinBalanceFor(rootStore.loyaltyCoinsStore.loyaltyCoins, domestic);
  const coinSheet = useRef<ActionSheetHandle>(null);
  const [selectedCode, setSelectedCode] = useState('');

  // Runs at each focus, not just on mount, so coins spent elsewhere are reflected on return. The
  // empty dependency list keeps the callback stable; a new one per render would start the refresh
  // again each time.
  useFocusEffect(useCallback(() => void refreshUserAndCoins(), []));

  // Lets a rejection through. The list catches it in applyListed, while CouponCodeEntry receives
  // this function directly and has to deal with it itself.
  const applyCode = (coupon: string) => applyCoupon({ coupon, itineraryId });

  // A failure ends in the support toast and returns early, so the list stays open for another
  // choice.
  const [applyListed, isApplying] = useSubmit(async (code: string) => {
    setSelectedCode(code);
    try {
      await applyCode(code);
    } catch {
      return toastCallSupport();
    }
    // Going back waits for the screen's focus rather than following the answer at once.
    await untilFocused(navigation);
    navigation.goBack();
  });

  async function applyCoins(coins: number) {
    // The coins are refreshed whether or not the request succeeds, since an unanswered one may
    // still have used them. A rejection passes on through finally, so the sheet stays open and no
    // code is stored.
    await applyCredit({ coupon: coins, itineraryId }).finally(refreshCoins);
    coinSheet.current?.snapTo({ index: ISnapPointsEnum.minimized });
    rootStore.couponAppliedStore.setCode(`${coins} coins`);
  }

  // Shared by both lists. While one code is being applied every row is disabled, but only the
  // pressed one reads "Applying"; this is why selectedCode is kept beside isApplying.
  const rows = {
    buttonText: (code: string) => (isApplying && code === selectedCode ? 'Applying' : 'Apply'),
    disabled: isApplying,
    onPress: (code: string) => void applyListed(code),
  };

  return (
    <>
      <Screen avoidKeyboard header={<Header title="Offers & coupons" />}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          {balance > 0 && (
            <UseCoinsCard
              balance={balance}
              canUse={coinUsed}
              isDomestic={domestic}
              onPress={() => coinSheet.current?.snapTo({ index: ISnapPointsEnum.open })}
            />
          )}
          <BankOfferList offers={offers} {...rows} />
          <CouponList offers={coupons} {...rows} />
          <CouponCodeEntry onApplyCoupon={applyCode} />
        </ScrollView>
      </Screen>
      <InteractableActionSheet aria-label="QLM Coins" interactableRef={coinSheet}>
        <CoinCreditPicker canUse={coinUsed} isDomestic={domestic} onApplyCredit={applyCoins} />
      </InteractableActionSheet>
    </>
  );
});

const styles = StyleSheet.create({ content: { gap: 24, padding: 16 } });

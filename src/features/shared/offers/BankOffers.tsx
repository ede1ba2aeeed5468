import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { refreshCoins } from '#/features/shared/coins/refreshCoins';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { useLoad } from '#/foundation/api/useLoad';
import { rootStore } from '#/stores/rootStore';
import { Animation } from '#/ui/animations/Animation';
import { BottomSheet } from '#/ui/kit/BottomSheet';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_POPERS_ANIMATION } from '#/ui/tokens/animations';

import { BankOfferList } from './BankOfferList';
import { CoinCreditPicker } from './CoinCreditPicker';
import { coinBalanceFor } from './coins';
import { CouponCodeEntry } from './CouponCodeEntry';
import { CouponList } from './CouponList';
import { OfferOverview } from './OfferOverview';
import { OffersSheet } from './OffersSheet';
import type { OfferToApply, OfferToRemove } from './requests';
import { getActiveBankOffers, getCoupons, getItineraryBankOffers } from './requests';
import { UseCoinsCard } from './UseCoinsCard';

interface BankOffersProps {
  totalCost: number | string | undefined;
  displayCurrency?: string;
  /**
   * Rejects when the offer was refused. Resolves to false when it has led to another screen instead of
   * applying the offer.
   */
  applyCoupon: (offer: OfferToApply) => Promise<unknown>;
  removeCoupon: (offer: OfferToRemove) => unknown;
  applying?: boolean;
  /** Ignores presses on the line, such as while the price is being changed or paid. */
  disabled?: boolean;
  couponAppliedAmount?: number;
  appliedLoyaltyCoins?: number;
  itineraryId?: string;
  /** Shows a slim strip for the top of a footer instead of a card. */
  footerVersion?: boolean;
  isDomestic?: boolean;
  /** The name of the analytics event for opening and closing the sheet, and for applying an offer. */
  viewOfferEventName?: string;
}

/** The line above a price that shows its discount or the best one on offer, and the sheet in which one is chosen. */
export const BankOffers = observer(function BankOffers({
  totalCost,
  displayCurrency,
  applyCoupon,
  removeCoupon,
  applying = false,
  disabled = false,
  couponAppliedAmount = 0,
  appliedLoyaltyCoins = 0,
  itineraryId = '',
  footerVersion = true,
  isDomestic,
  viewOfferEventName,
}: BankOffersProps) {
  const { loyaltyCoinsStore, userStore, deviceLocaleStore } = rootStore;
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  const [isCelebrating, setIsCelebrating] = useState(false);
  const [selectedCode, setSelectedCode] = useState('');

  const total = Number(totalCost) || 0;
  const { data: offers = [], isLoading: areOffersLoading } = useLoad(
    () =>
      itineraryId ? getItineraryBankOffers(itineraryId) : getActiveBankOffers({ isDomestic, cost: total }),
    [],
  );
  const { userId } = userStore.userDisplayDetails;
  const { data: coupons = [] } = useLoad(() => getCoupons({ itineraryId, userId }), []);

  const balance = coinBalanceFor(loyaltyCoinsStore.loyaltyCoins, isDomestic);
  const usableCoins = deviceLocaleStore.deviceLocale === 'in' ? Math.floor(Math.min(total, balance)) : 0;

  const record = (attributes?: object) => viewOfferEventName && recordEvent(viewOfferEventName, attributes);

  function pressOverview() {
    if (disabled) return;
    if (!couponAppliedAmount && !appliedLoyaltyCoins) {
      setIsSheetOpen(true);
      record();
    } else if (!applying) {
      void remove({ itineraryId, isLoyaltyCoin: Boolean(appliedLoyaltyCoins) });
    }
  }

  async function remove(offer: OfferToRemove) {
    await removeCoupon(offer);
    if (offer.isLoyaltyCoin) refreshCoins();
  }

  function closeSheet() {
    setIsSheetOpen(false);
    record({ applyClicked: false });
  }

  async function apply(coupon: string | number, { isLoyaltyCoin = false, showToastMessage = true } = {}) {
    setSelectedCode(String(coupon));
    const outcome = await applyCoupon({ coupon, itineraryId, isLoyaltyCoin, showToastMessage });
    setIsSheetOpen(false);
    if (outcome === false) return;
    setIsCelebrating(true);
    record({ applyClicked: true });
  }

  function applyListed(code: string) {
    setIsSheetOpen(false);
    // `applyCoupon` has told the user of a failure.
    apply(code).catch(() => undefined);
  }

  const applyCoins = (coins: number) =>
    apply(coins, { isLoyaltyCoin: true }).finally(() => {
      setIsSheetOpen(false);
      setIsPickerOpen(false);
      refreshCoins();
    });

  const rows = {
    buttonText: (code: string) => (applying && code === selectedCode ? 'Applying' : 'Apply'),
    disabled: applying,
    onPress: applyListed,
  };

  return (
    <Box>
      <OfferOverview
        offers={offers}
        isLoading={areOffersLoading || loyaltyCoinsStore.isLoading}
        hasCoupons={coupons.length > 0}
        total={total}
        displayCurrency={displayCurrency}
        couponAppliedAmount={couponAppliedAmount}
        appliedLoyaltyCoins={appliedLoyaltyCoins}
        coinToUse={usableCoins}
        applying={applying}
        footerVersion={footerVersion}
        onPress={pressOverview}
      />
      {isCelebrating && (
        <Box position="absolute" left={0} right={0} bottom={0} height={240} pointerEvents="none">
          <Animation
            source={CONSTANT_POPERS_ANIMATION}
            autoPlay
            loop={false}
            onAnimationFinish={() => setIsCelebrating(false)}
          />
        </Box>
      )}
      <OffersSheet visible={isSheetOpen} onClose={closeSheet}>
        {usableCoins > 0 && (
          <UseCoinsCard
            balance={balance}
            canUse={usableCoins}
            isDomestic={isDomestic}
            onPress={() => setIsPickerOpen(true)}
          />
        )}
        <BankOfferList offers={offers} {...rows} />
        <CouponList offers={coupons} {...rows} />
        <CouponCodeEntry onApplyCoupon={(code) => apply(code, { showToastMessage: false })} />
        {isPickerOpen && usableCoins > 0 && (
          <BottomSheet visible height={400} onClose={() => setIsPickerOpen(false)}>
            <CoinCreditPicker canUse={usableCoins} isDomestic={isDomestic} onApplyCredit={applyCoins} />
          </BottomSheet>
        )}
      </OffersSheet>
    </Box>
  );
});

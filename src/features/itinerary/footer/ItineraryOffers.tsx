/*
 * Connects the shared bank offers to the itinerary. The discounts and the total come from the
 * header, the currency and the applying state from the context, whose actions apply and remove an
 * offer. Applying depends on being logged in, while removing goes straight to the context.
 */
import { useItineraryContext } from '#/features/shared/itinerary/state/itineraryFlow';
import { BankOffers } from '#/features/shared/offers/BankOffers';
import { getDiscountAmounts } from '#/features/shared/offers/getDiscountAmounts';
import type { OfferToApply } from '#/features/shared/offers/requests';
import { EVENT_VIEW_OFFERS_CLICKED } from '#/foundation/constants/analyticsEvents';
import type { ItineraryHeader } from '#/stores/records/Itinerary';
import { useIsLoggedIn } from '#/ui/common/login/useIsLoggedIn';

interface ItineraryOffersProps {
  header: ItineraryHeader;
  /** Opens the wizard, which has a guest sign in at its end. */
  onPressPax: () => void;
}

export function ItineraryOffers({ header, onPressPax }: ItineraryOffersProps) {
  const [{ couponApplying, displayCurrency }, { applyOffer, removeOffer }] = useItineraryContext();
  const isLoggedIn = useIsLoggedIn();

  // For a guest nothing is sent: the wizard opens and the result is false. The offer is not kept
  // here, so the guest has to apply it again after signing in.
  async function applyCoupon(offer: OfferToApply) {
    if (isLoggedIn) return applyOffer(offer);
    onPressPax();
    return false;
  }

  return (
    <BankOffers
      {...getDiscountAmounts(header.discounts)}
      itineraryId={header.itineraryId}
      totalCost={header.totalCost}
      isDomestic={header.domestic}
      displayCurrency={displayCurrency}
      applying={couponApplying}
      applyCoupon={applyCoupon}
      removeCoupon={removeOffer}
      viewOfferEventName={EVENT_VIEW_OFFERS_CLICKED.name}
    />
  );
}

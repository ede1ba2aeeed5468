/*
 * Picks the foot of a hotel's page from the shared stay state, in a fixed order: the notice for an
 * unconfirmed itinerary, a single button when the price is stale or missing, and otherwise the
 * footer with price, offers and the button that proceeds. The total and the room identifiers both
 * come from the caller, so the price shown and the rooms sent with a coupon have to stem from the
 * same choice.
 */
import { HotelOffers } from '#/features/shared/hotels/booking/HotelOffers';
import { StayHotelFooter } from '#/features/shared/hotels/booking/StayHotelFooter';
import { UnconfirmedNotice } from '#/features/shared/hotels/booking/UnconfirmedNotice';
import { getNightText } from '#/features/shared/hotels/stayTexts';
import { getPaxConfigText } from '#/features/shared/itinerary/getPaxConfigText';
import type { StayHotel } from '#/features/stays/requests';
import { useOTAHotelContext } from '#/features/stays/state/stayFlow';
import { useOTAGcm } from '#/features/stays/useOTAGcm';
import { SCREEN_OTA_HOTEL } from '#/foundation/constants/routeNames';
import type { Navigation } from '#/foundation/navigation/ScreenProps';
import { Button } from '#/ui/primitives/Button';

interface StayActionBarProps {
  navigation: Navigation;
  hotel: StayHotel;
  totalCost: number;
  domestic?: boolean;
  roomIdentifiers: readonly string[];
  onProceed: () => void;
}

/**
 * The foot of a hotel's page: its price and the button that leads on, or the reason why there is no price.
 */
export function StayActionBar({
  navigation,
  hotel,
  totalCost,
  domestic,
  roomIdentifiers,
  onProceed,
}: StayActionBarProps) {
  const [state, { applyOffer, removeOffer, confirmItinerary }] = useOTAHotelContext();
  const { costingConfig, displayCurrency, isLoading, couponApplying } = state;
  const header = state.itineraryDetail?.itinerary;
  const triggerOTAGcm = useOTAGcm(navigation, SCREEN_OTA_HOTEL);

  // During a load the notice gives way to the branches below, whose buttons can show the loading
  // state.
  if (state.isUnconfirmed && !isLoading) return <UnconfirmedNotice onRetry={confirmItinerary} />;
  // With an itinerary only its staleCost decides; without one, a missing search identifier means
  // that there is nothing to price. The button can therefore be pressed for a stale price but not
  // for a sold-out hotel.
  if (header ? header.staleCost : !state.searchIdentifier) {
    return (
      <Button
        text={header ? 'View latest price' : 'Sold out'}
        disabled={!header}
        loading={isLoading}
        alignSelf="stretch"
        height={48}
        margin={16}
        onPress={triggerOTAGcm}
      />
    );
  }

  // Without discounts the note's test compares NaN with 0, which is false, so it reads 'before
  // taxes'. A total of 0, as for an empty choice without an itinerary, disables the button.
  const travellers = getPaxConfigText(costingConfig.hotelGuestRoomConfigurations, { compact: true }).trim();
  return (
    <StayHotelFooter
      totalCost={totalCost}
      strikedCost={(header ?? hotel).strikedCost}
      displayCurrency={displayCurrency}
      paxText={`${travellers} - ${getNightText(hotel.numberOfNights)}`}
      priceNote={Number(header?.discounts?.total) > 0 ? 'before taxes and savings' : 'before taxes'}
      offers={
        <HotelOffers
          state={state}
          totalCost={totalCost}
          isDomestic={domestic}
          applyCoupon={(offer) => applyOffer(offer, roomIdentifiers)}
          removeCoupon={removeOffer}
        />
      }
      ctaProps={{ loading: isLoading, disabled: totalCost <= 0 || couponApplying, onPress: onProceed }}
    />
  );
}

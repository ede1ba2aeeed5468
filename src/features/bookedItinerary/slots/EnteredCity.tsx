/*
 * Works out whether a slot brings the travellers to a city and, if so, shows that city's card. The
 * slot's type decides which city it is, and its arrival or transfer details give the text on the
 * way there. The button of the card records a click and then opens the places of that city.
 */
import { observer } from 'mobx-react-lite';

import { recordEvent } from '#/foundation/analytics/recordEvent';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';
import { SCREEN_PLACES } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import type { PlannedSlot } from '#/stores/bookedTrip/tripPlan';
import { rootStore } from '#/stores/rootStore';

import { CityCard } from './CityCard';

interface EnteredCityProps extends Pick<ScreenProps, 'navigation'> {
  slot: PlannedSlot;
  spaceBelow?: number;
}

/** The city that a slot brings the travellers to, if any. */
export const EnteredCity = observer(function EnteredCity({
  slot,
  spaceBelow = 0,
  navigation,
}: EnteredCityProps) {
  const city = cityEnteredIn(slot);
  // A city without a name counts as no city, so the card is never shown untitled.
  if (!city?.cityName) return null;
  const openPlaces = () => {
    const { event, click } = analyticsEvents.BookedItinerary;
    recordEvent(event, { click: click.exploreGuide });
    navigation.navigate(SCREEN_PLACES, { city: city.cityId });
  };
  return (
    <CityCard
      cityImage={{ uri: city.image }}
      cityName={city.cityName}
      activityText={wayIntoCity(slot)}
      action={openPlaces}
      containerStyle={{ marginTop: 24, marginBottom: spaceBelow }}
    />
  );
});

function cityEnteredIn({ type, intercityTransferSlotDetailVO }: PlannedSlot) {
  const { cities, getCityById } = rootStore.itineraries;
  switch (type) {
    case 'INTERNATIONAL_ARRIVE':
      // An arrival names no city that is read here; the trip's first city is taken instead.
      return cities[0]?.cityObject;
    case 'INTERCITY_TRANSFER':
    case 'ACTIVITY_WITH_TRANSFER':
      // The slot may lack transfer details, in which case the lookup runs with undefined.
      return getCityById(intercityTransferSlotDetailVO?.toCity);
    default:
      return undefined;
  }
}

/**
 * Arrival details win over transfer details. Otherwise the transfer type is compared without
 * regard to case: "Transit" picks the transit text, while any other type, or none, picks the
 * direct one. If that detail is missing the result is empty, and CityCard then drops its strip.
 */
function wayIntoCity({ arrivalSlotDetail, intercityTransferSlotDetailVO }: PlannedSlot): string {
  if (arrivalSlotDetail) return arrivalSlotDetail.transferIndicatorText;
  const { transferType, directTransferDetail, transitTransferDetail } = intercityTransferSlotDetailVO ?? {};
  const isTransit = transferType?.toUpperCase() === 'TRANSIT';
  return (isTransit ? transitTransferDetail : directTransferDetail)?.transferIndicatorText ?? '';
}

/*
 * Loads the hotels that could replace one of the itinerary's, starts a new search when filters are
 * applied and opens a pressed hotel as an alternative. `useSearch` runs the request and hands out
 * the result, while the handlers given to it decide what stays after a reply or an error. The
 * filter options are kept apart from the result, so a reply without them leaves the last known
 * ones in use.
 */
import { useMemo, useState } from 'react';

import { fetchHotelAlternatives } from '#/features/alternatives/requests';
import { useInFront } from '#/features/alternatives/useInFront';
import { useSearch } from '#/features/alternatives/useSearch';
import { defaultHotelSelection, toHotelFilters } from '#/features/shared/hotels/list/hotelFilters';
import { HotelFiltersWrapper } from '#/features/shared/hotels/list/HotelFiltersWrapper';
import { Listing } from '#/features/shared/hotels/list/Listing';
import { mapHotelCards } from '#/features/shared/hotels/list/mapHotelCards';
import { toHotelListingParams } from '#/features/shared/itinerary/lineItems/toHotelListingParams';
import { useItineraryContext } from '#/features/shared/itinerary/state/itineraryFlow';
import { RefusalError } from '#/foundation/api/expectSuccess';
import { SCREEN_HOTEL_DETAIL } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { countFound } from '#/foundation/utils/countFound';
import type { Hotel } from '#/stores/records/Hotel';
import type { AlternateHotelFilters } from '#/stores/records/HotelSearch';
import { Header } from '#/ui/common/headers/Header';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { Screen } from '#/ui/screen/Screen';

/** The hotels that can replace one of the itinerary. The back end sorts and filters them. */
export function ItineraryHotelListingScreen({ navigation, route: { params } }: ScreenProps<'HotelListing'>) {
  const [{ costingConfig, itineraryDetail }] = useItineraryContext();
  const replaced = useInFront(itineraryDetail?.hotelCostings?.costingById?.[params.configKey]);
  // The itinerary's present hotel goes before the route's parameters, which date from the
  // navigation and serve only while no hotel is found under that key.
  const stay = replaced ? toHotelListingParams(replaced, params.itineraryId) : params;
  const [filterOptions, setFilterOptions] = useState<AlternateHotelFilters>();
  const { load, query, search } = useSearch(
    defaultHotelSelection,
    (selection) =>
      fetchHotelAlternatives(stay, costingConfig.hotelGuestRoomConfigurations, toHotelFilters(selection)),
    replaced,
    {
      onSuccess: (found) => setFilterOptions((known) => found.filterOptions ?? known),
      onError(error) {
        // A refused search empties the list, which lets `hasFailed` become true. After another
        // kind of error the former hotels stay.
        if (error instanceof RefusalError) load.update((found) => ({ ...found, hotels: [] }));
      },
    },
  );

  const { hotels, displayCurrency } = load.data ?? {};
  const [others, top] = useMemo(
    () => mapHotelCards(hotels, { displayCurrency, showPriceDiff: true }),
    [hotels, displayCurrency],
  );
  // A failure takes over the screen only when there is nothing to list. This covers a failed first
  // load too, where `hotels` is still undefined.
  const hasFailed = load.hasFailed && !hotels?.length;

  function open(hotel: Hotel) {
    // Compares by identity to get the costed record that belongs to the pressed card. A copied
    // object would match nothing, and the press would have no effect.
    const hotelData = hotels?.find((listed) => listed === hotel);
    if (!hotelData || !displayCurrency) return;
    // `push` puts a new detail screen on the stack even when this listing was itself opened from
    // one.
    navigation.push(SCREEN_HOTEL_DETAIL, {
      hotelData,
      itineraryId: params.itineraryId,
      displayCurrency,
      showSelect: true,
      previousPlanningToolId: stay.planningToolId,
    });
  }

  return (
    <Screen
      backgroundColor="screenBgColor"
      header={<Header title={load.isLoading || hasFailed ? '' : countFound(hotels?.length ?? 0, 'hotel')} />}
      footer={
        <HotelFiltersWrapper selection={query} alternateHotelFilters={filterOptions} applyFilters={search} />
      }
    >
      {hasFailed ? (
        <LoadFailed onRetry={load.reload} />
      ) : (
        <Listing
          isLoading={load.isLoading}
          topHotelList={top}
          allHotelData={others}
          perNight={false}
          onPress={open}
        />
      )}
    </Screen>
  );
}

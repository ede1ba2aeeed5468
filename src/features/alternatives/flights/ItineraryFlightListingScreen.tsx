/*
 * Lists the flights that could replace the one given in the route and opens the chosen one as a
 * candidate. Filters live in useSearch, and applying them calls fetchFlightAlternatives again. The
 * sort option is separate state and just reorders the answer at hand. The chosen flight is pushed
 * together with the ids of the flight it replaces, which the detail screen needs for its update.
 */
import { useState } from 'react';

import { fetchFlightAlternatives } from '#/features/alternatives/requests';
import { SortAndFilterBar } from '#/features/alternatives/SortAndFilterBar';
import { useInFront } from '#/features/alternatives/useInFront';
import { useSearch } from '#/features/alternatives/useSearch';
import { useItineraryContext } from '#/features/shared/itinerary/state/itineraryFlow';
import { SCREEN_FLIGHT_DETAIL } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { countFound } from '#/foundation/utils/countFound';
import type { CostedFlight } from '#/stores/records/Flight';
import { Header } from '#/ui/common/headers/Header';
import { LoadingCards } from '#/ui/common/loaders/LoadingCards';
import { Loaded } from '#/ui/screen/Loaded';
import { Screen } from '#/ui/screen/Screen';

import { noFlightFilters, toFlightFilterSections } from './flightFilters';
import { FlightListing } from './FlightListing';
import { flightSortOptions, sortAlternateFlights } from './sortAlternateFlights';

/** The flights that can replace one of the itinerary. The back end filters them, and the device sorts them. */
export function ItineraryFlightListingScreen({ navigation, route }: ScreenProps<'ItineraryFlightListing'>) {
  const { flightData } = route.params;
  const [{ itineraryDetail }] = useItineraryContext();
  const held = useInFront(itineraryDetail?.flightCostings?.costingById?.[flightData.configKey]);
  // The itinerary's own entry under this configKey wins over the route's copy, whose costingId may
  // be out of date. The copy serves when the itinerary has no such entry.
  const replaced = held ?? flightData;
  const itineraryId = itineraryDetail?.itinerary.itineraryId ?? '';
  const [sortOption, setSortOption] = useState('');
  const {
    load,
    query: filters,
    search,
  } = useSearch(noFlightFilters, (chosen) => fetchFlightAlternatives(itineraryId, replaced, chosen), held);

  // configKey and costingId describe the flight to be replaced, but cacheRefKey comes from the
  // chosen alternative. The detail screen spreads this object into its update, so mixing up the
  // two sources would change what is sent.
  const open = (flight: CostedFlight) =>
    navigation.push(SCREEN_FLIGHT_DETAIL, {
      flightData: flight,
      alternateFlow: true,
      previousFlightData: {
        itineraryId,
        configKey: replaced.configKey,
        costingId: replaced.costingId,
        cacheRefKey: flight.alternates?.referenceKeys,
      },
    });

  // While isLoading is true the cards take the place of the list, even if load still has data. The
  // title does not depend on isLoading: it shows a count whenever there is data.
  return (
    <Screen
      backgroundColor="screenBgColor"
      header={<Header title={load.data ? countFound(load.data.flights.length, 'flight') : ''} />}
      footer={
        <SortAndFilterBar
          sort={{ options: flightSortOptions, value: sortOption, onChange: setSortOption, sheetHeight: 500 }}
          recommended={{
            active: filters.applyOJFilter,
            // Turns the one flag over and keeps the other filters, so the new search stays as
            // narrow as the last one.
            onPress: () => search({ ...filters, applyOJFilter: !filters.applyOJFilter }),
          }}
          filters={{
            active: true,
            sections: toFlightFilterSections(replaced, filters),
            // The changes are laid over the filters in use. A filter that is not among them keeps
            // its value.
            onApply: (changes) => search({ ...filters, ...changes }),
          }}
        />
      }
    >
      {load.isLoading ? (
        <LoadingCards height={300} />
      ) : (
        <Loaded load={load} isEmpty={({ flights }) => flights.length === 0}>
          {({ flights, displayCurrency }) => (
            // The key starts a newly sorted list at its top.
            <FlightListing
              key={sortOption}
              data={sortAlternateFlights(flights, sortOption)}
              displayCurrency={displayCurrency}
              onPress={open}
            />
          )}
        </Loaded>
      )}
    </Screen>
  );
}

/*
 * Shows each journey of a flight and either offers other flights or takes this one. The listing
 * opens it with alternateFlow and previousFlightData, which names the flight to be replaced.
 * Taking the flight records the event, confirms the itinerary, sends the update and returns, in
 * that order. A flight that moves the start of the stay has to be confirmed in LandingDateSheet
 * before any of this happens.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';

import { useBackToItinerary } from '#/features/alternatives/useBackToItinerary';
import { FindCoinWidget } from '#/features/shared/findCoin/FindCoinWidget';
import { useItineraryContext } from '#/features/shared/itinerary/state/itineraryFlow';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { useSubmit } from '#/foundation/api/useSubmit';
import { EVENT_FLIGHT_CHANGED } from '#/foundation/constants/analyticsEvents';
import { SCREEN_ITINERARY_FLIGHT_LISTING } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { TwoButtonBar } from '#/ui/common/bars/TwoButtonBar';
import { Each } from '#/ui/common/errors/Each';
import { Header } from '#/ui/common/headers/Header';
import { Screen } from '#/ui/screen/Screen';

import { FlightSummaryCard } from './FlightSummaryCard';
import { LandingDateSheet } from './LandingDateSheet';

/** A flight of the itinerary, or one that could take its place. */
export function FlightDetailScreen({ navigation, route }: ScreenProps<'FlightDetail'>) {
  const { flightData, alternateFlow, previousFlightData } = route.params;
  const [, { updateFlight, confirmItinerary }] = useItineraryContext();
  const [isAsking, setIsAsking] = useState(false);
  const backToItinerary = useBackToItinerary();
  // allTrips gives the order of the journeys and trips their data. A key without data is dropped,
  // so the cards below get real trips only.
  const trips = flightData.allTrips.flatMap((key) => flightData.trips[key] ?? []);

  const [take, isTaking] = useSubmit(async () => {
    // A flight that is already part of the itinerary comes without previousFlightData, and there
    // is nothing to replace.
    if (!previousFlightData) return;
    const { identifier, costingId, validatingAirline, flightSearchQueries, sourceProvider, flightClass } =
      flightData;
    // Recorded before the update is sent, so the event also stands for a try that fails later.
    recordEvent(EVENT_FLIGHT_CHANGED.name, {
      originalFlight: previousFlightData.costingId,
      changedFlight: costingId,
    });
    const latest = await confirmItinerary().catch(() => undefined);
    // The configKey still finds the flight after a change that went through, while its costingId
    // may differ by then. If the confirmation failed, this is undefined and the id from the route
    // is used.
    const replaced = latest?.flightCostings?.costingById?.[previousFlightData.configKey];
    // The order of the spread matters. previousFlightData brings the ids of the flight to be
    // replaced, and the costingId after it overrides the one it contains.
    await updateFlight({
      selectedFlightIdentifier: identifier,
      tripIdentifiers: [identifier],
      validatingAirline,
      flightSearchQueries,
      sourceProvider,
      flightClass,
      ...previousFlightData,
      // Another one since a try whose answer was lost.
      costingId: replaced?.costingId ?? previousFlightData.costingId,
    });
    await backToItinerary();
  });

  // The first journey alone decides whether the sheet is shown. Its confirm button calls the same
  // take, so both ways send the same update.
  const add = () => (trips[0]?.changesStayStartDate ? setIsAsking(true) : void take());
  const listOthers = () => navigation.navigate(SCREEN_ITINERARY_FLIGHT_LISTING, { flightData });

  return (
    <Screen
      backgroundColor="screenBgColor"
      header={<Header title="Flight Summary" />}
      footer={
        <TwoButtonBar
          secondary={{ text: 'Back to itinerary', onPress: () => void backToItinerary() }}
          primary={
            alternateFlow
              ? { text: 'Add to trip', loading: isTaking, loadingText: 'Updating...', onPress: add }
              : { text: 'Change flights', onPress: listOthers }
          }
        />
      }
    >
      <ScrollView contentContainerStyle={{ gap: 20, padding: 16, paddingBottom: 50 }}>
        <Each of={trips}>{(trip) => <FlightSummaryCard flight={flightData} trip={trip} />}</Each>
        <FindCoinWidget />
      </ScrollView>
      <LandingDateSheet
        visible={isAsking}
        isUpdating={isTaking}
        onClose={() => setIsAsking(false)}
        onConfirm={() => void take()}
      />
    </Screen>
  );
}

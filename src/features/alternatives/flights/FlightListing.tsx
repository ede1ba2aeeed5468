/*
 * Draws the alternative flights as cards, each with its price change against the present flight.
 * FlightListing passes the currency and the press handler through to every card, and a boundary
 * around each card is meant to keep trouble with one entry from the others. The order of the data
 * is kept, so sorting is up to the caller.
 */
import { FlatList } from 'react-native';

import type { ComboFlightCosting } from '#/features/alternatives/Alternatives';
import { toPriceChange } from '#/features/alternatives/toPriceChange';
import { FindCoinWidget } from '#/features/shared/findCoin/FindCoinWidget';
import { toFlightCardTrip } from '#/features/shared/itinerary/lineItems/toFlightCardTrip';
import type { CostedFlight } from '#/stores/records/Flight';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { FlightCard } from '#/ui/kit/FlightCard';

interface CardProps {
  displayCurrency: string;
  onPress: (flight: CostedFlight) => void;
}

export function FlightListing({ data, ...card }: CardProps & { data: readonly ComboFlightCosting[] }) {
  return (
    <FlatList
      data={data}
      initialNumToRender={5}
      contentContainerStyle={{ gap: 12, padding: 16 }}
      ListFooterComponent={data.length > 0 ? <FindCoinWidget /> : null}
      renderItem={({ item }) => (
        <WidgetBoundary data={item}>
          <AlternativeFlight entry={item} {...card} />
        </WidgetBoundary>
      )}
    />
  );
}

function AlternativeFlight({ entry, displayCurrency, onPress }: CardProps & { entry: ComboFlightCosting }) {
  // The first costing stands for the whole entry: it supplies the trips and is what onPress
  // receives. An entry without trips draws no card.
  const flight = entry.flightCostingsList?.[0];
  if (!flight?.allTrips?.length) return null;

  const { allTrips, trips } = flight;
  // An undefined change turns the price difference off. Otherwise the card gets the increase and
  // the decrease as separate values.
  const change = toPriceChange(entry.diff, displayCurrency);
  return (
    <FlightCard
      variant="alternate"
      trips={allTrips.flatMap((key) => (trips[key] ? toFlightCardTrip(trips[key], entry.refundable) : []))}
      tripType={allTrips.length > 1 ? 'Round trip' : 'One way trip'}
      priceDiff={change !== undefined}
      priceIncreasedBy={change?.increasedBy}
      priceDecreasedBy={change?.decreasedBy}
      onPress={() => onPress(flight)}
    />
  );
}

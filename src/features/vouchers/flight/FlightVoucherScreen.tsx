/*
 * Puts together the voucher of a booked flight: a header with routes and PNR, then the trips and
 * the travellers. The flight comes from useLatestItem, which gets the item of the route and a
 * lookup in the store. Header and parts are handed over as functions, so their contents are worked
 * out when VoucherFrame calls them.
 */
import { observer } from 'mobx-react-lite';

import { useLatestItem } from '#/features/vouchers/frame/useLatestItem';
import { VoucherFrame } from '#/features/vouchers/frame/VoucherFrame';
import type { VoucherItem } from '#/features/vouchers/frame/VoucherItem';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import type { CostedFlight, FlightTrip } from '#/stores/records/Flight';
import type { FlightVoucher } from '#/stores/records/Voucher';
import { rootStore } from '#/stores/rootStore';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_flightVoucherBanner } from '#/ui/tokens/images';

import { FlightTrips } from './FlightTrips';
import { routeOf } from './routeOf';
import { Travellers } from './Travellers';

export type FlightItem = VoucherItem<CostedFlight, FlightVoucher>;

export const FlightVoucherScreen = observer(function FlightVoucherScreen({
  navigation,
  route,
}: ScreenProps<'FlightVoucher'>) {
  // Without route parameters an empty object is passed on, so no field of the flight can be taken
  // for granted.
  const flight = useLatestItem(route.params?.flight ?? {}, (key) => rootStore.itineraries.getFlightById(key));
  const { pnr, voucherUrl, boardingPassUrl } = flight.voucher ?? {};
  return (
    <VoucherFrame
      navigation={navigation}
      header={() => ({
        image: CONSTANT_flightVoucherBanner,
        children: tripsOf(flight).map((trip, index) => (
          <Text key={index} variant="body" numberOfLines={1} color="textInverse">
            {routeOf(trip)}
          </Text>
        )),
        infoText: 'PNR',
        title: pnr,
        barText: pnr ? `PNR - ${pnr}` : '',
        voucherUrl,
        boardingPassLink: boardingPassUrl,
      })}
      parts={[() => <FlightTrips flight={flight} trips={tripsOf(flight)} />, () => <Travellers />]}
    />
  );
});

/** The trips that can be shown: each needs a first and a last leg. */
function tripsOf({ allTrips = [], trips = {} }: FlightItem): FlightTrip[] {
  // The list of keys sets the order. With the keys "a" and "b" but a record for "a" only, one trip
  // is left, and one without legs is dropped as well.
  return allTrips
    .map((key) => trips[key])
    .filter((trip): trip is FlightTrip => Boolean(trip?.routes?.length));
}

/*
 * Shows one block for each costed hotel of the itinerary. `LineItems` looks the hotels up and
 * gives each a heading, and `HotelItem` draws either a sold-out card or a full card with photo,
 * rooms, stay dates and refund line. Both cards share one `change` handler, which goes through
 * `useChange` and so opens the hotel listing from a current record and not from the props on
 * screen. Pressing the full card opens the details of the hotel as it was drawn.
 */
import { useNavigation } from '@react-navigation/native';

import { getPaxConfigText } from '#/features/shared/itinerary/getPaxConfigText';
import { alertStrip, refundLine, type CardLine } from '#/features/shared/itinerary/lineItems/cardLines';
import { toHotelListingParams } from '#/features/shared/itinerary/lineItems/toHotelListingParams';
import { useItineraryContext } from '#/features/shared/itinerary/state/itineraryFlow';
import { SCREEN_HOTEL_DETAIL, SCREEN_HOTEL_LISTING } from '#/foundation/constants/routeNames';
import { countOf } from '#/foundation/utils/countOf';
import { describeDay } from '#/foundation/utils/describeDay';
import { joinKnown } from '#/foundation/utils/joinKnown';
import type { CostedHotel } from '#/stores/records/Hotel';
import { SpeedboatTransfer } from '#/ui/kit/SpeedboatTransfer';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_hotelLargePlaceHolder } from '#/ui/tokens/images';

import { InclusionLineItemHeader } from './InclusionLineItemHeader';
import { LineItems } from './LineItems';
import type { SectionProps } from './SectionProps';
import { SoldOutItem } from './SoldOutItem';
import { useChange } from './useChange';

export function HotelContainer({ record }: SectionProps) {
  return (
    <LineItems kind="Hotel" refs={record.allHotelCostingRefs} costings={record.hotelCostings}>
      {(hotel, heading) => (
        <HotelItem hotel={hotel} heading={heading} itineraryId={record.itinerary.itineraryId} />
      )}
    </LineItems>
  );
}

function HotelItem({
  hotel,
  heading,
  itineraryId,
}: {
  hotel: CostedHotel;
  heading: string;
  itineraryId: string;
}) {
  const navigation = useNavigation();
  const [{ displayCurrency, alertMessages }] = useItineraryContext();
  // The default covers a hotel without a room list, which then counts as 0 rooms and adds no room
  // lines.
  const { roomsInHotel = [] } = hotel;
  const [change] = useChange(({ hotelCostings }) => {
    // `configKey` finds the same hotel in the record that `useChange` passes in, so the listing
    // gets its current values. If the hotel is no longer in that record, the press does nothing.
    const latest = hotelCostings?.costingById?.[hotel.configKey];
    if (latest) navigation.navigate(SCREEN_HOTEL_LISTING, toHotelListingParams(latest, itineraryId));
  });

  const stay = `${countOf(hotel.numberOfNights, 'night')} in ${hotel.cityName}`;
  // Every status but `SUCCESS` ends here, still with a way to pick another hotel. The hooks have
  // to stay above this return, since React needs the same hooks in each render.
  if (hotel.status !== 'SUCCESS') {
    return (
      <SoldOutItem heading={heading} title={stay} icon="Hotel" ctaText="Change Hotel" onChange={change} />
    );
  }

  return (
    <>
      <InclusionLineItemHeader title={heading} ctaText="Change" onPress={change} />
      <SpeedboatTransfer
        variant="hotel"
        backgroundColor="surface"
        image={hotel.imageURL || CONSTANT_hotelLargePlaceHolder}
        imageProps={{ height: 202 }}
        pills={[{ text: stay }, { text: countOf(roomsInHotel.length, 'room') }]}
        title={hotel.name}
        textList={hotel.stars ? [<Stars key="stars" count={hotel.stars} />] : []}
        text={hotel.location}
        inclusion={{ data: [...roomLines(roomsInHotel), stayDatesLine(hotel), refundLine(hotel.refundable)] }}
        info={alertStrip(hotel.name, hotel, alertMessages.HOTEL?.alerts)}
        onPress={() =>
          navigation.navigate(SCREEN_HOTEL_DETAIL, { hotelData: hotel, displayCurrency, itineraryId })
        }
      />
    </>
  );
}

function Stars({ count }: { count: number }) {
  return (
    <Row alignItems="center" gap={3}>
      <Text color="textPrimary">{count}</Text>
      <Icon name="Star" aria-label="star" width={12} fill="yellow002" />
      <Text color="textPrimary">hotel</Text>
    </Row>
  );
}

/**
 * One line per room, in the order of the record.
 */
const roomLines = (rooms: CostedHotel['roomsInHotel'] = []) =>
  rooms.map(({ name, roomConfiguration }, index, { length }): CardLine => {
    // Rooms are numbered from 1, and only when there are several: two rooms give "Room 1" and
    // "Room 2", while a single one gets no number.
    const number = length > 1 ? `Room ${index + 1}` : '';
    // `getPaxConfigText` is given a list, so the one configuration is wrapped. A missing
    // configuration is passed on as it is and not as a list with a hole in it.
    const guests = getPaxConfigText(roomConfiguration && [roomConfiguration]);
    return { icon: 'Bed', text: joinKnown([number, name, guests], ' - ') };
  });

function stayDatesLine(hotel: CostedHotel): CardLine {
  // Both days are built from the display fields of the record, so no date is parsed or shifted
  // here.
  const checkIn = describeDay(hotel.checkInDayOfWeek, hotel.checkInDateDisplay, hotel.checkInMonthDisplay);
  const checkOut = describeDay(
    hotel.checkOutDayOfWeek,
    hotel.checkOutDateDisplay,
    hotel.checkOutMonthDisplay,
  );
  return { icon: 'Calendar', text: joinKnown([checkIn, checkOut], ' - ') };
}

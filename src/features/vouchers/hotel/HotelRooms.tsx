/*
 * Draws a hotel's rooms, each with its guests, meal, extras and inclusions. Every room of the
 * hotel is first paired with its booking from the voucher, by type and order. The pair then goes
 * to one component, whose small helpers turn it into texts. Where no booking is found an empty one
 * stands in, so the room still shows what it was offered with.
 */
import { StyleSheet } from 'react-native';

import { AlertBox } from '#/features/vouchers/frame/AlertBox';
import { TravellerNameRow } from '#/features/vouchers/frame/TravellerNameRow';
import { CONSTANT_voucherText } from '#/foundation/constants/uiTexts';
import { countOf } from '#/foundation/utils/countOf';
import { readRecords } from '#/foundation/utils/readRecords';
import type { GuestRoom, Room } from '#/stores/records/Hotel';
import type { BookedRoom } from '#/stores/records/Voucher';
import { Each } from '#/ui/common/errors/Each';
import { CollapsibleSections } from '#/ui/common/lists/CollapsibleSections';
import { NameValueRows } from '#/ui/common/lists/NameValueRows';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_firstColor, CONSTANT_shade1, CONSTANT_shade3 } from '#/ui/tokens/colors';
import { CONSTANT_checkIcon } from '#/ui/tokens/glyphNames';
import { CONSTANT_hotelSmallPlaceHolder } from '#/ui/tokens/images';

import type { HotelItem } from './HotelVoucherScreen';
import { RoundThumbnail } from './RoundThumbnail';

interface HotelRoomsProps {
  hotel: HotelItem;
  hidesInclusions: boolean;
}

export function HotelRooms({ hotel, hidesInclusions }: HotelRoomsProps) {
  // The same list is drawn and searched, because the index of a room must mean the same place in
  // both.
  const rooms = readRecords(hotel.roomsInHotel);
  return (
    <Each of={rooms}>
      {(room, index) => (
        <HotelRoom
          room={room}
          booked={findBookedRoom(rooms, index, hotel.voucher?.rooms)}
          hidesInclusions={hidesInclusions}
        />
      )}
    </Each>
  );
}

/** Rooms of one type are told apart by their order alone. Several may have been booked as one. */
function findBookedRoom(
  rooms: readonly Room[],
  index: number,
  bookedRooms: readonly BookedRoom[] | undefined,
): Partial<BookedRoom> {
  // Rooms without a type share `undefined` here and so match bookings that have none.
  const type = rooms[index]?.roomTypeId;
  const isOfType = (room: Room | BookedRoom) => room.roomTypeId === type;
  const booked = readRecords(bookedRooms).filter(isOfType);
  // The number of earlier rooms of the type picks the booking. For types A, B, A the third room
  // has one A before it and takes the second booking of A. If A was booked only once, it falls
  // back to the first; with no booking of A it gets an empty one.
  return booked[rooms.slice(0, index).filter(isOfType).length] ?? booked[0] ?? {};
}

interface HotelRoomProps {
  room: Room;
  booked: Partial<BookedRoom>;
  hidesInclusions: boolean;
}

function HotelRoom({ room, booked, hidesInclusions }: HotelRoomProps) {
  // Both are missing in an empty booking; then no names are drawn.
  const { leadPassenger, otherPassengers = [] } = booked;
  const meal = mealOf(room);
  // Breakfast is worked out even if a meal is known, since the notice below depends on it as well.
  const { breakfast, wifi } = extrasOf(room, booked);
  // Either the breakfast flag or a meal will do, unless the meal's text contains "room only" in
  // whatever case. Without a meal and with an unknown breakfast there is no notice.
  const hasPaidBreakfast = breakfast === true || (meal && !/room only/i.test(meal));
  // The `flatMap` joins lists of texts into one. Hidden inclusions count as none, which also gives
  // the room its own line at the bottom.
  const inclusions = hidesInclusions ? [] : readRecords(room.extraInclusions).flatMap(({ text }) => text);

  return (
    <Column
      marginBottom={16}
      // The inclusions end with a line of their own.
      {...(inclusions.length === 0 && underlined)}
    >
      <Row alignItems="center" gap={12} marginBottom={8}>
        <RoundThumbnail
          image={{ uri: room.roomImages?.[0] }}
          defaultImageUri={CONSTANT_hotelSmallPlaceHolder}
        />
        <Column flex={1}>
          <Text variant="semiBold" fontSize={17} lineHeight={24} color={CONSTANT_black1}>
            {room.name}
          </Text>
          {room.roomConfiguration && (
            <Text fontSize={14} lineHeight={20} color={CONSTANT_shade1}>
              {describeGuests(room.roomConfiguration)}
            </Text>
          )}
        </Column>
      </Row>
      {leadPassenger && <TravellerNameRow traveller={leadPassenger} />}
      {otherPassengers.map((guest, index) => (
        <TravellerNameRow key={index} traveller={guest} />
      ))}
      <NameValueRows
        isWrapping
        containerStyle={{ marginTop: 8 }}
        sections={[
          { name: 'Booking Reference ID', value: booked.bookingReferenceId },
          meal
            ? { name: 'Meal Option', value: meal }
            : { name: 'Breakfast', value: inclusionText(breakfast) },
          { name: 'Free Wifi', value: inclusionText(wifi) },
        ]}
      />
      {hasPaidBreakfast && <AlertBox mode="info" alertText={CONSTANT_voucherText.freeBreakfastInfoText} />}
      {inclusions.length > 0 && (
        <CollapsibleSections
          sections={[{ name: 'Special Inclusion', component: <Inclusions texts={inclusions} /> }]}
        />
      )}
    </Column>
  );
}

/**
 * Spread into the column only when no inclusions follow; otherwise two lines would end the room.
 */
const underlined = {
  paddingBottom: 24,
  borderBottomWidth: StyleSheet.hairlineWidth,
  borderColor: CONSTANT_shade3,
} as const;

function Inclusions({ texts }: { texts: readonly string[] }) {
  return texts.map((text, index) => (
    <Row key={index} gap={12} paddingBottom={8}>
      <FontIcon name={CONSTANT_checkIcon} size={14} color={CONSTANT_firstColor} style={{ marginTop: 4 }} />
      <Text flex={1} fontSize={15} lineHeight={22} color={CONSTANT_black1}>
        {text}
      </Text>
    </Row>
  ));
}

/**
 * Gives the text of the selected meal option. The plain meal type counts only if there are no
 * options at all.
 */
function mealOf({ mealOptions, mealType }: Room): string | undefined {
  const meals = readRecords(mealOptions);
  // Options of which none is selected give `undefined`, and the room then shows a breakfast row
  // instead of a meal.
  return meals.length > 0 ? meals.find(({ selected }) => selected)?.mealCodeDisplayText : mealType;
}

/** What was booked counts more than what the room was offered with. */
function extrasOf(room: Room, booked: Partial<BookedRoom>) {
  const { checkIn = 0, checkOut = 0 } = booked;
  // Missing times become 0 and fail this test, so an empty booking leaves the room's own values in
  // force. If both pass, a booked `false` still wins over an offered `true`, as only null and
  // undefined fall through to the room.
  const isBooked = checkIn > 1 && checkOut > 1;
  return {
    breakfast: (isBooked ? booked.freeBreakFast : undefined) ?? room.freeBreakfast,
    wifi: (isBooked ? booked.freeWireless : undefined) ?? room.freeWireless,
  };
}

function inclusionText(isIncluded?: boolean): string {
  // Unknown is kept apart from not included: `undefined` gives an empty text, `false` gives "Not
  // Included".
  if (isIncluded === undefined) return '';
  return isIncluded ? 'Included' : 'Not Included';
}

function describeGuests({ adultCount, childAges = [] }: GuestRoom): string {
  const adults = countOf(adultCount, 'adult');
  // Only the number of ages matters, not the ages: [4, 7] counts as two children. With none this
  // is `false` and is filtered out before joining.
  const children = childAges.length > 0 && countOf(childAges.length, 'child', 'children');
  return `Booked for ${[adults, children].filter(Boolean).join(' ')}`;
}

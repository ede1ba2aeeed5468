/*
 * Opens the voucher screens with small hand-made items and checks the texts that come up. show
 * opens a route, textsOnScreen lists its texts in order, and valuesOf picks those that follow a
 * given name. The helpers inside a describe make items to which a test adds what it is about.
 * rootStore is shared, so the web check-in test sets the trip and resets the message before it
 * begins.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { isValidElement, type PropsWithChildren, type ReactNode } from 'react';
import { Linking } from 'react-native';

import { DAY_MS } from '#/foundation/utils/tripDays';
import type { ItineraryDetail } from '#/stores/records/Itinerary';
import { rootStore } from '#/stores/rootStore';
import { openRoute } from '#tests/openRoute';

const HOUR_MS = 60 * 60 * 1000;

type Voucher = `${'Activity' | 'Flight' | 'Hotel' | 'RentalCar' | 'Transfer'}Voucher`;

const show = (voucher: Voucher, params: object) => openRoute(voucher, { params });

const textOf = (child: ReactNode): ReactNode =>
  isValidElement<PropsWithChildren>(child) ? child.props.children : child;

/**
 * The pattern matches the start of any string, so this finds every text. Names and values share
 * the one list, which lets valuesOf take the text after a name as its value.
 */
const textsOnScreen = () => screen.getAllByText(/^/).map(({ props }) => String(textOf(props.children)));

/** The values that stand beside a name, from the top of the screen to its end. */
const valuesOf = (name: string) =>
  textsOnScreen().flatMap((text, index, texts) => (text === name ? [texts[index + 1]] : []));

describe('a hotel', () => {
  const room = (roomTypeId: string, about: object = {}) => ({
    name: `Room ${roomTypeId}`,
    roomTypeId,
    roomConfiguration: { adultCount: 1, childAges: [] },
    ...about,
  });
  const booked = (roomTypeId: string, firstName: string, about: object = {}) => ({
    roomTypeId,
    bookingReferenceId: `REF-${firstName}`,
    leadPassenger: { salutation: 'Ms', firstName, lastName: 'Nair' },
    ...about,
  });

  // The bookings stand in another order than the rooms. Rooms a, b, a take Meera, Leela and Asha:
  // the second room a must get the next booking of its type, not Meera again.
  test('gives each of several equal rooms its own guests', async () => {
    const rooms = [booked('b', 'Leela'), booked('a', 'Meera'), booked('a', 'Asha')];
    await show('HotelVoucher', {
      hotel: { roomsInHotel: [room('a'), room('b'), room('a')], voucher: { rooms } },
    });

    expect(valuesOf('Booking Reference ID')).toEqual(['REF-Meera', 'REF-Leela', 'REF-Asha']);
    expect(screen.getAllByText(/^Ms\./).map(({ props }) => props.children)).toEqual([
      'Ms. Meera Nair',
      'Ms. Leela Nair',
      'Ms. Asha Nair',
    ]);
  });

  test('gives rooms that were booked as one the same guests, and does without their number', async () => {
    const rooms = [booked('a', 'Meera')];
    // The second room has no guest numbers, so the line with the adults is expected once, not
    // twice.
    const unknown = { roomConfiguration: undefined };
    await show('HotelVoucher', {
      hotel: { roomsInHotel: [room('a'), room('a', unknown)], voucher: { rooms } },
    });

    expect(valuesOf('Booking Reference ID')).toEqual(['REF-Meera', 'REF-Meera']);
    expect(screen.getAllByText('Ms. Meera Nair')).toHaveLength(2);
    expect(screen.getAllByText('Room a')).toHaveLength(2);
    expect(screen.getAllByText('Booked for 1 adult')).toHaveLength(1);
  });

  const meal = (mealCodeDisplayText: string, selected = true) => ({
    mealOptions: [{ selected, mealCodeDisplayText }],
  });
  // Gives a booking dates of its own. With them its freeBreakFast outweighs the offer's
  // freeBreakfast; without them the offer holds, as the last two rows of the table show.
  const stay = { checkIn: 2, checkOut: 3 };

  // The rows give the offered fields, the booked fields, the name and value expected, and whether
  // the prebooked notice appears. An unselected meal is ignored, so Breakfast is shown in its
  // place. Room only promises no food, so the notice then depends on breakfast.
  test.each([
    ['a meal', meal('Half board'), {}, 'Meal Option', 'Half board', true],
    ['no meal', meal('Room only'), {}, 'Meal Option', 'Room only', false],
    [
      'no meal but breakfast',
      { ...meal('Room only'), freeBreakfast: true },
      {},
      'Meal Option',
      'Room only',
      true,
    ],
    [
      'an unchosen meal',
      { ...meal('Half board', false), freeBreakfast: false },
      {},
      'Breakfast',
      'Not Included',
      false,
    ],
    [
      'what was booked',
      { freeBreakfast: false },
      { ...stay, freeBreakFast: true },
      'Breakfast',
      'Included',
      true,
    ],
    [
      'what was offered',
      { freeBreakfast: false },
      { freeBreakFast: true },
      'Breakfast',
      'Not Included',
      false,
    ],
  ])('tells of %s', async (_, offered, bookedAs, name, value, isPrebooked) => {
    const hotel = {
      roomsInHotel: [room('a', offered)],
      voucher: { rooms: [booked('a', 'Meera', bookedAs)] },
    };
    await show('HotelVoucher', { hotel });

    expect(valuesOf(name)).toEqual([value]);
    expect(screen.queryAllByText(/already prebooked/)).toHaveLength(isPrebooked ? 1 : 0);
  });

  test('says when to come and to go, unless the trip has no dates yet', async () => {
    // The voucher's 5 March wins over the booking's 4 March, while the check-out day is found only
    // in the booking. No check-in time is given, so 02:00 pm is the default.
    const hotel = {
      checkInDate: '04/Mar/2024',
      checkOutDate: '08/Mar/2024',
      voucher: { checkInDate: '2024-03-05', checkOutTime: '10:00 am' },
    };
    await show('HotelVoucher', { hotel });
    expect(textsOnScreen()).toEqual(
      expect.arrayContaining(['Mar 05, Tue', '02:00 pm*', 'Fri, 08 Mar', '10:00 am*']),
    );
    screen.unmount();
    await show('HotelVoucher', { hotel, openDate: true });
    expect(screen.queryByText('CHECK IN')).toBeNull();
  });
});

describe('a flight', () => {
  const leg = (from: string, to: string, about: object = {}) => ({
    departureCity: from,
    departureAirportCode: from,
    departureTime: '10:30:00',
    arrivalCity: to,
    arrivalAirportCode: to,
    arrivalTime: '12:05:00',
    layoverTime: '2h',
    ...about,
  });
  const flight = (routes: object[], about: object = {}) => ({
    flight: { allTrips: ['out'], trips: { out: { routes, flyTime: '9h' } }, ...about },
  });

  test('shows its stops on demand', async () => {
    // Three legs make two stops. The summary takes the departure of the first leg and the arrival
    // of the last, whose own layoverTime must not be shown.
    await show('FlightVoucher', flight([leg('BOM', 'DXB'), leg('DXB', 'FRA'), leg('FRA', 'CDG')]));
    expect(textsOnScreen()).toEqual(expect.arrayContaining(['BOM 10:30', 'CDG 12:05']));

    fireEvent.press(screen.getByText('2 STOP'));
    expect(screen.getAllByText(/layover/).map(({ props }) => props.children)).toEqual([
      '2h layover at DXB',
      '2h layover at FRA',
    ]);

    fireEvent.press(screen.getByText('2h layover at FRA'));
    expect(screen.queryByText(/layover/)).toBeNull();
  });

  // The second entry starts at CDG, which is no part of the tested flight from BOM. Its 99 must
  // stay out of the sum, or 15 and 5 would give 119 kg instead of 20.
  const excess = (available: boolean, ...weights: number[]) => ({
    available,
    excessBaggages: [
      { origin: 'BOM', baggageOptions: weights.map((weight) => ({ selected: true, weight })) },
      { origin: 'CDG', baggageOptions: [{ selected: true, weight: 99 }] },
    ],
  });

  // An allowance of 0 KG reads as Not Included, but gives way to excess baggage that was chosen.
  // Excess baggage that isn't available, or has no list, changes nothing.
  test.each([
    ['25 KG', undefined, { free: ['25 KG per person'], count: [], weight: [] }],
    ['0 KG', undefined, { free: ['Not Included'], count: [], weight: [] }],
    ['0 KG', excess(true, 15, 5), { free: [], count: ['1'], weight: ['20 kg'] }],
    [undefined, excess(false, 15), { free: ['Not Included'], count: [], weight: [] }],
    ['25 KG', { available: true }, { free: ['25 KG per person'], count: [], weight: [] }],
  ])('counts the baggage: %s and %j', async (freeCheckInBaggage, excessBaggageInfo, expected) => {
    await show('FlightVoucher', flight([leg('BOM', 'DXB', { freeCheckInBaggage })], { excessBaggageInfo }));
    expect({
      free: valuesOf('Free Checkin Baggage'),
      count: valuesOf('Excess Baggage Count'),
      weight: valuesOf('Excess Baggage Weight'),
    }).toEqual(expected);
  });

  // The limit lies at 49 hours before dayTs: a minute less opens the page, a minute more brings
  // the message. A negative number puts the clock after dayTs, when the page still opens.
  test.each([
    [49 * HOUR_MS - 60_000, true],
    [49 * HOUR_MS + 60_000, false],
    [-DAY_MS, true],
  ])('opens the web check-in %i ms before the trip: %s', async (left, isOpen) => {
    const day = { dayNum: 1, day: 5, mon: 'Mar', dayTs: Date.UTC(2024, 2, 5) };
    const trip = { itinerary: { itineraryId: 'trip' }, iterDayByKey: { day } };
    rootStore.itineraries.selectedItinerary = trip as unknown as ItineraryDetail;
    // A message left by an earlier row would satisfy the wait for the title below at once.
    rootStore.infoStore.resetInfo();
    jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
    // Spying on a method that is still spied on returns the same mock with its old calls, so they
    // are cleared before calls are counted.
    const openPage = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);

    const voucher = { webCheckInUrl: 'airline:check-in' };
    await show('FlightVoucher', flight([leg('BOM', 'DXB')], { voucher }));
    // The clock is replaced only for the press, so opening the screen and waiting run on real
    // time. The press handler therefore has to read the time before it waits for anything.
    const now = jest.spyOn(Date, 'now').mockReturnValue(day.dayTs - left);
    fireEvent.press(screen.getByText('Web Checkin'));
    now.mockRestore();

    if (isOpen) await waitFor(() => expect(openPage).toHaveBeenCalledWith('airline:check-in'));
    else await waitFor(() => expect(rootStore.infoStore.info.title).toBe('Web checkin not yet available'));
    // Counted after the wait, so that zero calls means the press was dealt with, not that the
    // check came too soon.
    expect(openPage).toHaveBeenCalledTimes(isOpen ? 1 : 0);
  });
});

describe('a transfer', () => {
  const ways = { pickup: 'Pier', drop: 'Island', voucher: { from: 'Dock 3', to: 'Dock 9' } };

  test.each([
    ['ferry', 'Dock 3'],
    ['CAR', 'Pier'],
  ])('by %s starts at %s', async (vehicle, start) => {
    await show('TransferVoucher', { transfer: { vehicle, ...ways } });
    expect(valuesOf('Starting point')).toEqual([start]);
  });

  test.each([
    ['RESERVATION', true, false],
    ['open', false, true],
    ['Pass', false, false],
  ])('by train with a ticket of type %s', async (ticketType, hasSeat, mustReserve) => {
    const voucher = { ...ways.voucher, ticketType };
    await show('TransferVoucher', { transfer: { vehicle: 'Train', departureTime: '22:40', voucher } });
    expect(screen.getByText('Dock 3 To Dock 9')).toBeOnTheScreen();
    expect(valuesOf('Departure Time')).toEqual(['10:40 pm']);
    expect(valuesOf('Lead passenger')).toEqual(['NA']);
    expect(screen.queryAllByText('Seat number')).toHaveLength(hasSeat ? 1 : 0);
    expect(screen.queryAllByText(/open train ticket/)).toHaveLength(mustReserve ? 1 : 0);
  });
});

describe('an activity', () => {
  const place = { latitude: 48.1, longitude: 2.3 };
  const meeting = { activityAddress: 'Pier 3', activityLocation: place };
  const pickup = { pickupDetail: [{ pickupTime: '09:00 am', address: 'Hotel', location: place }] };

  // activityAddress is where the activity meets, and may only be shown if nobody fetches the
  // travellers. With a transfer but no pickupDetail, neither an address nor Directions is
  // expected. The last row has a departureTime in its tour grade instead of a transferType.
  test.each([
    ['nobody fetches the travellers', { transferType: 'NoTransfer', ...meeting }, {}, 'Pier 3', true],
    ['somebody fetches them', { transferType: 'SHARED', ...meeting, ...pickup }, {}, 'Hotel', true],
    [
      'somebody fetches them from an unknown place',
      { transferType: 'PRIVATE', ...meeting },
      {},
      undefined,
      false,
    ],
    [
      'only the offer tells that they are fetched',
      meeting,
      { selectedTourGrade: { departureTime: '0930' } },
      undefined,
      false,
    ],
  ])('has the right address and directions when %s', async (_, voucher, about, address, hasWay) => {
    await show('ActivityVoucher', { activity: { title: 'Cruise', ...about, voucher } });
    const addresses = textsOnScreen().filter((text) => ['Pier 3', 'Hotel'].includes(text));
    expect(addresses).toEqual(address ? [address] : []);
    expect(screen.queryAllByText('Directions')).toHaveLength(hasWay ? 1 : 0);
  });
});

// A pick-up 48 hours ago shows the drop, one 23 hours ago still the pick-up, and a negative number
// is a pick-up yet to come. A single location is expected, since the closed section must not show
// its rows.
test.each([
  [2 * DAY_MS, 'Drop Location'],
  [DAY_MS - HOUR_MS, 'Pickup Location'],
  [-DAY_MS, 'Pickup Location'],
])('a car fetched %i ms ago shows its %s', async (ago, shown) => {
  const voucher = { pickupTime: Date.now() - ago, pickupDateStr: '2024-03-05', pickupTimeStr: '09:00 am' };
  await show('RentalCarVoucher', { rentalCar: { pickupTime: '0900', voucher } });
  expect(screen.queryAllByText(/^(Pickup|Drop) Location$/).map(({ props }) => props.children)).toEqual([
    shown,
  ]);
  // The voucher's own time stands further down.
  expect(screen.queryByText('0900')).toBeNull();
});

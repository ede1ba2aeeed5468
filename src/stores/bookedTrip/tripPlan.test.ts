/*
 * Checks what is read from a trip's records: calendar frame, dates, stays, marks and transfers.
 * `createTrip` builds the linked tables of days, cities and slots from a first day and the lengths
 * of the stays, and hands over the days in reverse, so code that relies on their order fails here.
 * Dates are made and compared in UTC, which keeps the results the same in any time zone.
 */
import { DAY_MS } from '#/foundation/utils/tripDays';
import type { ItineraryDetail } from '#/stores/records/Itinerary';

import { calendarFrameOf, citiesOf, datesOf, selectionMarksOf, transferOf } from './tripPlan';

const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

/** A trip that begins on the given day and stays so many days in each city. */
function createTrip(firstDay: string, stays: number[], slots: object[] = []): ItineraryDetail {
  // A date without a time is parsed as midnight UTC, so adding whole days below never meets a
  // change of the clocks.
  const start = Date.parse(firstDay);
  // Stays of [2, 1] give the keys 0_0, 0_1 and 1_0: the city first, then the day within its stay.
  const dayKeys = stays.flatMap((length, city) => Array.from({ length }, (_, day) => `${city}_${day}`));
  const days = dayKeys.map((key, index) => {
    const date = new Date(start + index * DAY_MS);
    // No year is given by name, so only `dayTs` can tell that a trip has passed into the next one.
    const day = { day: date.getUTCDate(), mon: MONTHS[date.getUTCMonth()], dayTs: date.getTime() };
    // All slots belong to the first day, under their positions in the list as keys.
    return [key, { ...day, dayNum: index + 1, allSlotKeys: index === 0 ? Object.keys(slots) : [] }];
  });
  const cities = stays.map((_, city) => [
    `city${city}`,
    { cityId: city, allDayKeys: dayKeys.filter((key) => key.startsWith(`${city}_`)) },
  ]);
  return {
    itinerary: { allCityKeys: cities.map(([key]) => key) },
    // The back end promises no order.
    iterDayByKey: Object.fromEntries(days.reverse()),
    iterCityByKey: Object.fromEntries(cities),
    iterSlotByKey: { ...slots },
    cityById: Object.fromEntries(stays.map((_, cityId) => [cityId, { cityId, cityName: `City ${cityId}` }])),
  } as unknown as ItineraryDetail;
}

const ymd = (date?: Date) => date?.toISOString().slice(0, 10);

it('lays the calendar in whole weeks around the trip', () => {
  const { calendarStartDate, startDate, lastDate, calendarLastDate, numberOfDays } = calendarFrameOf(
    createTrip('2024-05-01', [10]),
  );

  // 1 May 2024 is a Wednesday, so the calendar goes back three days to Sunday; 10 May is a Friday
  // and needs one more day. That makes two whole weeks.
  expect([calendarStartDate, startDate, lastDate, calendarLastDate].map(ymd)).toEqual([
    '2024-04-28',
    '2024-05-01',
    '2024-05-10',
    '2024-05-11',
  ]);
  expect(numberOfDays).toBe(14);
});

it('dates the days in order, and in their own years', () => {
  const trip = createTrip('2023-12-30', [2, 1]);

  expect(datesOf(trip).map(ymd)).toEqual(['2023-12-30', '2023-12-31', '2024-01-01']);
  expect(citiesOf(trip).map(({ city, startDay, endDay }) => [city, ymd(startDay), ymd(endDay)])).toEqual([
    ['City 0', '2023-12-30', '2023-12-31'],
    ['City 1', '2024-01-01', '2024-01-01'],
  ]);
});

it('marks where the stay in a city begins and ends', () => {
  const trip = createTrip('2024-05-01', [3, 1]);

  // A stay of three days, then one of a single day, which is both ends at once. Index 4 lies
  // behind the last day and has no marks.
  expect([0, 1, 2, 3, 4].map((day) => selectionMarksOf(trip, day))).toEqual([
    [0, 1, 1],
    [1, 1, 1],
    [1, 1, 0],
    [0, 1, 0],
    undefined,
  ]);
});

const direct = { transferType: 'DIRECT', directTransferDetail: { transferMode: 'TRAIN' } };
const transit = { transferType: 'TRANSIT', transitTransferDetail: { arriveTransit: { transitMode: 'BUS' } } };

it.each([
  ['INTERCITY_TRANSFER', direct, 'TRAIN'],
  ['intercity_transfer', direct, 'TRAIN'],
  ['INTERNATIONAL_DEPART', undefined, 'FLIGHT'],
  ['ACTIVITY_WITH_TRANSFER', direct, 'TRAIN'],
  ['ACTIVITY_WITH_TRANSFER', transit, 'BUS'],
  ['ACTIVITY', undefined, undefined],
])('knows how one travels on a day with a slot of type %s', (type, intercityTransferSlotDetailVO, mode) => {
  // The slot of leisure comes first to show that slots without a transfer are passed over.
  const slots = [{ type: 'LEISURE' }, { type, intercityTransferSlotDetailVO }];

  expect(transferOf(createTrip('2024-05-01', [1], slots), 0)?.mode).toBe(mode);
});

/*
 * Runs dealErrorConfig over a table of deals and compares errorText alone. Dates are counted from
 * today, so the rows keep their meaning whenever the tests run.
 */
import dayjs from 'dayjs';

import { dealErrorConfig, type DealRecord } from './dealErrorConfig';

const day = (fromToday: number) => dayjs().add(fromToday, 'day').format('YYYY-MM-DD');

/**
 * Builds just the fields that dealErrorConfig reads, hence the double cast. Its one hotel is
 * NOT_COSTED, so livePrice alone decides whether the deal counts as sold out.
 */
const deal = (start: string | undefined, end: string, livePrice = false) =>
  ({
    livePrice,
    itinerary: { dealInfo: { bookingDates: { start, end } } },
    costingConfiguration: { departureDate: '05/Mar/2024' },
    allHotelCostingRefs: ['a'],
    hotelCostings: { costingById: { a: { status: 'NOT_COSTED' } } },
  }) as unknown as DealRecord;

const EXPIRED = 'Sorry, this deal has expired';

// Two rows also fix the order of the checks: an expired deal that is sold out reports the expiry,
// and a failed live price outranks a booking time that starts tomorrow.
it.each([
  ['on its only day, before any live price', deal(day(0), day(0)), {}, undefined],
  ['before its time', deal(day(1), day(5)), {}, EXPIRED],
  ['after its time, and sold out', deal(day(-5), day(-1), true), {}, EXPIRED],
  ['without a start', deal(undefined, day(5)), {}, EXPIRED],
  ['with an unreadable end', deal(day(-1), 'soon'), {}, EXPIRED],
  [
    'whose live price failed',
    deal(day(1), day(5)),
    { livePriceError: true },
    'Unable to fetch the information. Please try again.',
  ],
  [
    'sold out',
    deal(day(0), day(0), true),
    {},
    'Sorry, the deals are sold out for 05/Mar/2024. Please select another date!',
  ],
  ['sold out, in other words', deal(day(0), day(0), true), { soldOutText: 'Gone on' }, 'Gone on 05/Mar/2024'],
])('a deal %s', (_, itineraryInfo, more, errorText) => {
  expect(dealErrorConfig({ itineraryInfo, ...more }).errorText).toBe(errorText);
});

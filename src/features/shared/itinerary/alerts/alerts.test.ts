/*
 * Checks which alert messages reach an item's card and which reach the summary read before
 * booking. The tests share `mixed`, whose three alerts name one place, no place and the other
 * place. That shows where the two functions part: `getItineraryAlertsInfo` keeps an alert without
 * `inventory`, while `getBeforeYouBookInfo` drops it.
 */
import type { ItineraryDetail } from '#/stores/records/Itinerary';

import { getBeforeYouBookInfo } from './getBeforeYouBookInfo';
import { getItineraryAlertsInfo } from './getItineraryAlertsInfo';

const before = (message: string) => ({ inventory: ['BEFORE_YOU_BOOK'], message });
const mixed = [before('A'), { message: 'B' }, { inventory: ['LINE_ITEM_CARD'], message: 'C' }];

it('gives an item the alerts for the place, and those that name no place', () => {
  const alerts = { stay: mixed };
  expect(getItineraryAlertsInfo({ configKey: 'stay', alerts })).toEqual(['B', 'C']);
  expect(getItineraryAlertsInfo({ configKey: 'stay', alerts, type: 'BEFORE_YOU_BOOK' })).toEqual(['A', 'B']);
  expect(getItineraryAlertsInfo({ configKey: 'other', alerts })).toEqual([]);
});

it('groups what to know before booking by title, and keeps the messages of two stays in one hotel', () => {
  const leg = (from: string, to: string, departureTime: string, arrivalTime: string) => ({
    departureAirportCode: from,
    arrivalAirportCode: to,
    departureTime,
    arrivalTime,
  });
  // The title takes the first departure and the last arrival, so the stop in SIN must not appear
  // in it.
  const routes = [leg('BOM', 'SIN', '09:35:00', '17:00:00'), leg('SIN', 'DPS', '18:00:00', '20:45:00')];
  const record = {
    trainCostings: {},
    hotelCostings: { costingById: { first: { name: 'Sea View' }, last: { name: 'Sea View' } } },
    flightCostings: { costingById: { out: { allTrips: ['k'], trips: { k: { flyTime: '8h', routes } } } } },
  } as unknown as ItineraryDetail;

  // Neither `gone` key has a costing in `record`, so X and Y are dropped. The two stays share a
  // title, so A and D end up in one list.
  expect(
    getBeforeYouBookInfo(record, {
      HOTEL: { alerts: { first: mixed, gone: [before('X')], last: [before('D')] } },
      FLIGHT: { alerts: { out: [before('E')] } },
      TRAIN: { alerts: { gone: [before('Y')] } },
    }),
  ).toEqual({
    HOTEL: { 'Sea View': ['A', 'D'] },
    FLIGHT: { 'Direct flight BOM 09:35 → 8h →  DPS 20:45': ['E'] },
    TRAIN: {},
  });
});

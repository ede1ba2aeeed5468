import type { CostedTrain } from '#/stores/records/Transfer';

import { noTrainFilters, sortAndFilterTrains, type TrainFilterState } from './trainFilters';

/**
 * The times test the edge between two bands: 07:59 is still early morning, 08:00 is morning. By
 * duration the trains take 241, 460 and 1505 minutes; the last must come from its text, as its
 * clock times are only 65 minutes apart.
 */
const trains = [
  { trainId: 'night', departureTime: '22:30', arrivalTime: '06:10', stops: 0, publishedCost: 30 },
  { trainId: 'early', departureTime: '07:59', arrivalTime: '12:00', stops: 1, publishedCost: 10 },
  {
    trainId: 'slow',
    departureTime: '08:00',
    arrivalTime: '09:05',
    duration: '25h 05m',
    stops: 3,
    publishedCost: 20,
  },
] as CostedTrain[];

// Each row changes a few filters and names the trains left, in order.
test.each<[Partial<TrainFilterState>, string]>([
  [{ sortType: 'sortDuration__asc' }, 'early night slow'],
  [{ sortType: 'sortPrice__desc' }, 'night slow early'],
  [{ stops: ['0', '1', '2'] }, 'night early'],
  [{ departureTimeZone: ['E_M', 'N'] }, 'night early'],
  [{ departureTimeZone: ['M', 'N'], arrivalTimeZone: ['M', 'M_D'] }, 'slow'],
])('%j gives %s', (filters, shown) => {
  const ids = sortAndFilterTrains(trains, { ...noTrainFilters, ...filters }).map(({ trainId }) => trainId);
  expect(ids.join(' ')).toBe(shown);
});

/*
 * Checks the passenger count and the lead name for the selected trip, with another trip on record
 * that must not be mixed in.
 */
import { standInStores } from '#tests/standInStores';

import { PassportDetailsStore } from './PassportDetailsStore';

const others = [{ firstName: 'Vikram' }, { firstName: 'Ishaan' }];

// Others count only beside a lead passenger: a lead with two others gives 3, the two alone give 0.
it.each([
  [
    { leadPassengerDetail: { firstName: 'MEERA', lastName: 'NAIR' }, otherPassengerDetailList: others },
    3,
    'Meera Nair',
  ],
  [{ leadPassengerDetail: { firstName: 'Meera' } }, 1, 'Meera'],
  [{ otherPassengerDetailList: others }, 0, ''],
  [undefined, 0, ''],
])('knows who travels from %j', (record, count, name) => {
  standInStores({ itineraries: { selectedItineraryId: 'goa' } });
  const store = new PassportDetailsStore();
  store.passportDetails = {
    paris: { leadPassengerDetail: { firstName: 'Arjun' } },
    ...(record && { goa: record }),
  };
  expect([store.passengerCount, store.leadPassengerName]).toEqual([count, name]);
});

import { createClock } from '#sandbox/world/clock';

import { instalmentsOf } from './payments';

test.each(['Asia/Kolkata', 'America/Los_Angeles'])(
  'an instalment is due on the same day in %s',
  (timeZone) => {
    const clock = createClock();
    clock.set('2027-03-05');
    const trip = {
      itineraryId: 'trip',
      startsIn: 20,
      bookedDaysAgo: 3,
      instalments: [50, 50],
      paidInstalments: 1,
    };

    const days = instalmentsOf(trip, 1000, clock).map(({ dueAt }) =>
      new Date(dueAt).toLocaleDateString('en-GB', { timeZone }),
    );
    expect(days).toEqual(['02/03/2027', '10/03/2027']);
  },
);

import { inTimeZone } from '#tests/timeZone';

import { getCheckOutDate, toStayConfig } from './StayConfig';

// Its clocks go forward at midnight, so that 30 April 2027 begins at 1:00 and has 23 hours.
inTimeZone('Africa/Cairo');

test.each([
  ['2027-04-29', '2027-04-30', 1],
  ['2027-04-30', '2027-05-01', 1],
  ['2027-04-29', '2027-05-02', 3],
])('a stay from %s to %s has %d nights', (checkIn, checkOut, nights) => {
  expect(new Date(2027, 3, 30).getHours()).toBe(1);
  const stay = toStayConfig(checkIn, checkOut, []);
  expect([stay.nights, getCheckOutDate(stay)]).toEqual([nights, checkOut]);
});

/*
 * Checks that four ways of writing one birthday give the same day.
 */
import { formatBirthday } from './formatBirthday';

// Half a day added turns 18:30 on the 6th into 06:30 on the 7th, and 08:00 on the 7th into 20:00
// that same day.
test.each(['1990-04-07T00:00:00.000Z', '1990-04-06T18:30:00.000Z', '1990-04-07T08:00:00.000Z', '1990-04-07'])(
  'the birthday %s is 7 April',
  (dateOfBirth) => expect(formatBirthday(dateOfBirth)).toBe('07 Apr 1990'),
);

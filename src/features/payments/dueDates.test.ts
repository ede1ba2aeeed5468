import { describeDue } from './dueDates';

jest.useFakeTimers({ now: new Date(2027, 2, 10, 12) });

test.each([
  [20, 'Today'],
  [-20, 'Today'],
  [-72, '3 days ago'],
  [5 * 24, 'in 5 days'],
  [8 * 24 - 1, 'in 8 days'],
  [8 * 24, 'Mar 18'],
])('a payment due in %i hours reads "%s"', (hours, text) => {
  expect(describeDue(new Date(2027, 2, 10, 12 + hours).getTime(), 'MMM DD')).toBe(text);
});

/*
 * Checks the day arithmetic behind the calendar with three tables of cases. The first covers how
 * many months are listed, the second what each of five days in May is among the marked ones, and
 * the third which days can be picked. Both `describeDay` tables boil its flags down to short texts
 * or lists, so a failing case shows the whole run of days at once.
 */
import { describeDay, listMonths, type MonthMarks } from './calendarRules';

// Only full months between the two days count, plus one for the first. March 17 to December 17 is
// 9 + 1 = 10, and a day less makes it 8 + 1 = 9. An end before the start is raised to 0, which
// leaves 1.
it.each([
  ['2026-03-17', '2026-12-17', 10],
  ['2026-03-17', '2026-12-16', 9],
  ['2026-03-17', '2026-01-01', 1],
])('lists the months from %s to %s: %i', (first, last, count) => {
  expect(listMonths(first, last)).toHaveLength(count);
});

// The count includes the first day, so 4 from May 10 ends on May 13, and 1 makes a single day both
// start and last. An `endDate` outweighs the count: 2 from May 11 would end on the 12th, but the
// 13th is last.
it.each<[string, MonthMarks, string]>([
  ['a stay of four nights', { value: '2026-05-10', highlightDatesCount: 4 }, 'start between between last -'],
  ['a stay of one night', { value: '2026-05-10', highlightDatesCount: 1 }, 'start+last - - - -'],
  ['a single day', { value: '2026-05-10' }, 'picked - - - -'],
  [
    'a range',
    { value: '2026-05-11', endDate: '2026-05-13', highlightDatesCount: 2 },
    '- start between last -',
  ],
])('marks %s', (_, marks, expected) => {
  const states = [10, 11, 12, 13, 14].map((day) => {
    const { isPicked, isStartDate, isBetweenDate, isLastDate } = describeDay(`2026-05-${day}`, marks);
    const names = [isStartDate && 'start', isBetweenDate && 'between', isLastDate && 'last'].filter(Boolean);
    return names.join('+') || (isPicked ? 'picked' : '-');
  });
  expect(states.join(' ')).toBe(expected);
});

it.each<[string, MonthMarks, string[]]>([
  ['from the first day on', {}, ['2026-05-10', '2026-05-11', '2026-05-12']],
  ['except the disabled ones', { disableDates: ['2026-05-11'] }, ['2026-05-10', '2026-05-12']],
  [
    'only the offered ones after the first day',
    { availableDates: ['2026-05-10', '2026-05-12'], disableDates: ['2026-05-12'] },
    ['2026-05-12'],
  ],
])('lets days be picked %s', (_, marks, expected) => {
  const days = ['2026-05-09', '2026-05-10', '2026-05-11', '2026-05-12'];
  expect(days.filter((day) => !describeDay(day, { minDate: '2026-05-10', ...marks }).disabled)).toEqual(
    expected,
  );
});

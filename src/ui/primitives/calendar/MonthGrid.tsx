/*
 * Draws the months of one year as a wrapping grid, three to a row. Each month travels as its first
 * day, so `isEnabled` and `onPress` get a day text and not a month number. A month that isn't
 * enabled is left out when `showsOnlyEnabled` is set, and is otherwise drawn but takes no press.
 */
import { twoDigits } from '#/foundation/utils/twoDigits';
import { Pressable } from '#/ui/primitives/Pressable';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import { formatDay, type Day } from './calendarDays';
import type { CalendarLook } from './CalendarLook';

interface MonthGridProps {
  year: string;
  isEnabled: (month: Day) => boolean;
  showsOnlyEnabled: boolean;
  onPress: (month: Day) => void;
  look: CalendarLook;
}

export function MonthGrid({ year, isEnabled, showsOnlyEnabled, onPress, look }: MonthGridProps) {
  // The index counts from zero: with the year "2026", index 4 gives "2026-05-01", the form that
  // `formatDay` parses.
  const months = Array.from({ length: 12 }, (_, index) => `${year}-${twoDigits(index + 1)}-01`);
  return (
    <Row flexWrap="wrap">
      {months
        .filter((month) => !showsOnlyEnabled || isEnabled(month))
        .map((month) => (
          <Pressable
            key={month}
            alignItems="center"
            justifyContent="center"
            width="33.33%"
            height={64}
            aria-label={formatDay(month, 'MMMM YYYY')}
            disabled={!isEnabled(month)}
            {...look.monthProps}
            onPress={() => onPress(month)}
          >
            <Text {...look.monthProps?.textProps}>{formatDay(month, 'MMM')}</Text>
          </Pressable>
        ))}
    </Row>
  );
}

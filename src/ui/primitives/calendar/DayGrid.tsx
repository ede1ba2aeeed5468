/*
 * Draws a row of weekday names and below it the days of one month as buttons. The days come from
 * `listMonth` and are compared as texts with the chosen range to pick each one's look. Presses go
 * to the caller, which owns the range.
 */
import { Pressable } from '#/ui/primitives/Pressable';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { toggleState } from '#/ui/primitives/toggleState';

import { formatDay, listMonth, type Day, type DayRange } from './calendarDays';
import type { CalendarLook } from './CalendarLook';

const WEEKDAYS = ['Su', 'Mo', 'Tu', 'We', 'Th', 'Fr', 'Sa'];

interface DayGridProps {
  /** Any day of the month that is shown */
  month: Day;
  chosen: DayRange;
  isEnabled: (day: Day) => boolean;
  onPress: (day: Day) => void;
  look: CalendarLook;
}

export function DayGrid({ month, chosen, isEnabled, onPress, look }: DayGridProps) {
  // With '' for a missing end, `day < end` is false for every day, so a range with only a start
  // has nothing in between.
  const { start = '', end = '' } = chosen;
  return (
    <>
      <Row {...look.borderProps}>
        {WEEKDAYS.map((name) => (
          <Row key={name} alignItems="center" justifyContent="center" {...look.dayProps}>
            <Text {...look.dayProps?.textProps}>{name}</Text>
          </Row>
        ))}
      </Row>
      <Row flexWrap="wrap" paddingTop={4}>
        {listMonth(month).map((day, place) => {
          // An entry without a day still takes up a cell, which keeps the days after it under
          // their weekdays.
          if (!day) return <Row key={place} {...look.dateProps} />;
          const isChosen = day === start || day === end;
          // Days begin with the year, so they sort as texts. From 2028-02-15 to 2028-03-02,
          // 2028-03-01 is between, while both ends count as chosen.
          const isBetween = start < day && day < end && start !== '';
          const state = isChosen
            ? look.activeProps
            : isBetween
              ? { borderRadius: 0, ...look.inBetweenDateProps }
              : undefined;
          // The label has the full date because the cell shows only a number: 2028-02-09 appears
          // as 9.
          return (
            <Pressable
              key={place}
              alignItems="center"
              justifyContent="center"
              aria-label={formatDay(day, 'D MMMM YYYY')}
              {...toggleState(isChosen)}
              disabled={!isEnabled(day)}
              {...look.dateProps}
              {...state}
              onPress={() => onPress(day)}
            >
              <Text {...look.dateProps?.textProps} {...state?.textProps}>
                {Number(day.slice(-2))}
              </Text>
            </Pressable>
          );
        })}
      </Row>
    </>
  );
}

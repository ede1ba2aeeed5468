/*
 * Draws one month as a heading and a wrapping grid of day cells. `listMonth` supplies the places
 * of the grid, `describeDay` turns the marks into the state of each day, and the colours are
 * chosen from that state. A press goes up as a date; the picked days themselves are kept by the
 * parent.
 */
import { memo } from 'react';

import { twoDigits } from '#/foundation/utils/twoDigits';
import { formatDay, listMonth, type Day } from '#/ui/primitives/calendar/calendarDays';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text } from '#/ui/primitives/Text';

import { describeDay, type MonthMarks } from './calendarRules';
import { DateComponent } from './DateComponent';

export interface MobileDaysProps extends MonthMarks {
  /** 0 is January. */
  index: number;
  year: number;
  activeBgcolor?: Color;
  /** The colour behind the days that aren't marked */
  bgColor?: Color;
  /**
   * Has to stay the same function between renders, as do the arrays among the marks, or `memo`
   * redraws every month.
   */
  onDatePress: (pressed: { date: Day }) => void;
}

/** A month of days to pick from. There can be hundreds of days in a calendar: only months that change are drawn. */
export const MobileDays = memo(function MobileDays({
  index,
  year,
  activeBgcolor = '#00774F',
  bgColor,
  onDatePress,
  ...marks
}: MobileDaysProps) {
  // The first day of the month as text, with the month padded: index 1 of 2028 gives "2028-02-01".
  const month = `${year}-${twoDigits(index + 1)}-01`;
  return (
    <Column gap={8} paddingVertical={12}>
      <Text role="heading" variant="semiBold" fontSize={15} color="textSecondary">
        {formatDay(month, 'MMM YYYY')}
      </Text>
      <Row flexWrap="wrap" rowGap={2}>
        {listMonth(month).map((date, place) => {
          // Places without a day still take up a cell, which keeps the others below their weekday.
          if (!date) return <DateComponent key={place} />;
          const { isPicked, ...state } = describeDay(date, marks);
          // Both ends of a range get the active colour, while the days between have a lighter one
          // of their own.
          const isMarked = isPicked || state.isLastDate;
          return (
            <DateComponent
              key={place}
              {...state}
              num={Number(date.slice(-2))}
              aria-label={formatDay(date, 'D MMMM YYYY')}
              isChosen={isMarked || state.isBetweenDate}
              borderColor={isPicked ? 'primary004' : 'neutral001'}
              color={isMarked ? 'neutral001' : '#333333'}
              bgColor={state.isBetweenDate ? 'primary001' : isMarked ? activeBgcolor : bgColor}
              onPress={() => onDatePress({ date })}
            />
          );
        })}
      </Row>
    </Column>
  );
});

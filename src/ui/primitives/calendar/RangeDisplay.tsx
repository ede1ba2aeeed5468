/*
 * Shows a range as two texts with "to" between them, each giving way to a placeholder while its
 * day is missing or empty.
 */
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import { formatDay, type DayRange } from './calendarDays';
import type { CalendarLook } from './CalendarLook';

/** The first and the last day that are chosen so far. */
export function RangeDisplay({ start, end, look }: DayRange & { look: CalendarLook }) {
  // What remains after the three text parts styles the row, and is spread last there to win over
  // the row's defaults.
  const { textProps, placeHolderProps, separatorProps, ...box } = look.selectedDateDisplayProps ?? {};
  const day = (chosen: string | undefined, placeholder: string) => (
    <Text {...textProps} {...(!chosen && placeHolderProps)}>
      {formatDay(chosen, 'DD MMM YYYY') || placeholder}
    </Text>
  );
  return (
    <Row justifyContent="center" paddingVertical={10} borderRadius={8} {...box}>
      {day(start, 'Start date')}
      <Text {...separatorProps}>to</Text>
      {day(end, 'End date')}
    </Row>
  );
}

import { formatDay, type DayRange } from '#/ui/primitives/calendar/calendarDays';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

/** The first and last day of a stay, as far as they are picked. */
export function SelectedDates({ start, end }: DayRange) {
  const date = (day: string | undefined, placeholder: string) => (
    <Text color={day ? 'primary004' : 'neutral007'}>{formatDay(day, 'DD MMM YYYY') || placeholder}</Text>
  );
  return (
    <Row
      justifyContent="center"
      gap={6}
      marginTop={12}
      padding={10}
      borderRadius={100}
      backgroundColor="#F2F2F2"
    >
      {date(start, 'Check-in date')}
      <Text color="textSecondary">to</Text>
      {date(end, 'Check-out date')}
    </Row>
  );
}

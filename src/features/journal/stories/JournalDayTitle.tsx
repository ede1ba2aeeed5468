/*
 * Heads a day with two columns: title and description on the left, the day's own texts on the
 * right.
 */
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

/**
 * Everything is optional. A missing text leaves its element empty instead of removing it.
 */
interface JournalDayTitleProps {
  title?: string;
  description?: string;
  dayString?: string;
  day?: string;
}

/**
 * The left column takes the width that the right one leaves over, so a long title wraps and
 * doesn't push the day off the edge. The component only lays out what it gets, and formatting is
 * up to the caller.
 */
export function JournalDayTitle({ title, description, dayString, day }: JournalDayTitleProps) {
  return (
    <Row gap={16} marginHorizontal={24} marginTop={24} marginBottom={12}>
      <Box flex={1} gap={2}>
        <Text role="heading" variant="heading" color="textPrimary">
          {title}
        </Text>
        <Text variant="small" color="textMuted">
          {description}
        </Text>
      </Box>
      <Box alignItems="flex-end" gap={2}>
        <Text variant="heading" color="textPrimary">
          {dayString}
        </Text>
        <Text variant="small" color="textMuted">
          {day}
        </Text>
      </Box>
    </Row>
  );
}

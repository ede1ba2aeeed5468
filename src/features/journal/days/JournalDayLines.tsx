import type { JournalPage } from '#/stores/records/Journal';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';

/** The two columns of a row about a day: when it is, and what it is about. */
export function JournalDayLines({ page }: { page: Partial<JournalPage> }) {
  return (
    <>
      <Box width={72} gap={2}>
        <Text variant="subheading" numberOfLines={1} color="textPrimary">
          {page.pageDateStr}
        </Text>
        <Text variant="caption" numberOfLines={1} color="textMuted">
          {page.pageDate}
        </Text>
      </Box>
      <Box flex={1} gap={2}>
        <Text variant="subheading" numberOfLines={1} color="textPrimary">
          {page.title}
        </Text>
        <Text variant="caption" numberOfLines={1} color="textMuted">
          {page.info}
        </Text>
      </Box>
    </>
  );
}

/*
 * Draws the history of an itinerary as a heading and a column of entries, each with a round icon,
 * a time and a title. The entries keep the order in which they are passed; nothing is sorted or
 * grouped here.
 */
import { formatTime } from '#/foundation/utils/formatTime';
import { Each } from '#/ui/common/errors/Each';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_timelineColors, theme } from '#/ui/tokens/colors';
import { CONSTANT_GCMDateFormat, CONSTANT_shortTimeFormat } from '#/ui/tokens/dateFormats';
import { CONSTANT_detailIcon } from '#/ui/tokens/glyphNames';

import type { TimelineEntry } from './requests';

/** What has happened to an itinerary. */
export function NotificationTimeline({ notifData = [] }: { notifData?: readonly TimelineEntry[] }) {
  // Covers both an itinerary without a history and a timeline that hasn't loaded, since undefined
  // becomes an empty list. The heading goes too, so it never stands over nothing.
  if (notifData.length === 0) return null;
  return (
    <Column gap={20}>
      <Text role="heading" variant="title" color="textPrimary">
        Notifications
      </Text>
      <Each of={notifData}>{(entry) => <TimelineItem {...entry} />}</Each>
    </Column>
  );
}

/**
 * `negative` changes the circle and the glyph together, so that the two colours always match. An
 * entry without it counts as positive.
 */
function TimelineItem({ title, creationTime, negative }: TimelineEntry) {
  return (
    <Row gap={16}>
      <Box
        alignItems="center"
        justifyContent="center"
        width={40}
        height={40}
        borderRadius={20}
        backgroundColor={negative ? CONSTANT_timelineColors.negative : CONSTANT_timelineColors.positive}
      >
        <FontIcon
          name={CONSTANT_detailIcon}
          size={16}
          color={theme.colors[negative ? 'danger' : 'primary003']}
        />
      </Box>
      <Column flex={1} gap={4}>
        <Text variant="caption" color="textMuted">
          {formatTime(creationTime, `${CONSTANT_GCMDateFormat}, ${CONSTANT_shortTimeFormat}`)}
        </Text>
        <Text variant="body" color="textPrimary">
          {title}
        </Text>
      </Column>
    </Row>
  );
}

/*
 * Lays out a day as a dot and a title above a sideways scrolling strip of cards, with a dotted
 * line that leads on to the next day. The parent marks the final day with `isLast`, which drops
 * the space below it and ends the line with the box.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

interface TimelineDayProps {
  title: string;
  isLast: boolean;
  /** The day's cards. */
  children: ReactNode;
}

/** A day on the time line, over the strip of what is planned for it. */
export function TimelineDay({ title, isLast, children }: TimelineDayProps) {
  return (
    <Box paddingBottom={isLast ? 0 : 32}>
      <Box bottom={isLast ? 0 : -16} borderColor="grey014" style={styles.timeLine} />
      <Row alignItems="center" gap={12} paddingHorizontal={20} paddingVertical={16}>
        <Box
          width={12}
          height={12}
          borderWidth={3}
          borderRadius={6}
          borderColor="primary006"
          backgroundColor="primary003"
        />
        <Text role="heading" variant="subheading" numberOfLines={1} color="textPrimary">
          {title}
        </Text>
      </Row>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {children}
      </ScrollView>
    </Box>
  );
}

/**
 * The dot spans 20 to 32, so its centre at 26 meets the middle of the line, which spans 25 to 27.
 * The cards start at 44, in line with the title: 20 + 12 + 12.
 */
const styles = StyleSheet.create({
  timeLine: { position: 'absolute', top: 36, left: 25, borderLeftWidth: 2, borderStyle: 'dotted' },
  cards: { gap: 12, paddingLeft: 44, paddingRight: 20 },
});

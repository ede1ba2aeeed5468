import { ScrollView, StyleSheet } from 'react-native';

import type { PlannedDay } from '#/features/shared/itinerary/buildDayWisePlan';
import type { ItineraryDetail } from '#/stores/records/Itinerary';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import { SlotCard } from './SlotCard';

interface DayWiseItemProps {
  record: ItineraryDetail;
  day: PlannedDay;
  isLast: boolean;
  onAddActivity: (slotKey: string) => void;
}

/** A day on the time line, over the strip of what is planned for it. */
export function DayWiseItem({ day, isLast, ...card }: DayWiseItemProps) {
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
          {`Day ${day.dayNum} - ${day.city?.cityName ?? ''}`}
        </Text>
      </Row>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {day.allSlotKeys?.map((slotKey) => (
          <WidgetBoundary key={slotKey} data={card.record}>
            <SlotCard slotKey={slotKey} {...card} />
          </WidgetBoundary>
        ))}
      </ScrollView>
    </Box>
  );
}

const styles = StyleSheet.create({
  timeLine: { position: 'absolute', top: 36, left: 25, borderLeftWidth: 2, borderStyle: 'dotted' },
  cards: { gap: 12, paddingLeft: 44, paddingRight: 20 },
});

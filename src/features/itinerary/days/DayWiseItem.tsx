/*
 * Renders one day of the plan as a timeline entry with a card for each of its slots.
 */
import { TimelineDay } from '#/features/shared/itinerary/page/TimelineDay';
import { joinKnown } from '#/foundation/utils/joinKnown';
import type { ItineraryDetail } from '#/stores/records/Itinerary';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';

import type { PlannedDay } from './buildDayWisePlan';
import { SlotCard } from './SlotCard';

interface DayWiseItemProps {
  record: ItineraryDetail;
  day: PlannedDay;
  isLast: boolean;
  onAddActivity: (slotKey: string) => void;
}

/**
 * `card` gathers what is left, `record` and `onAddActivity`, for the slots.
 */
export function DayWiseItem({ day, isLast, ...card }: DayWiseItemProps) {
  // Each slot has its own boundary, so one that can't be rendered leaves the day's others
  // standing.
  return (
    <TimelineDay title={joinKnown([`Day ${day.dayNum}`, day.city?.cityName], ' - ')} isLast={isLast}>
      {day.allSlotKeys?.map((slotKey) => (
        <WidgetBoundary key={slotKey} data={card.record}>
          <SlotCard slotKey={slotKey} {...card} />
        </WidgetBoundary>
      ))}
    </TimelineDay>
  );
}

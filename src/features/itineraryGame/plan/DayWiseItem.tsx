/*
 * Draws one day of the game's itinerary as a timeline entry with a card for each slot shown. An
 * empty slot leads to the activity listing for that slot, a filled one opens its activity.
 */
import { isFilled, shownSlots, slotKeyOf } from '#/features/itineraryGame/days';
import { SlotTile } from '#/features/shared/itinerary/page/SlotTile';
import { TimelineDay } from '#/features/shared/itinerary/page/TimelineDay';
import { SCREEN_GAME_ITINERARY_ACTIVITY_LISTING } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import { htmlToPlainText } from '#/foundation/utils/htmlToPlainText';
import type { GameSlot } from '#/stores/records/ItineraryGame';
import { Each } from '#/ui/common/errors/Each';
import { ActivityOverviewCard } from '#/ui/kit/ActivityOverviewCard';
import { CONSTANT_activity2LargePlaceHolder } from '#/ui/tokens/images';

import { openActivity } from './openActivity';

interface DayWiseItemProps {
  title: string;
  data: readonly GameSlot[];
  isLastIndex: boolean;
}

/**
 * Has one icon for each slot type, so a new type needs an entry here.
 */
const SLOT_ICONS = { Morning: 'Sunrise', Noon: 'ClearDay', Evening: 'Sunset' } as const;

/**
 * Slots covered by a longer activity get no card: a half-day one in the morning hides noon, and a
 * full-day one in the morning leaves only itself.
 */
export function DayWiseItem({ title, data, isLastIndex }: DayWiseItemProps) {
  return (
    <TimelineDay title={title} isLast={isLastIndex}>
      <Each of={shownSlots(data)}>{(slot) => <SlotCard slot={slot} />}</Each>
    </TimelineDay>
  );
}

function SlotCard({ slot }: { slot: GameSlot }) {
  const { cityId, slotType } = slot;

  // This check also narrows the type, so the code after the branch can read the activity's fields.
  if (!isFilled(slot)) {
    // The key names day and slot, such as "2_Noon", so the listing can score activities for this
    // very slot.
    const fill = () =>
      navigateTo(SCREEN_GAME_ITINERARY_ACTIVITY_LISTING, { cityId, activitySlotKey: slotKeyOf(slot) });
    return (
      <SlotTile
        variant="add"
        icon={SLOT_ICONS[slotType]}
        title="Open slot for activity"
        pillProps={{ text: slotType, textProps: { fontSize: 12, lineHeight: 15 } }}
        ctaProps={{ onPress: fill }}
      />
    );
  }

  // Used for both the large image and the thumbnail, so the two do not differ when the photo is
  // missing.
  const picture = slot.mainPhoto || CONSTANT_activity2LargePlaceHolder;
  return (
    <ActivityOverviewCard
      image={picture}
      thumbnail={picture}
      // The strip would cut a shadow off.
      boxShadow={[]}
      title="Activity"
      content={htmlToPlainText(slot.shortDesc ?? '')}
      pillProps={{ text: slotType }}
      onPress={() => openActivity(slot)}
    />
  );
}

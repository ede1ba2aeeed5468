/*
 * Lists the planned activities of the game's itinerary as cards under one heading, each of which
 * opens its activity.
 */
import { describeTour, durationLines } from '#/features/shared/activities/describeActivity';
import { refundLine } from '#/features/shared/itinerary/lineItems/cardLines';
import type { Activity } from '#/stores/records/Activity';
import type { GameSlot } from '#/stores/records/ItineraryGame';
import { Each } from '#/ui/common/errors/Each';
import { SpeedboatTransfer } from '#/ui/kit/SpeedboatTransfer';
import { CONSTANT_activityLargePlaceHolder } from '#/ui/tokens/images';

import { LineItemSection } from './LineItemSection';
import { openActivity } from './openActivity';

/**
 * The type admits only filled slots, so the caller has to sort out the empty ones first; the cards
 * read activity fields without checking. An empty photo address falls back to the placeholder just
 * as a missing one does, and the refund line comes after the duration lines.
 */
export function ActivityContainer({ slots }: { slots: readonly (GameSlot & Activity)[] }) {
  return (
    <LineItemSection title="Activities">
      <Each of={slots}>
        {(slot) => (
          <SpeedboatTransfer
            backgroundColor="surface"
            image={slot.mainPhoto || CONSTANT_activityLargePlaceHolder}
            title={slot.title}
            text={describeTour(slot)}
            inclusion={{ data: [...durationLines(slot), refundLine(slot.refundable)] }}
            onPress={() => openActivity(slot)}
          />
        )}
      </Each>
    </LineItemSection>
  );
}

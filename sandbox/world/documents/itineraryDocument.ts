import type { ItineraryDetail, Slot } from '#/stores/records/Itinerary';

import type { Document } from './Document';

const describe = ({ name, activitySlotDetail, leisureSlotDetail }: Slot) =>
  [name, activitySlotDetail?.title ?? leisureSlotDetail?.text ?? ''] as const;

/** The trip day by day. */
export const itineraryDocument = (details: ItineraryDetail): Document => ({
  title: details.itinerary.title,
  subtitle: `${details.itinerary.nights} nights, revised for you`,
  sections: Object.values(details.iterCityByKey).flatMap(({ cityId, allDayKeys }) =>
    allDayKeys.map((key) => {
      const day = details.iterDayByKey[key];
      const slots = day?.allSlotKeys.map((slotKey) => details.iterSlotByKey[slotKey]) ?? [];
      return {
        title: `Day ${day?.dayNum}: ${details.cityById[cityId]?.cityName}`,
        rows: slots.filter((slot) => slot !== undefined).map(describe),
      };
    }),
  ),
});

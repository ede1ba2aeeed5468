import { readKeyedRecords } from '#/foundation/utils/readKeyedRecords';
import { readTexts } from '#/foundation/utils/readTexts';
import type { CityStay, ItineraryDay, ItineraryDetail } from '#/stores/records/Itinerary';

interface SlotDay {
  day?: ItineraryDay;
  stayKey?: string;
  stay?: CityStay;
}

/** The day on which a slot lies, and the stay that the day belongs to. */
export function findSlotDay({ iterDayByKey, iterCityByKey }: ItineraryDetail, slotKey = ''): SlotDay {
  const [dayKey = '', day] =
    readKeyedRecords(iterDayByKey).find(([, { allSlotKeys }]) => readTexts(allSlotKeys).includes(slotKey)) ??
    [];
  const [stayKey, stay] =
    readKeyedRecords(iterCityByKey).find(([, { allDayKeys }]) => readTexts(allDayKeys).includes(dayKey)) ??
    [];
  return { day, stayKey, stay };
}

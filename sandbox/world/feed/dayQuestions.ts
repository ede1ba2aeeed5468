import type { DayFeedbackRecord } from '#/stores/records/DayFeedback';
import type { ItineraryDetail } from '#/stores/records/Itinerary';
import { DAY_MS, startOfDay, toDayOfMonth, toMonth } from '#sandbox/world/dates';
import { picture } from '#sandbox/world/picture';
import type { Trip } from '#sandbox/world/trips/Trip';

const EVENING_MS = 18 * 60 * 60 * 1000;

/** What the travellers are asked about their day in the evening, unless they have said it already. */
export function dayQuestions(
  trip: Trip,
  details: ItineraryDetail,
  now: number,
): readonly DayFeedbackRecord[] {
  const today = startOfDay(now);
  if (now < today + EVENING_MS) return [];
  const day = Object.values(details.iterDayByKey).find(({ dayTs }) => dayTs === today);
  const stay = Object.values(details.iterCityByKey).find(({ allDayKeys }) =>
    allDayKeys.some((key) => details.iterDayByKey[key] === day),
  );
  const identifier = [
    'DAY',
    trip.itineraryId,
    toDayOfMonth(today),
    toMonth(today),
    new Date(today).getUTCFullYear(),
  ].join('_');
  if (!day || !stay || trip.isCancelled || trip.answered?.includes(identifier)) return [];

  const cityName = details.cityById[stay.cityId]?.cityName ?? null;
  const hotel = Object.values(details.hotelCostings?.costingById ?? {}).find(
    ({ dateMillis, numberOfNights }) => dateMillis <= today && today < dateMillis + numberOfNights * DAY_MS,
  );
  const options = [
    ...day.allSlotKeys.flatMap((key) => {
      const slot = details.iterSlotByKey[key];
      const activity = slot?.activitySlotDetail;
      if (!slot || !activity) return [];
      return {
        identifier: `ACTIVITY_${activity.activityCostingIdentifier}`,
        text: activity.title,
        image: activity.mainPhoto,
        slotStart: slot.name,
        cityName,
      };
    }),
    ...(hotel
      ? [{ identifier: `HOTEL_${hotel.configKey}`, text: hotel.name, image: hotel.imageURL, cityName }]
      : []),
  ];
  const wholeDay = {
    identifier: 'DAYREVIEW',
    text: 'The day as a whole',
    image: picture('travellers', 'couple'),
    cityName: null,
  };

  return [
    {
      identifier,
      itineraryId: trip.itineraryId,
      title: `How was your day in ${cityName}?`,
      endTime: today + 2 * DAY_MS,
      url: `mobile/questions/${identifier}`,
      items: [
        { title: 'Yay!', desc: 'What did you like most?', options: [wholeDay, ...options] },
        { title: 'Meh.', desc: 'What can we do better?', options: [wholeDay, ...options] },
      ],
    },
  ];
}

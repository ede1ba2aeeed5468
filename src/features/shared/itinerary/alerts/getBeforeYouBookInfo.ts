import { readRecords } from '#/foundation/utils/readRecords';
import type { ItineraryAlerts, ItineraryDetail } from '#/stores/records/Itinerary';

import { getFlightHeaderTitle } from './getFlightHeaderTitle';

/**
 * Messages by the group of their alerts, such as "HOTEL", and in it by the title of the item that they are
 * about.
 */
export type BeforeYouBookInfo = Readonly<Record<string, Readonly<Record<string, readonly string[]>>>>;

/**
 * What a traveller should know before booking. It has an entry for every group of alerts, even when that is
 * empty.
 */
export function getBeforeYouBookInfo(
  record: ItineraryDetail | undefined,
  alertMessages: ItineraryAlerts | undefined,
): BeforeYouBookInfo | null {
  if (!record || !alertMessages) return null;

  const groups = Object.entries(alertMessages).map(([group, ofGroup]) => {
    const byTitle = new Map<string, string[]>();
    for (const [configKey, alerts] of Object.entries(ofGroup?.alerts ?? {})) {
      const title = titleOf(record, group, configKey);
      if (title === undefined) continue;
      const messages = readRecords(alerts)
        .filter(({ inventory }) => inventory?.includes('BEFORE_YOU_BOOK'))
        .map(({ message }) => message);
      // Without duplicates, because two stays in one hotel often bring the same message.
      byTitle.set(title, [...new Set([...(byTitle.get(title) ?? []), ...messages])]);
    }
    return [group, Object.fromEntries(byTitle)] as const;
  });
  return Object.fromEntries(groups);
}

/** The title of an item. Undefined when the itinerary doesn't have the item. */
function titleOf(record: ItineraryDetail, group: string, configKey: string): string | undefined {
  switch (group) {
    case 'ITINERARY':
      return 'Itinerary';
    case 'FLIGHT': {
      const flight = record.flightCostings?.costingById?.[configKey];
      if (!flight) return undefined;
      return `${flight.allTrips?.length > 1 ? 'Round trip flight' : 'Direct flight'} ${getFlightHeaderTitle(flight)}`;
    }
    case 'ACTIVITY': {
      const activity = record.activityCostings?.costingById?.[configKey];
      return activity && record.activityById?.[activity.activityId]?.title;
    }
    case 'HOTEL':
      return record.hotelCostings ? record.hotelCostings.costingById?.[configKey]?.name : 'Hotel';
    case 'TRAIN':
      return record.trainCostings?.costingById?.[configKey]?.text;
    case 'RENTAL_CAR': {
      const car = record.rentalCarCostings?.costingById?.[configKey];
      return car && `Rental car from ${car.pickup} for ${car.days} days`;
    }
    default:
      return '';
  }
}

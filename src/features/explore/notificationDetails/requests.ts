/*
 * Requests the timeline of one itinerary with a GET that carries the id in its path, and hands
 * callers the bare list of entries instead of the reply around it.
 */
import { apiCall } from '#/foundation/api/apiCall';
import { requireData } from '#/foundation/api/requireData';
import { buildPath } from '#/foundation/constants/buildPath';
import { CONSTANT_getNotificationDetails } from '#/foundation/constants/endpoints';

export interface TimelineEntry {
  readonly title: string;
  readonly creationTime: number;
  /** Whether the entry reports that something went wrong. */
  readonly negative?: boolean;
}

export async function fetchTimeline(itineraryId: string) {
  const path = buildPath(CONSTANT_getNotificationDetails, { itineraryId });
  return requireData(await apiCall<readonly TimelineEntry[]>(path, {}, 'GET'));
}

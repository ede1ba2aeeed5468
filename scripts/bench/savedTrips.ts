import type { Sandbox } from '#sandbox/createSandbox';
import { sampleId } from '#sandbox/world/sampleId';

/** What is kept of the trips that somebody has opened: the one that comes next, and others up to a size in MB. */
export function savedTrips({ world: { trips, people } }: Sandbox, megabytes: number) {
  const next = trips.detailsOf(trips.one(people.kabir, sampleId('kabir-alps')));
  const length = Math.ceil((megabytes * 1024 * 1024) / JSON.stringify(next).length);
  const others = Array.from({ length }, (_, index) => ({
    ...next,
    itinerary: { ...next.itinerary, itineraryId: `earlier-${index}` },
  }));
  return { _itineraries: [next, ...others], _selectedItinerary: next, _voucherDownloadMap: {} };
}

import { useItineraryContext } from '#/features/shared/itinerary/state/itineraryFlow';
import { useSubmit } from '#/foundation/api/useSubmit';
import type { ItineraryDetail } from '#/stores/records/Itinerary';

/**
 * Like `useSubmit`, for a change of the itinerary. A stale one is recosted first, and left alone if that fails. Its
 * items may have other dates and ids then, so `change` reads them from the record that it is given.
 */
export function useChange<Args extends unknown[]>(
  change: (record: ItineraryDetail, ...args: Args) => unknown,
) {
  const [, { recostIfStale }] = useItineraryContext();
  return useSubmit(async (...args: Args) => {
    const record = await recostIfStale();
    if (record) await change(record, ...args);
  });
}

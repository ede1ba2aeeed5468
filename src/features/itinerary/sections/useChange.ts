import { useItineraryContext } from '#/features/shared/itinerary/state/itineraryFlow';
import { useSubmit } from '#/foundation/api/useSubmit';
import type { ItineraryDetail } from '#/stores/records/Itinerary';

/**
 * Like `useSubmit`, for a change of the itinerary. A stale one is recosted first, and left alone if that fails. Its
 * items may have other dates and ids then, so `change` reads them from the record that it is given. `whenLeft` is said
 * when the traveller leaves the itinerary before that.
 */
export function useChange<Args extends unknown[]>(
  change: (record: ItineraryDetail, ...args: Args) => unknown,
  whenLeft?: string,
) {
  const [, { recostIfStale }] = useItineraryContext();
  return useSubmit(async (...args: Args) => {
    const record = await recostIfStale(whenLeft);
    if (record) await change(record, ...args);
  });
}

import { useItineraryContext } from '#/features/shared/itinerary/state/itineraryFlow';
import { useSubmit } from '#/foundation/api/useSubmit';

/** Like `useSubmit`, for a change of the itinerary: a stale one is recosted first, and left alone if that fails. */
export function useChange<Args extends unknown[]>(change: (...args: Args) => unknown) {
  const [, { recostIfStale }] = useItineraryContext();
  return useSubmit(async (...args: Args) => {
    if (await recostIfStale()) await change(...args);
  });
}

import type { Plan } from '#sandbox/world/itinerary/Plan';
import { sampleId } from '#sandbox/world/sampleId';
import {
  grandTour,
  islandDays,
  lakesAndPeaks,
  parisForTwo,
  parisToRome,
  stayInDubai,
} from '#sandbox/world/trips/plans';

import type { Draft, Surprises } from './Draft';

/** The prices of sample itineraries never go stale, whatever the clock is set to. */
const draftOf =
  (party: string[]) =>
  (name: string, plan: Plan, startsIn: number, editedAgo: number): Draft => ({
    itineraryId: sampleId(name),
    plan,
    startsIn,
    editedAgo,
    pricedUntil: Infinity,
    surprises: {},
    rooms: [party],
  });

/** What everybody has saved, the latest first. */
export function createSampleDrafts(): Record<string, Draft[]> {
  const meeras = draftOf(['meera', 'vikram']);
  const kabirs = draftOf(['kabir', 'sana']);
  return {
    meera: [
      meeras('meera-saved-paris', parisForTwo(), 40, 1),
      meeras('meera-saved-island', islandDays(), 60, 4),
      meeras('meera-saved-stay', stayInDubai(), 25, 9),
    ],
    kabir: [
      kabirs('kabir-saved-europe', { ...parisToRome(), coupon: undefined, coins: undefined }, 50, 0),
      kabirs('kabir-saved-grand-tour', grandTour(), 75, 2),
      { ...kabirs('kabir-saved-stale', lakesAndPeaks(), 45, 16), pricedUntil: 0 },
    ],
  };
}

/** What happens to every copy of a package, by its slug. All others go smoothly. */
export const packageSurprises: Readonly<Record<string, Surprises>> = {
  'first-snow-in-lucerne': { costingFails: true },
  'towers-and-temples': { atCosting: { soldOut: ['hotel_30_2', 'activity_2_20001'] } },
  'krabi-by-boat': { atLivePrice: { priceChanges: { flight_1: 3400, hotel_31_1: -1200 } } },
  'week-in-rome': { atLivePrice: { soldOut: ['hotel_12_1'], priceChanges: { flight_1: 5200 } } },
};

import type { Clock } from '#sandbox/world/clock';
import { packages, toPackageCard } from '#sandbox/world/packages/packages';

const travellers: Record<string, string> = {
  'three-cities-by-train': 'Neha and Imran, day 4 of 9',
  'krabi-by-boat': 'Five friends from Pune, just arrived',
  'long-weekend-in-dubai': 'The Fernandes family, last evening',
  'week-in-rome': 'Kiran and Dev, halfway through the pasta',
};

/** Holidays that others are on while the app is open. */
export const travellingNow = (clock: Clock) =>
  packages
    .filter(({ slug }) => travellers[slug])
    .map((one) => {
      const { slug, tripType, itineraryCost, image, cityHotelStay } = toPackageCard(one, clock);
      return {
        type: tripType,
        cost: itineraryCost,
        image,
        cities: cityHotelStay,
        itineraryText: travellers[slug],
        deepLinking: { link: 'Itinerary', screenData: { slug } },
      };
    });

import type { Clock } from '#sandbox/world/clock';
import { countries } from '#sandbox/world/destinations';
import { startingPrice } from '#sandbox/world/packages/listings';
import { picture } from '#sandbox/world/picture';

const toCard = (clock: Clock, slug: string, imageUrl: string) => ({
  imageUrl,
  startingPrice: startingPrice(slug, clock),
  slug,
  apiUrl: 'packages',
  deepLinking: { link: 'ListingPage', screenData: {} },
});

/** Where one can go, at home and abroad. */
export const destinationCards = (clock: Clock) => ({
  domesticRegions: [toCard(clock, 'goa-packages', picture('poster', 'goa'))],
  countries: countries.map(({ preTripSlugUrl, name }) =>
    toCard(clock, preTripSlugUrl, picture('poster', name.toLowerCase())),
  ),
});

import { cityById, regionName } from '#sandbox/world/catalogue/cities';

import type { Package } from './packages';
import { packages } from './packages';

function wordsOf({ plan, themes }: Package) {
  const places = plan.stops.flatMap(({ cityId }) => {
    const { name, country, regionCode } = cityById(cityId);
    return [name, country.name, regionName(regionCode)];
  });
  return [plan.title, ...places, ...themes].join(' ').toLowerCase();
}

/** Packages and deals with every word of the text in their title, places or themes. */
export function searchPackages(text: string) {
  const words = text.toLowerCase().split(/\s+/);
  const found = packages.filter((one) => words.every((word) => wordsOf(one).includes(word)));
  return { packages: found.filter(({ deal }) => !deal), deals: found.filter(({ deal }) => deal) };
}

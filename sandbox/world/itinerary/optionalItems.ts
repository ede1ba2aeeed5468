import type { CostedInsurance, CostedVisa } from '#/stores/records/Itinerary';
import { cityById } from '#sandbox/world/catalogue/cities';
import { visaRules } from '#sandbox/world/visas/visaRules';

import type { Priced } from './costedItem';
import type { Plan } from './Plan';
import { countPeople, toInsurance, toVisa } from './priceItems';
import type { PlacedStop } from './route';

const OFFERED_INSURANCE = 'silver';

const leftOut = <Item extends CostedVisa | CostedInsurance>({ item }: Priced<Item>): Priced<Item> => ({
  cost: 0,
  item: { ...item, required: false, status: 'NOT_COSTED' },
});

/** Ids of the countries on the route that ask for a visa. Of those that share one, the first stands for all. */
export function visaCountries({ version, stops }: Plan) {
  if (version === 'OTA' || version === 'DEAL') return [];
  const countryIds = stops.map(({ cityId }) => cityById(cityId).country.countryId);
  return countryIds.filter(
    (countryId, index) =>
      visaRules[countryId] &&
      countryIds.findIndex((other) => visaRules[other] === visaRules[countryId]) === index,
  );
}

/** Every visa that the route asks for, whether it is in the price or not. */
export const offerVisas = (plan: Plan, route: readonly PlacedStop[], firstDay: number) =>
  visaCountries(plan).map((countryId) => {
    const visa = toVisa(countryId, route, firstDay, countPeople(plan.guests));
    return plan.visas?.includes(countryId) ? visa : leftOut(visa);
  });

/** The insurance that is offered for a holiday without one. */
export const offerInsurance = (plan: Plan, route: readonly PlacedStop[], firstDay: number) =>
  plan.version === 'HOLIDAY' ? [leftOut(toInsurance(OFFERED_INSURANCE, route, firstDay, 0))] : [];

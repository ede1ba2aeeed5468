/*
 * Adds or removes the visas and the insurance of a plan. A choice is checked against what is on
 * offer before the plan changes, and the item's quote is forgotten afterwards.
 */
import { insurancePlans } from '#sandbox/world/itinerary/insurancePlans';
import { visaCountries } from '#sandbox/world/itinerary/optionalItems';
import type { Plan } from '#sandbox/world/itinerary/Plan';
import { INSURANCE_KEY, visaKey } from '#sandbox/world/itinerary/route';

import { forgetQuote, found } from './checks';

export function includeVisa(plan: Plan, configKey: string, isIncluded: boolean) {
  const offered = visaCountries(plan);
  const changed = found(
    offered.find((countryId) => visaKey(countryId) === configKey),
    'visa',
  );
  // Filtering the offer keeps its order and drops visas no longer offered: with 1, 2 and 3 offered
  // and 1 taken, including 3 gives 1 and 3.
  plan.visas = offered.filter((countryId) =>
    countryId === changed ? isIncluded : plan.visas?.includes(countryId),
  );
  forgetQuote(plan, configKey);
}

export function takeInsurance(plan: Plan, planId: string) {
  plan.insurance = found(
    insurancePlans.find((one) => one.planId === planId),
    'insurance',
  ).planId;
  // All insurance plans share one key, so the old plan's quote would pass to the new one.
  forgetQuote(plan, INSURANCE_KEY);
}

export function removeInsurance(plan: Plan) {
  plan.insurance = undefined;
  forgetQuote(plan, INSURANCE_KEY);
}

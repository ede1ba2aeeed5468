import type { PdgRegion, PdgRegions } from '#/features/planner/PdgRegion';
import type { PdgSelectedValue } from '#/stores/records/TripPlanner';
import { Refusal, success } from '#sandbox/frame/reply';
import type { RouteTable } from '#sandbox/frame/routeTable';
import { activities } from '#sandbox/world/catalogue/activities';
import { cities as allCities, cityById, regionName, regions } from '#sandbox/world/catalogue/cities';
import { picture } from '#sandbox/world/picture';
import { planTrip, spreadNights } from '#sandbox/world/planner/planTrip';
import { citiesOfRegion, idealNightsIn, regionDetails, toCityOption } from '#sandbox/world/planner/regions';

/** The answers as the app sends them, where `cities` are the ids of the chosen cities. */
type Answers = Omit<PdgSelectedValue, 'cities'> & { cities: number[] };

/** In how many days a trip starts for which the traveller hasn't named a date. */
const STARTS_IN = 45;

const searchable = regions.map(({ regionCode, name }): PdgRegion => ({
  search: name,
  region: name,
  regionCode,
  active: true,
  ...(regionCode === 'mle' && {
    pills: [{ name: 'No visa', textColor: '#ffffff', backgroundColor: '#00a878' }],
  }),
}));

/** Cities, which the search lists with their region: "Paris" finds Europe. */
const searchableCities = allCities.flatMap(({ name, regionCode }): PdgRegion[] => {
  const region = regionName(regionCode);
  return name === region ? [] : [{ search: `${name}, ${region}`, region, regionCode, active: true }];
});

const notYetOnSale: PdgRegion = { search: 'Iceland', region: 'Iceland', regionCode: 'isl', active: false };

export function tripPlannerRoutes({ api }: RouteTable) {
  api.get('region/search', () =>
    success({
      topRegions: searchable,
      allRegions: [...searchable, ...searchableCities, notYetOnSale],
    } satisfies PdgRegions),
  );

  api.get('region/:regionCode/info', ({ params: { regionCode }, world }) => {
    const details = regionDetails(regionCode, new Date(world.clock.day(0)).getUTCMonth());
    if (!details) throw new Refusal('ERROR', `We do not travel to "${regionCode}"`);
    return success(details);
  });

  api.get('attraction', ({ query: { regionCode = '' } }) => {
    const cityIds = citiesOfRegion(regionCode).map(({ cityId }) => cityId);
    return success(
      activities
        .filter(({ cityId }) => cityIds.includes(cityId))
        .map(({ planningToolId, title, photo, slug, about }) => ({
          attractionId: planningToolId,
          name: title,
          bgImage: picture(photo, slug),
          desc: about,
        })),
    );
  });

  api.post('misc/getTopCities', (_, { cities, region, minDays = 0, maxDays = 0 }: Answers) => {
    const taken = cities.reduce((days, cityId) => days + idealNightsIn(cityById(cityId)), 0);
    return success({
      options: citiesOfRegion(region).map(toCityOption),
      remainingMinDays: minDays - taken,
      remainingMaxDays: maxDays - taken,
    });
  });

  api.post('itinerary/create', ({ user, world }, { cities, minDays, maxDays }: Answers) => {
    if (!cities.length) throw new Refusal('ERROR', 'Choose at least one city.');
    const plan = planTrip(cities, spreadNights(cities, minDays, maxDays));
    return success({ itineraryId: world.savedItineraries.add(user, plan, STARTS_IN).itineraryId });
  });
}

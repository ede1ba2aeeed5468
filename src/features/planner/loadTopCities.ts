import { rootStore } from '#/stores/rootStore';

/** Asks for the cities that suit the answers so far. */
export function loadTopCities() {
  const {
    minDays,
    maxDays,
    preferredMonth,
    allCityKeys,
    buildQlmItinerary,
    region,
    comboId,
    themeIds,
    interests,
  } = rootStore.pdgStore.selectedValue;
  return rootStore.pdgStore.getRegionTopCities({
    minDays,
    maxDays,
    preferredMonth,
    cities: allCityKeys,
    buildQlmItinerary,
    region,
    comboId,
    themeIds,
    interests,
  });
}

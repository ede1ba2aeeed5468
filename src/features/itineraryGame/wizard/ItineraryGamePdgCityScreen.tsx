import { action } from 'mobx';
import { observer } from 'mobx-react-lite';

import { fitToNights } from '#/features/itineraryGame/days';
import { scoreCities } from '#/features/itineraryGame/scores';
import type { CitySelectionChange } from '#/features/shared/planner/cities/CitySelection';
import { PdgCityContent } from '#/features/shared/planner/cities/PdgCityContent';
import { SCREEN_GAME_ITINERARY } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { rootStore } from '#/stores/rootStore';

import { useGameList } from './useGameList';

export const ItineraryGamePdgCityScreen = observer(function ItineraryGamePdgCityScreen({
  navigation,
}: ScreenProps) {
  const game = rootStore.itineraryGameStore;
  const { cityDetails } = game.regionCities;
  const loadState = useGameList('CITY', cityDetails, game.getRegionCities);

  return (
    <PdgCityContent
      {...loadState}
      addOnePerCity
      cities={cityDetails}
      selectedValue={game.selectedValues}
      onSelect={planCities}
      createItinerary={() => navigation.navigate(SCREEN_GAME_ITINERARY)}
    />
  );
});

/** Starts every city with empty days. What was planned before goes, and its scores with it. */
const planCities = action(({ cities, allCityKeys }: CitySelectionChange) => {
  const game = rootStore.itineraryGameStore;
  const plans = allCityKeys.map((id) => [id, fitToNights(id, cities[id]?.idealNights ?? 1)] as const);

  game.updateSelectedValues({ cities, allCityKeys });
  game.updateDayWiseActivity(Object.fromEntries(plans));
  game.updateItineraryTransfers({});
  game.updateScore('cities', scoreCities({ cities, allCityKeys }, game.regionCities));
  for (const part of ['activities', 'hotels', 'transfers'] as const) game.updateScore(part, {});
});

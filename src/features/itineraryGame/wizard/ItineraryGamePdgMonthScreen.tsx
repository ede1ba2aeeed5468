import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { PdgMonthContent } from '#/features/shared/planner/PdgMonthContent';
import { SCREEN_GAME_ITINERARY_PDG_DURATION } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import type { ScoredMonth } from '#/stores/records/ItineraryGame';
import { rootStore } from '#/stores/rootStore';

import { useGameList } from './useGameList';

export const ItineraryGamePdgMonthScreen = observer(function ItineraryGamePdgMonthScreen({
  navigation,
}: ScreenProps) {
  const game = rootStore.itineraryGameStore;
  const { months } = game;
  const loadState = useGameList('MONTH', months, game.getMonths);

  useEffect(() => {
    if (months.length > 0) game.updateGameStartTime(Date.now());
  }, [game, months]);

  function choose(preferredMonth: ScoredMonth) {
    game.updateSelectedValues({ preferredMonth });
    game.updateScore('month', preferredMonth.score ?? 0);
    navigation.navigate(SCREEN_GAME_ITINERARY_PDG_DURATION);
  }

  return (
    <PdgMonthContent
      {...loadState}
      ausCampaign
      months={months}
      regionName={game.regionName}
      selectedValue={game.selectedValues.preferredMonth.month}
      onSelect={choose}
    />
  );
});

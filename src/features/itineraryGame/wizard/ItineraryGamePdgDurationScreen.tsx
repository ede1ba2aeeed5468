import { observer } from 'mobx-react-lite';

import { PdgDurationContent } from '#/features/shared/planner/PdgDurationContent';
import { SCREEN_GAME_ITINERARY_PDG_CITY } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import type { ScoredDuration } from '#/stores/records/ItineraryGame';
import { rootStore } from '#/stores/rootStore';

import { useGameList } from './useGameList';

export const ItineraryGamePdgDurationScreen = observer(function ItineraryGamePdgDurationScreen({
  navigation,
}: ScreenProps) {
  const game = rootStore.itineraryGameStore;
  const loadState = useGameList('DURATION', game.durations, game.getDurations);

  function choose({ minDays, maxDays, score }: ScoredDuration) {
    game.updateSelectedValues({ duration: { minDays, maxDays } });
    game.updateScore('duration', score);
    navigation.navigate(SCREEN_GAME_ITINERARY_PDG_CITY);
  }

  return (
    <PdgDurationContent
      {...loadState}
      ausCampaign
      durations={game.durations}
      selectedValue={game.selectedValues.duration}
      onSelect={choose}
    />
  );
});

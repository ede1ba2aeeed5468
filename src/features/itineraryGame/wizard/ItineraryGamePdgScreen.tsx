import { observer } from 'mobx-react-lite';
import { useLayoutEffect } from 'react';

import { PdgTabsHeader } from '#/features/shared/planner/PdgTabsHeader';
import { useOnRemoved } from '#/features/shared/planner/useOnRemoved';
import {
  SCREEN_GAME_ITINERARY_PDG_CITY,
  SCREEN_GAME_ITINERARY_PDG_DURATION,
  SCREEN_GAME_ITINERARY_PDG_MONTH,
} from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { rootStore } from '#/stores/rootStore';
import { createStack } from '#/ui/navigation/createStack';
import { Screen } from '#/ui/screen/Screen';

import { ItineraryGamePdgCityScreen } from './ItineraryGamePdgCityScreen';
import { ItineraryGamePdgDurationScreen } from './ItineraryGamePdgDurationScreen';
import { ItineraryGamePdgMonthScreen } from './ItineraryGamePdgMonthScreen';

const Steps = createStack({
  ItineraryGamePdgMonth: { component: ItineraryGamePdgMonthScreen },
  ItineraryGamePdgDuration: { component: ItineraryGamePdgDurationScreen },
  ItineraryGamePdgCity: { component: ItineraryGamePdgCityScreen },
});

const TABS = [
  { title: 'Australia' },
  { title: 'Month', screen: SCREEN_GAME_ITINERARY_PDG_MONTH },
  { title: 'Duration', screen: SCREEN_GAME_ITINERARY_PDG_DURATION },
  { title: 'Cities', screen: SCREEN_GAME_ITINERARY_PDG_CITY },
] as const;

/** The start of a play: month, length and cities. The play ends when this screen is closed. */
export const ItineraryGamePdgScreen = observer(function ItineraryGamePdgScreen({
  route,
}: ScreenProps<'ItineraryGamePdg'>) {
  const { gameId, tournamentId = '', theme, gameStartDate, gameEndDate, scoreConstant } = route.params ?? {};
  const game = rootStore.itineraryGameStore;

  useLayoutEffect(() => {
    if (gameId) game.updateGameDetails(gameId, tournamentId, toDate(gameStartDate), toDate(gameEndDate));
    if (theme) game.updateTheme(theme);
    const multiplier = Number(scoreConstant);
    if (multiplier && Number.isFinite(multiplier)) game.updateScoreConstant(multiplier);
  }, [game, gameId, tournamentId, theme, gameStartDate, gameEndDate, scoreConstant]);

  useOnRemoved(game.reset);

  const { preferredMonth, duration, cities, allCityKeys } = game.selectedValues;
  const selectedValue = { preferredMonth: preferredMonth.month, ...duration, cities, allCityKeys };
  // A link to another game arrives as new parameters. Its steps start afresh, once the store knows of it.
  const isStoreReady = (!gameId || gameId === game.gameDetails.gameId) && (!theme || theme === game.theme);

  return (
    <Screen header={<PdgTabsHeader tabs={TABS} selectedValue={selectedValue} />} avoidKeyboard>
      {isStoreReady && <Steps />}
    </Screen>
  );
});

/** A link brings milliseconds as a text. */
const toDate = (date?: number | string) => (Number(date) || date) ?? null;

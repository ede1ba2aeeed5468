/*
 * Hosts the plan with its Submit button and the two sheets that guard leaving and submitting.
 * Going back, by the system or from the page, opens the exit sheet, where a restart returns to the
 * wizard's month step with an emptied store. Submitting reports the play through `submitGame` and
 * swaps the play's screens for the end screen. Just the visibility of the sheets is kept here;
 * everything else lives in the game store.
 */
import { CommonActions, StackActions } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { useRefuseBack } from '#/features/itineraryGame/useRefuseBack';
import {
  SCREEN_GAME_ITINERARY,
  SCREEN_GAME_ITINERARY_END_SCREEN,
  SCREEN_GAME_ITINERARY_PDG,
  SCREEN_GAME_ITINERARY_PDG_MONTH,
} from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { rootStore } from '#/stores/rootStore';
import { Box } from '#/ui/primitives/Box';
import { Button } from '#/ui/primitives/Button';
import { Screen } from '#/ui/screen/Screen';

import { GameExitModal } from './GameExitModal';
import { GameSubmitModal } from './GameSubmitModal';
import { ItineraryContent } from './ItineraryContent';
import { submitGame } from './submitGame';

/**
 * Routes that are taken out of the stack once the play is submitted.
 */
const PLAY_SCREENS: readonly string[] = [SCREEN_GAME_ITINERARY_PDG, SCREEN_GAME_ITINERARY];

export const ItineraryGameScreen = observer(function ItineraryGameScreen({ navigation }: ScreenProps) {
  const game = rootStore.itineraryGameStore;
  const [isExitOpen, setIsExitOpen] = useState(false);
  const [isSubmitOpen, setIsSubmitOpen] = useState(false);

  const askToExit = () => setIsExitOpen(true);
  useRefuseBack(askToExit);

  function restart() {
    setIsExitOpen(false);
    // Goes back to the wizard that is already in the stack, dropping the plan above it, and opens
    // its month step.
    navigation.dispatch(
      StackActions.popTo(
        SCREEN_GAME_ITINERARY_PDG,
        { screen: SCREEN_GAME_ITINERARY_PDG_MONTH },
        { merge: true },
      ),
    );
    game.reset();
    // Set after the reset so that the new time stands; `submit` does nothing without one.
    game.updateGameStartTime(Date.now());
  }

  function submit() {
    setIsSubmitOpen(false);
    // Stops a submission when no play is running, such as a second press on the button.
    if (!game.gameStartedTimeInMilli) return;

    // `submitGame` also resets the store, so the end screen relies on the figures returned here
    // and not on the store.
    const end = { name: SCREEN_GAME_ITINERARY_END_SCREEN, params: submitGame() };
    const state = navigation.getState();
    const others = state.routes.filter(({ name }) => !PLAY_SCREENS.includes(name));
    // The end screen is last, and its index equals the number of routes kept: with just Splash
    // left, that is 1.
    navigation.dispatch(CommonActions.reset({ ...state, index: others.length, routes: [...others, end] }));
  }

  return (
    <Screen
      backgroundColor="screenBgColor"
      footer={
        <Box padding={16} paddingVertical={12} borderTopWidth={1} borderColor="divider">
          <Button text="Submit Score" alignSelf="stretch" height={48} onPress={() => setIsSubmitOpen(true)} />
        </Box>
      }
    >
      <ItineraryContent onExit={askToExit} />
      <GameExitModal visible={isExitOpen} onClose={() => setIsExitOpen(false)} onRestart={restart} />
      <GameSubmitModal
        visible={isSubmitOpen}
        score={game.totalScore}
        onClose={() => setIsSubmitOpen(false)}
        onSubmit={submit}
      />
    </Screen>
  );
});

/*
 * Holds the end-screen texts and links that the quiz and the pop-up game fall back on when their
 * settings bring none.
 */
import { SCREEN_PRETRIP_HOME_TABS } from '#/foundation/constants/routeNames';
import type { GameOutcome } from '#/stores/records/Game';

export const quizLost: GameOutcome = {
  title: '',
  subText: 'Better luck next time!',
  link: SCREEN_PRETRIP_HOME_TABS,
};

/**
 * The title comes after the spread so that it replaces the empty one, while subText and link
 * follow quizLost.
 */
export const popUpLost: GameOutcome = { ...quizLost, title: 'Try again next week!' };

export const enteredDraw: GameOutcome = {
  title: 'Yaayyy! You have entered the lucky draw',
  subText: 'We’ll announce the winners in 3 days. Stay tuned!',
  link: SCREEN_PRETRIP_HOME_TABS,
};

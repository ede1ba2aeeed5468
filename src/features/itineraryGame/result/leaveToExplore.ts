import {
  SCREEN_EXPLORE_TAB,
  SCREEN_GAME_ITINERARY_END_SCREEN,
  SCREEN_GAME_ITINERARY_LEADERBOARD,
} from '#/foundation/constants/routeNames';
import { removeFromStack } from '#/foundation/navigation/removeFromStack';
import type { Navigation } from '#/foundation/navigation/ScreenProps';

const RESULT_SCREENS: readonly string[] = [
  SCREEN_GAME_ITINERARY_END_SCREEN,
  SCREEN_GAME_ITINERARY_LEADERBOARD,
];

/** Opens the explore home and closes the results: nobody who came back to them could leave by going back. */
export function leaveToExplore(navigation: Navigation): void {
  navigation.navigate(SCREEN_EXPLORE_TAB);
  removeFromStack(navigation, ({ name }) => RESULT_SCREENS.includes(name));
}

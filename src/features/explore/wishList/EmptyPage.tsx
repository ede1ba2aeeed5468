import { SCREEN_EXPLORE_TAB } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import { useWindowSize } from '#/platform/display/window';
import { Box } from '#/ui/primitives/Box';

import { SavedItineraryEmptyState, type SavedItineraryEmptyStateProps } from './SavedItineraryEmptyState';

/** Takes the place of the cards. */
export function EmptyPage(props: SavedItineraryEmptyStateProps) {
  const { height } = useWindowSize();
  return (
    <Box justifyContent="center" height={height * 0.6}>
      <SavedItineraryEmptyState {...props} cta={() => navigateTo(SCREEN_EXPLORE_TAB)} />
    </Box>
  );
}

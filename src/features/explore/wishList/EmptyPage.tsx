import { SCREEN_EXPLORE_TAB } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import { useWindowSize } from '#/platform/display/window';
import { Box } from '#/ui/primitives/Box';

import { SavedItineraryEmptyState, type SavedItineraryEmptyStateProps } from './SavedItineraryEmptyState';

/** Shown in place of the cards when nothing is saved. */
export function EmptyPage(props: SavedItineraryEmptyStateProps) {
  const { height } = useWindowSize();
  return (
    <Box justifyContent="center" height={height * 0.6}>
      <SavedItineraryEmptyState {...props} cta={() => navigateTo(SCREEN_EXPLORE_TAB)} />
    </Box>
  );
}

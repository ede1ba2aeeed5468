/*
 * Draws a list of sections laid out by the back end, with a search bar and a loading line laid
 * over it. `useExplorePage` fetches the page and hands it to `lastPage.show`, while the list takes
 * its widgets from `lastPage` itself, which the screen reads as an observer. Scrolling takes
 * another path: `onScroll` writes the offset to `scrollY`, and `SearchVacation` listens to that
 * value, so that a scrolled page doesn't render this screen again. Pulling down and the retry
 * button both end in the same `refresh`.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { Animated, FlatList, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import { lastPage } from '#/features/explore/page/lastPage';
import type { PageWidget } from '#/features/explore/page/PageWidget';
import { fetchPage } from '#/features/explore/requests';
import { useBarRoom } from '#/features/explore/tabBar/useBarRoom';
import { FindCoinWidget } from '#/features/shared/findCoin/FindCoinWidget';
import { useLoad } from '#/foundation/api/useLoad';
import { APP_REVIEW_CANCELLED, APP_REVIEW_SUBMITTED } from '#/foundation/constants/appConstants';
import { SCREEN_PACKAGES_LISTING, SCREEN_PDG } from '#/foundation/constants/routeNames';
import { logError } from '#/foundation/logging/logError';
import { navigateTo } from '#/foundation/navigation/navigationService';
import { PullToRefresh } from '#/platform/display/PullToRefresh';
import { useWindowSize } from '#/platform/display/window';
import { removeItem } from '#/platform/storage/storage';
import { rootStore } from '#/stores/rootStore';
import { withErrorBoundary } from '#/ui/common/errors/withErrorBoundary';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { LoadingLine } from '#/ui/common/loaders/LoadingLine';
import { Box } from '#/ui/primitives/Box';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_firstColor } from '#/ui/tokens/colors';

import { ExploreTop } from './ExploreTop';
import { PageSection } from './PageSection';
import { SearchVacation } from './SearchVacation';

/** The page that the back end lays out for whoever is looking for a holiday. */
export const ExploreTabScreen = withErrorBoundary({ isRoot: true })(observer(ExploreTab));

function ExploreTab() {
  const { height } = useWindowSize();
  const { top } = useEdgeInsets();
  const barRoom = useBarRoom();
  const { isLoading, hasFailed, refresh } = useExplorePage();
  const { widgets } = lastPage;
  // Made in an initializer, so that one value lasts as long as the screen. The listeners in
  // `SearchVacation` are attached to it and would have to move if it changed.
  const [scrollY] = useState(() => new Animated.Value(0));
  const offset = useRef(0);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // Offsets beyond 520 all count as 520. The bar has finished sliding in at 487 and the status
    // bar has its last colour at 360, so nothing changes further down. Scrolling from 900 to 1400
    // gives 520 both times, and the listeners aren't called.
    const y = Math.min(nativeEvent.contentOffset.y, 520);
    if (y !== offset.current) scrollY.setValue(y);
    offset.current = y;
  };

  return (
    <Screen edges={[]}>
      <SearchVacation
        scrollY={scrollY}
        onSearch={() => navigateTo(SCREEN_PACKAGES_LISTING)}
        onBuildItinerary={() => navigateTo(SCREEN_PDG)}
      />
      <FlatList
        aria-label="Explore"
        data={widgets}
        renderItem={renderSection}
        keyExtractor={keyOfSection}
        ListHeaderComponent={ExploreTop}
        ListEmptyComponent={
          hasFailed ? <LoadFailed onRetry={refresh} marginTop={-24} paddingTop={0} /> : null
        }
        // An empty page is as high as the screen, so that it can still be pulled down.
        ListFooterComponent={
          widgets.length > 0 ? (
            <Box paddingBottom={barRoom}>
              <FindCoinWidget />
            </Box>
          ) : (
            <Box height={height} />
          )
        }
        initialNumToRender={3}
        maxToRenderPerBatch={30}
        windowSize={41}
        onScroll={onScroll}
        scrollEventThrottle={16}
        refreshControl={<PullToRefresh onRefresh={refresh} color={CONSTANT_firstColor} />}
      />
      <Box position="absolute" top={top}>
        <LoadingLine isVisible={isLoading} />
      </Box>
    </Screen>
  );
}

const renderSection = ({ item, index }: { item: PageWidget; index: number }) => (
  <PageSection widget={item} index={index} />
);
/**
 * The position is the key, so after a refresh the section at position 4 stays mounted and gets the
 * new widget. It has had its turn to render and needn't wait for another.
 */
const keyOfSection = (_: PageWidget, index: number) => String(index);

/** Loads the page when the screen opens, and the user's data that the page shows. */
function useExplorePage() {
  const { isLoading, hasFailed, reload } = useLoad(() => fetchPage(), [], { onSuccess: lastPage.show });

  useEffect(() => {
    // Not awaited: if the storage fails, that is logged and the page loads all the same.
    askForRatingAnew().catch(logError);
    void rootStore.yourBookingsStore.getUpcomingItineraries();
    void rootStore.userStore.getUserDisplayDetailsShared();
  }, []);

  // `refresh` loads only the page. The effect above has no dependencies and runs once, when the
  // screen opens.
  return { isLoading, hasFailed, refresh: reload };
}

/** Forgets the answer to the last request for a rating, so that the user can be asked again. */
async function askForRatingAnew() {
  // If one removal fails, the promise rejects at once, but the other removal still runs.
  await Promise.all([removeItem(APP_REVIEW_SUBMITTED), removeItem(APP_REVIEW_CANCELLED)]);
}

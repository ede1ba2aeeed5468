/*
 * Shows the feed of the selected trip as a list that can be pulled to refresh. Widgets flow from
 * tripFeedStore through useSteadyWidgets to FeedWidget, and cards talk back through three
 * callbacks: one locks scrolling, one holds the widgets, one raises the praise count that sets off
 * the thumbs. Data is requested on mount, through useReturn, and on a pull or a retry, which share
 * refresh. The functions that reload work on rootStore and need nothing from a render.
 */
import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';

import { loadChatData } from '#/features/shared/bookedTrip/loadChatData';
import { loadPostTripData, loadTripFeedData, reloadTrip } from '#/features/shared/bookedTrip/loadTripFeed';
import { OfflineBanner } from '#/features/shared/bookedTrip/OfflineBanner';
import { PostBookingHeader } from '#/features/shared/bookedTrip/PostBookingHeader';
import { runDeferred } from '#/foundation/logging/runDeferred';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useReturn } from '#/foundation/navigation/useReturn';
import type { TripFeedWidget } from '#/stores/records/TripFeedWidget';
import { rootStore } from '#/stores/rootStore';
import { withErrorBoundary } from '#/ui/common/errors/withErrorBoundary';
import { RefreshScrollView } from '#/ui/common/loaders/RefreshScrollView';
import { Box } from '#/ui/primitives/Box';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { Screen } from '#/ui/screen/Screen';
import { Spinner } from '#/ui/screen/Spinner';
import { CONSTANT_darkOverlayAlpha } from '#/ui/tokens/colors';

import { ChatHours } from './ChatHours';
import { FeedbackParticleEmitter } from './feedback/FeedbackParticleEmitter';
import { QUESTION_DELAY } from './feedback/useDayFeedback';
import { FeedTop } from './FeedTop';
import { FeedWidget } from './FeedWidget';
import { useScrollLock } from './useScrollLock';
import { useSteadyWidgets } from './useSteadyWidgets';

/** Lets the last card scroll clear of the question about the day, which floats over the feed. */
const FEEDBACK_FOOTER_ROOM = 64;

/**
 * One shared array, so the list gets the same data reference on each render instead of a new []
 * each time.
 */
const none: readonly TripFeedWidget[] = [];

/** What matters now on the selected trip. */
export const TripFeedScreen = withErrorBoundary({ isRoot: true })(
  observer(function TripFeedScreen({ navigation }: ScreenProps) {
    const { tripFeedStore, itineraries } = rootStore;
    // The fallback {} lets this line work while no itinerary is loaded. Once the key is set, the
    // list gets neither widgets nor an empty state, so FeedTop is all that remains in it.
    const { revisedItineraryUrlKey } = itineraries.selectedItinerary.itinerary ?? {};
    const [scrollEnabled, toggleScrollLock] = useScrollLock();
    // A counter rather than a flag, because it is also the emitter's key: going from 1 to 2
    // remounts the emitter and plays the burst again.
    const [praiseCount, setPraiseCount] = useState(0);
    const [widgets, holdWidgets] = useSteadyWidgets(tripFeedStore.widgets);
    // The updater form needs no dependency on praiseCount, so cards keep getting the same
    // function.
    const celebrate = useCallback(() => setPraiseCount((count) => count + 1), []);

    useEffect(() => {
      void rootStore.deviceDetailsStore.setDeviceDetails();
      void loadPostTripData();
    }, []);
    useReturn(reloadFeed);

    return (
      <Screen header={<PostBookingHeader navigation={navigation} />} edges={['top']}>
        <OfflineBanner />
        <ChatHours />
        <RefreshScrollView
          scrollComponent="FlatList"
          data={revisedItineraryUrlKey ? none : widgets}
          renderItem={({ item, index }) => (
            <FeedWidget
              widget={item}
              index={index}
              toggleScrollLock={toggleScrollLock}
              celebrate={celebrate}
              holdWidgets={holdWidgets}
            />
          )}
          keyExtractor={keyOfWidget}
          ListHeaderComponent={FeedTop}
          ListEmptyComponent={revisedItineraryUrlKey ? null : EmptyFeed}
          initialNumToRender={4}
          refreshing={tripFeedStore.isLoading}
          onRefresh={refresh}
          scrollEnabled={scrollEnabled}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{ flexGrow: 1, paddingTop: 16, paddingBottom: FEEDBACK_FOOTER_ROOM }}
        />
        {praiseCount > 0 && <FeedbackParticleEmitter key={praiseCount} />}
        <PanelBackdrop />
      </Screen>
    );
  }),
);

/** Darkens the feed behind the panel about a day. A message can open another feed above both. */
const PanelBackdrop = observer(function PanelBackdrop() {
  const isCovered = !useIsFocused();
  // The flag is shared by all feeds through rootStore. Without the focus test, a feed opened above
  // the panel would darken itself too.
  if (!isCovered || !rootStore.feedbackPrompt.isFeedbackPanelVisible) return null;
  return <Box position="absolute" inset={0} zIndex={2} backgroundColor={CONSTANT_darkOverlayAlpha(0.9)} />;
});

function refresh() {
  reloadTrip(loadTripFeedData);
  setTimeout(() => {
    // The selection is read when the timer fires, not when the pull starts, so nothing is asked if
    // no trip is selected by then.
    if (rootStore.itineraries.selectedItineraryId) void rootStore.feedbackPrompt.fetchFeedBackData();
  }, QUESTION_DELAY);
}

/** Before there is a selected trip, the feed depends on the list of trips and on the first of them. */
const EmptyFeed = observer(function EmptyFeed() {
  const { tripFeedStore, itineraries, yourBookingsStore } = rootStore;
  const sources = itineraries.selectedItineraryId ? [tripFeedStore] : [yourBookingsStore, itineraries];
  // Loading wins over failure: if the bookings have failed while the itineraries still load, the
  // spinner stays until both have settled.
  if (sources.some(({ isLoading }) => isLoading)) return <Spinner />;
  // Without a failure this yields false, which draws nothing, so a feed that loaded empty stays
  // blank.
  return sources.some(({ hasError }) => hasError) && <LoadFailed onRetry={refresh} />;
});

/** A widget keeps its state as long as a widget of the same type stands in its position. */
const keyOfWidget = (widget: TripFeedWidget | null, index: number) => `${index} ${widget?.type}`;

function reloadFeed() {
  runDeferred(() =>
    reloadTrip(() => {
      // Chat data is loaded along with the feed here, while a pull hands reloadTrip the feed
      // loader alone.
      loadTripFeedData();
      void loadChatData();
    }),
  );
}

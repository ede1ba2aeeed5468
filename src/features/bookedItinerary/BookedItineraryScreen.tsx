/*
 * Shows the selected trip as one long list of days, with a title and a strip of dates that follow
 * the day in view. The two directions meet in `select`: `jumpTo` picks a day and scrolls to it,
 * while `followScroll` picks the day that was scrolled to. `select` also writes the day to
 * `appState`. Scrolling to a day needs its measured top, so a jump made too early waits in
 * `awaitedIndex` until `placeDay` reports that position.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import { CitySelectorModal } from '#/features/shared/bookedTrip/CitySelectorModal';
import { useLatestTrip } from '#/features/shared/bookedTrip/useLatestTrip';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useEffectEvent } from '#/platform/react/useEffectEvent';
import { rootStore } from '#/stores/rootStore';
import { SimpleHeader } from '#/ui/common/headers/SimpleHeader';
import { goBackToParentScreen, withParentScreenBack } from '#/ui/common/headers/withParentScreenBack';
import { Box } from '#/ui/primitives/Box';
import { Screen } from '#/ui/screen/Screen';

import { DateStrip } from './DateStrip';
import { DaySection } from './DaySection';
import { findLinkedDay } from './findLinkedDay';
import { SelectedCityTitle } from './SelectedCityTitle';

/** After this time the sections of the days have their positions. */
const LAYOUT_TIME = 350;

const { event, scroll, click } = analyticsEvents.BookedItinerary;

type BookedItineraryProps = ScreenProps<'BookedItinerary'>;

/** The selected trip day by day. */
export const BookedItineraryScreen = withParentScreenBack(
  observer(function BookedItineraryScreen({ navigation, route }: BookedItineraryProps) {
    const { days, slots, selectedItinerary } = rootStore.itineraries;
    const hasOpenDate = selectedItinerary.itinerary?.openDate ?? false;

    useLatestTrip();

    const [selectedIndex, setSelectedIndex] = useState(0);
    const [listHeight, setListHeight] = useState(0);
    const list = useRef<ScrollView>(null);
    // The top of each day by its index in `days`, undefined until it is laid out. Kept in a ref
    // because only handlers read it, so a measurement needs no new render.
    const tops = useRef<(number | undefined)[]>([]);
    /** The index of a day to scroll to as soon as its position is known. */
    const awaitedIndex = useRef(-1);
    const isScrollRecorded = useRef(false);

    // Expects the index of an existing day: `jumpTo` checks it first, and `followScroll` finds it
    // in `days`.
    const select = (index: number) => {
      setSelectedIndex(index);
      rootStore.appState.setSelectedDate(String(days[index]?.getTime() ?? ''));
    };

    const jumpTo = (index: number) => {
      // Also stops the -1 that `findLinkedDay` gives for a missing or unknown day, so such a link
      // changes nothing.
      if (!days[index]) return;
      select(index);
      const y = tops.current[index];
      // A day without a position is selected now and scrolled to later. A day with one clears the
      // wait, so that an older jump can't move the list after a newer one.
      awaitedIndex.current = y === undefined ? index : -1;
      if (y !== undefined) list.current?.scrollTo({ y, animated: false });
    };

    // An effect event, so that the timer started on mount still sees the days and the link as they
    // are when it fires.
    const openLinkedDay = useEffectEvent(() => jumpTo(findLinkedDay(days, route.params?.selectedDate)));
    useEffect(() => {
      const timer = setTimeout(openLinkedDay, LAYOUT_TIME);
      // Leaving the screen early cancels the jump.
      return () => clearTimeout(timer);
    }, []);

    const placeDay = (index: number, top: number) => {
      // Stored before the check below, because `jumpTo` reads it from there. It then scrolls and
      // ends the wait, so later layouts of the same day don't move the list again.
      tops.current[index] = top;
      if (awaitedIndex.current === index) jumpTo(index);
    };

    const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      // Recorded once for as long as the screen is mounted, not at each scroll event.
      if (!isScrollRecorded.current) recordEvent(event, { scroll: scroll.contentScroll });
      isScrollRecorded.current = true;
      // A day counts as in view once its top passes a line a tenth of the list's height below the
      // upper edge. At offset 1000 and height 600 the line is at 1060, so with tops of 0, 500,
      // 1040 and 1700 the day at index 2 is selected.
      const line = nativeEvent.contentOffset.y + listHeight * 0.1;
      // A day not yet measured counts as infinitely far down and can't be picked.
      const index = days.findLastIndex((_, day) => (tops.current[day] ?? Infinity) < line);
      // Without this check every scroll event would set the state and write to the store, even
      // within the same day. The index is -1 when no top lies above the line.
      if (index >= 0 && index !== selectedIndex) select(index);
    };

    const jumpToCity = (day: Date) => {
      recordEvent(event, { click: click.headerCity });
      // Finds the index by the day's time, the same way as for a link.
      jumpTo(findLinkedDay(days, day.getTime()));
    };

    return (
      <Screen
        header={
          <SimpleHeader
            title=""
            navigation={navigation}
            leftAction={() => goBackToParentScreen({ navigation, route })}
            TitleComponent={<SelectedCityTitle day={days[selectedIndex]} hasOpenDate={hasOpenDate} />}
          />
        }
      >
        <CitySelectorModal selectDay={jumpToCity} hasOpenDate={hasOpenDate} />
        {!hasOpenDate && <DateStrip days={days} selectedIndex={selectedIndex} onSelect={jumpTo} />}
        <ScrollView
          ref={list}
          scrollEventThrottle={100}
          onScroll={followScroll}
          onLayout={({ nativeEvent }) => setListHeight(nativeEvent.layout.height)}
        >
          {days.map((day, index) => (
            <Box
              key={day.getTime()}
              // Makes the last day long enough to be scrolled to the top.
              minHeight={index === days.length - 1 ? listHeight : undefined}
              onLayout={({ nativeEvent }) => placeDay(index, nativeEvent.layout.y)}
            >
              <DaySection
                day={day}
                index={index}
                slots={slots}
                hasOpenDate={hasOpenDate}
                navigation={navigation}
              />
            </Box>
          ))}
        </ScrollView>
      </Screen>
    );
  }),
);

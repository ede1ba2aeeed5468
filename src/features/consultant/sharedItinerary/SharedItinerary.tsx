/*
 * Shows shared itineraries as note cards on pages that scroll sideways. The route params hold
 * either one note, known by its `itineraryId`, or a `list` of them, and both become the same array
 * of notes. Scrolling writes its offset to `scrollX`, from which `followPage` works out the width
 * and opacity of each dot below the pages. Pages, snapping and dots share one `width` and go out
 * of step if one of them gets another.
 */
import { useState } from 'react';
import { Animated, ScrollView, StyleSheet } from 'react-native';

import { CloseHeader } from '#/features/consultant/CloseHeader';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { readRecords } from '#/foundation/utils/readRecords';
import { useWindowSize } from '#/platform/display/window';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { followPage } from '#/ui/common/pages/followPage';
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { Screen } from '#/ui/screen/Screen';
import { theme } from '#/ui/tokens/colors';

import type { SharedNote } from './SharedNote';
import { ShareItineraryNoteCard } from './ShareItineraryNoteCard';

const MARGIN = 20;
/** How much of the next card shows. */
const PEEK = 28;

export function SharedItinerary({ route }: ScreenProps<'SharedItinerary'>) {
  // A single note may carry its details nested in `additionalData` or loose among the params; the
  // rest pattern gathers the loose ones.
  const { list, itineraryId, content, additionalData, ...spreadData } = route.params ?? {};
  const isList = !itineraryId;
  const notes: readonly SharedNote[] = isList
    ? readRecords(list)
    : [{ itineraryId, content, additionalData: additionalData ?? spreadData }];

  const [scrollX] = useState(() => new Animated.Value(0));
  // In a window 390 wide with several notes, `rest` is 48 and a page 342, so the next card, after
  // its own margin of 20, shows 28. The same 48 as right padding lets the last page snap to the
  // left edge like the others.
  const rest = notes.length > 1 ? MARGIN + PEEK : MARGIN;
  const width = useWindowSize().width - rest;

  return (
    <Screen header={<CloseHeader />}>
      <ScrollView
        horizontal
        pagingEnabled
        snapToInterval={width}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ paddingRight: rest }}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => scrollX.setValue(nativeEvent.contentOffset.x)}
      >
        {notes.map((note, page) => (
          // In a browser each page has a wrapper, which without this height would grow with a long note.
          <Box key={page} width={width} height="100%" paddingLeft={MARGIN}>
            <WidgetBoundary data={note}>
              <ShareItineraryNoteCard note={note} />
            </WidgetBoundary>
          </Box>
        ))}
      </ScrollView>
      {isList && (
        <Row justifyContent="center" gap={6} paddingVertical={24}>
          {notes.map((_, page) => (
            <Animated.View
              key={page}
              style={[
                styles.dot,
                {
                  width: followPage(scrollX, { page, width, shown: 17, away: 5 }),
                  opacity: followPage(scrollX, { page, width, shown: 1, away: 0.5 }),
                },
              ]}
            />
          ))}
        </Row>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  dot: { height: 5, borderRadius: 3, backgroundColor: theme.colors.brand },
});

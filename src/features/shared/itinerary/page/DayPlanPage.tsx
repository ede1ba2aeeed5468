import { useLayoutEffect, type ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { Box } from '#/ui/primitives/Box';

import { DayStrip } from './DayStrip';
import type { PageRow, PageScroll } from './PageScroll';

export interface DayPlanRow extends PageRow {
  content: ReactElement;
}

interface DayPlanPageProps {
  /** The rows of the page. The second one is pinned to the top. */
  rows: readonly DayPlanRow[];
  /** The data that the rows show. A row that failed to render tries again when this changes. */
  source: object;
  scroll: PageScroll;
  cityNames: readonly string[];
  onPressEditRoute: () => void;
}

/** The scrolling page of a trip, with the strip of its days floating above it. */
export function DayPlanPage({ rows, source, ...dayStrip }: DayPlanPageProps) {
  const { scroll } = dayStrip;
  useLayoutEffect(() => scroll.setRows(rows));

  return (
    <Box flex={1}>
      <FlatList
        ref={(list) => scroll.setList(list)}
        testID="itinerary page"
        data={rows}
        stickyHeaderIndices={[1]}
        // The first rows are rendered at once and the rest in batches. All rows then stay, so that a jump
        // lands exactly.
        initialNumToRender={5}
        maxToRenderPerBatch={4}
        windowSize={201}
        removeClippedSubviews={false}
        scrollEventThrottle={50}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.page}
        onScroll={({ nativeEvent }) =>
          scroll.follow(nativeEvent.contentOffset.y, nativeEvent.layoutMeasurement.height)
        }
        onScrollBeginDrag={scroll.giveUp}
        renderItem={({ item }) => (
          <View onLayout={({ nativeEvent }) => scroll.setHeight(item.key, nativeEvent.layout.height)}>
            <WidgetBoundary data={source}>{item.content}</WidgetBoundary>
          </View>
        )}
      />
      <DayStrip {...dayStrip} floats />
    </Box>
  );
}

const styles = StyleSheet.create({ page: { paddingBottom: 80 } });

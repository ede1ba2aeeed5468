import { useLayoutEffect, type ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { DayWiseItem } from '#/features/itinerary/days/DayWiseItem';
import { InclusionEmptyState } from '#/features/itinerary/sections/InclusionEmptyState';
import { PassContainer } from '#/features/itinerary/sections/PassContainer';
import { sections } from '#/features/itinerary/sections/sections';
import { FindCoinWidget } from '#/features/shared/findCoin/FindCoinWidget';
import { buildDayWisePlan } from '#/features/shared/itinerary/buildDayWisePlan';
import type { ItineraryDetail } from '#/stores/records/Itinerary';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';

import { DayStrip } from './DayStrip';
import { ItineraryTop } from './ItineraryTop';
import { DOCK_ROW, PINNED_ROW, type PageRow, type PageScroll } from './PageScroll';
import { SectionTabs } from './SectionTabs';

interface ItineraryV2Props {
  record: ItineraryDetail;
  isCosted: boolean;
  campaignItineraryId?: string;
  scroll: PageScroll;
  onShare?: () => void;
  onPressEditRoute: () => void;
  onAddActivity: (slotKey: string) => void;
  openGcm: () => void;
}

interface Row extends PageRow {
  content: ReactElement;
}

/** The scrolling body of an itinerary: its top, its days, and what it includes. */
export function ItineraryV2(props: ItineraryV2Props) {
  const { record, isCosted, campaignItineraryId, scroll } = props;
  const { onShare, onPressEditRoute, onAddActivity, openGcm } = props;
  const days = buildDayWisePlan(record);
  const cityNames = days.map(({ city }) => city?.cityName ?? '');
  const hasPrice = isCosted && !!record.itinerary.totalCost;
  const dayStrip = { scroll, cityNames, onPressEditRoute };

  const dayRows = days.map((day, index) => ({
    key: `day ${index}`,
    day: index,
    content: <DayWiseItem {...{ record, day, onAddActivity }} isLast={index === days.length - 1} />,
  }));

  const sectionRows = sections.flatMap(({ name, refs, Section }, index) =>
    record[refs]?.length ? { key: name, tab: index + 1, content: <Section record={record} /> } : [],
  );

  const rows: Row[] = [
    {
      key: 'top',
      tab: 0,
      content: <ItineraryTop {...{ record, campaignItineraryId, onShare, onPressEditRoute }} />,
    },
    { key: PINNED_ROW, content: hasPrice ? <SectionTabs record={record} scroll={scroll} /> : <Box /> },
    { key: 'heading', content: heading },
    ...dayRows,
    ...(hasPrice ? [{ key: DOCK_ROW, content: <DayStrip {...dayStrip} /> }] : []),
    ...(isCosted
      ? [...sectionRows, { key: 'passes', content: <PassContainer record={record} /> }]
      : [{ key: 'not costed', content: <InclusionEmptyState onPress={openGcm} /> }]),
    { key: 'coin', content: <FindCoinWidget /> },
  ];
  useLayoutEffect(() => scroll.setRows(rows));

  return (
    <Box flex={1}>
      <FlatList
        ref={(list) => scroll.setList(list)}
        testID="itinerary page"
        data={rows}
        stickyHeaderIndices={[1]}
        // The first screen comes at once and the rest in batches. All rows then stay, so that a jump lands exactly.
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
        onContentSizeChange={scroll.catchUp}
        renderItem={({ item }) => (
          <View onLayout={({ nativeEvent }) => scroll.setHeight(item.key, nativeEvent.layout.height)}>
            <WidgetBoundary data={record}>{item.content}</WidgetBoundary>
          </View>
        )}
      />
      <DayStrip {...dayStrip} floats />
    </Box>
  );
}

const heading = (
  <Text role="heading" variant="title" paddingHorizontal={20} paddingTop={24} color="textPrimary">
    Day wise plan
  </Text>
);

const styles = StyleSheet.create({ page: { paddingBottom: 80 } });

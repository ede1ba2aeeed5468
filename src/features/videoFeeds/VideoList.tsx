/*
 * Turns sections into a searchable list in which one video at a time may play. `matchingSections`
 * gives the rows their keys and drops what doesn't match or can't be drawn. As the list scrolls,
 * it reports the visible rows, the key of the first one is kept as state, and each `Item` learns
 * from it whether it is the current one.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { SectionList, StyleSheet, type ViewToken } from 'react-native';

import { InfoCard } from '#/features/shared/feedWidgets/InfoCard';
import { matchesSearchText } from '#/foundation/utils/matchesSearchText';
import { readRecords } from '#/foundation/utils/readRecords';
import { useWindowSize } from '#/platform/display/window';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { EmptyState } from '#/ui/common/layout/EmptyState';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';

import type { VideoFeedItem, VideoFeedSection } from './VideoFeed';
import { YoutubeVideo } from './YoutubeVideo';

interface VideoListProps {
  sections: readonly VideoFeedSection[];
  /** Only items with this in their `title` are shown. */
  search: string;
}

/**
 * The key serves twice: the list tells its rows apart by it, and `currentKey` is compared with it.
 */
type Row = VideoFeedItem & { key: string };

/**
 * An item that is cut off by an edge of the list, even slightly, doesn't count as visible.
 */
const FULLY_VISIBLE = { itemVisiblePercentThreshold: 100 };

/** Videos and cards under sticky headings. The first item that is fully visible plays, if it is a video. */
export function VideoList({ sections, search }: VideoListProps) {
  const { height } = useWindowSize();
  // Part of `isCurrent`, so a video pauses when another screen takes the focus and can go on when
  // it returns, as `currentKey` is kept meanwhile.
  const isFocused = useIsFocused();
  // Undefined until the list first reports its visible items, and no video plays until then.
  const [currentKey, setCurrentKey] = useState<string>();

  // The list refuses a handler that changes. Headings are reported too, without an index.
  const followScroll = useCallback(({ viewableItems }: { viewableItems: ViewToken<Row>[] }) => {
    // Takes the first reported entry that has a numeric index, which passes over the headings.
    // When no item is fully visible the key becomes undefined and the playing video pauses. A card
    // can be current too, and then no video plays.
    setCurrentKey(viewableItems.find(({ index }) => typeof index === 'number')?.item.key);
  }, []);

  return (
    <SectionList
      aria-label="Videos"
      sections={matchingSections(sections, search)}
      renderSectionHeader={({ section }) => (
        <WidgetBoundary data={section.title}>
          <Box justifyContent="center" height={48} paddingHorizontal={16} backgroundColor="surface">
            <Text role="heading" variant="subheading" color="textPrimary">
              {section.title}
            </Text>
          </Box>
        </WidgetBoundary>
      )}
      renderItem={({ item }) => (
        <WidgetBoundary data={item}>
          <Item item={item} isCurrent={isFocused && item.key === currentKey} />
        </WidgetBoundary>
      )}
      ListEmptyComponent={<EmptyState text="No data" />}
      // Lets the last items come first on the screen.
      ListFooterComponent={<Box height={height / 2} />}
      stickySectionHeadersEnabled
      initialNumToRender={2}
      keyboardShouldPersistTaps="handled"
      viewabilityConfig={FULLY_VISIBLE}
      onViewableItemsChanged={followScroll}
    />
  );
}

const isVideo = ({ type }: VideoFeedItem) => type === 'YOUTUBE_VIDEO';
/**
 * An "EXPERIENCE_VIDEO" is drawn as a card and never reaches the player.
 */
const isCard = ({ type }: VideoFeedItem) => type === 'INFO_CARD' || type === 'EXPERIENCE_VIDEO';

/**
 * The third item of the second section gets the key "1_2" and keeps it when a search hides the two
 * before it. Numbering after the filter would make it "1_0", and React would hand it another row's
 * player. Sections left without items go, heading included, so a search without matches ends in
 * the list's empty state.
 */
function matchingSections(sections: readonly VideoFeedSection[], search: string) {
  const matches = ({ title }: VideoFeedItem) => matchesSearchText(search, title);
  return readRecords(sections)
    .map(({ section, data }, place) => ({
      key: String(place),
      title: section,
      // The keys come from before the search, so that players outlive it and a video listed twice plays once.
      data: readRecords(data)
        .map((item, index): Row => ({ ...item, key: `${place}_${index}` }))
        .filter((item) => (isVideo(item) || isCard(item)) && matches(item)),
    }))
    .filter(({ data }) => data.length > 0);
}

/**
 * A video's height follows from the window's width: 400 wide gives 224 high, close to 16:9. The
 * box needs this fixed height because `YoutubeVideo` fills its parent and has none of its own.
 */
function Item({ item, isCurrent }: { item: VideoFeedItem; isCurrent: boolean }) {
  const { width } = useWindowSize();
  const { title, video_url: url = '', data, widgetName } = item;
  if (isVideo(item)) {
    return (
      <Box height={0.56 * width} marginBottom={20}>
        <YoutubeVideo url={url} title={title || undefined} playing={isCurrent} visible={isCurrent} />
      </Box>
    );
  }
  // Only a card needs `data`. Videos have returned above, with their link in `video_url`.
  if (!data) return null;
  return (
    <Box marginBottom={16} padding={12} paddingTop={16} borderRadius={12} backgroundColor="surface">
      <InfoCard {...data} widgetName={widgetName} containerStyle={styles.card} titleStyle={styles.title} />
    </Box>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 0 },
  title: { fontSize: 16, lineHeight: 20 },
});

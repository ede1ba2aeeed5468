/*
 * Shows a collection's stories as a grid with an optional heading above and a coin widget below,
 * or an empty state if there are none. The list wraps each story in a boundary and passes its
 * position on to the card, which derives from it both its offset and how urgently its picture is
 * loaded. A press goes up to the caller with the story's batchId.
 */
import { FlatList, StyleSheet } from 'react-native';

import { FindCoinWidget } from '#/features/shared/findCoin/FindCoinWidget';
import { readRecords } from '#/foundation/utils/readRecords';
import { useWindowSize } from '#/platform/display/window';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { getImgixUrl } from '#/ui/common/images/getImgixUrl';
import { ProgressiveImage } from '#/ui/common/images/ProgressiveImage';
import { EmptyState } from '#/ui/common/layout/EmptyState';
import { LinearGradient } from '#/ui/kit/LinearGradient';
import { Box } from '#/ui/primitives/Box';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';

import type { StoryCollection } from './sortIntoCollections';

interface WishlistStoriesCollectionProps {
  /**
   * Undefined where the page had no row for this tab, which is treated like a collection without
   * items.
   */
  collection?: StoryCollection;
  /** Identifies the tab in the coin hunt. */
  tabName: string;
  onPressStory: (batchId?: string) => void;
}

/** Cards of stories in two columns, the right one a little lower. */
export function WishlistStoriesCollection({
  collection,
  tabName,
  onPressStory,
}: WishlistStoriesCollectionProps) {
  // With no items the empty state replaces the whole list, so neither the heading nor the coin
  // widget is drawn.
  const items = readRecords(collection?.items);
  if (items.length === 0) return <EmptyState text="No itineraries added to your wishlist" />;
  // Positions serve as keys, so two stories with the same name don't clash. The footer's padding
  // of 64 leaves room for the right column, which hangs lower than the list's layout knows.
  return (
    <FlatList
      data={items}
      numColumns={2}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item: { name, image, batchId }, index }) => (
        <WidgetBoundary data={name}>
          <StoryCard name={name} image={image} index={index} onPress={() => onPressStory(batchId)} />
        </WidgetBoundary>
      )}
      ListHeaderComponent={
        collection?.title ? (
          <Row alignItems="center" gap={8} margin={16} marginBottom={0}>
            <Icon name="Star" width={16} fill="brand" />
            <Text role="heading" variant="heading" flexShrink={1} color="textPrimary">
              {collection.title}
            </Text>
          </Row>
        ) : null
      }
      ListFooterComponent={
        <Box paddingTop={64}>
          <FindCoinWidget tabName={tabName} />
        </Box>
      }
      columnWrapperStyle={styles.row}
    />
  );
}

interface StoryCardProps {
  name: string;
  image: string;
  /**
   * Counted across the whole list, from 0: even positions are in the left column, odd ones in the
   * right.
   */
  index: number;
  onPress: () => void;
}

function StoryCard({ name, image, index, onPress }: StoryCardProps) {
  // The 48 stands for the row's padding of 16 on both sides and the gap of 16. A window of 400
  // gives cards of 176; the row's style has to change along with it.
  const { width } = useWindowSize();
  // Shared by both addresses, so the thumbnail has the same crop as the picture and differs only
  // in its DPR.
  const sized = { src: image, imgFactor: 'h=156&crop=fit' };
  // The offset of 24 moves the card without changing the room it takes, so rows keep their height.
  // The first eight cards, four rows, load their pictures with high priority.
  return (
    <Touchable
      top={index % 2 ? 24 : 0}
      width={(width - 48) / 2}
      borderRadius={12}
      overflow="hidden"
      onPress={onPress}
    >
      <ProgressiveImage
        source={{ uri: getImgixUrl(sized) }}
        thumbnailSource={{ uri: getImgixUrl({ ...sized, DPR: 0.001 }) }}
        priority={index < 8 ? 'high' : 'normal'}
        containerStyle={styles.picture}
      />
      <LinearGradient colors={[theme.colors.primary003, theme.colors.primary004]} padding={12}>
        <Text variant="semiBold" numberOfLines={1} color="textInverse">
          {name}
        </Text>
      </LinearGradient>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { gap: 16, marginTop: 16, paddingHorizontal: 16 },
  picture: { height: 156 },
});

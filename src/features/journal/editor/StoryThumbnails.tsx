/*
 * Shows a story's pictures as a strip of square tiles, or a single tile for adding images when
 * there are none. Uploaded and pending pictures are joined into one list of elements, which is
 * then wrapped in tiles. As an observer, the component renders again when observable store data
 * that it reads here changes.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { PickedImage } from '#/features/journal/PickedImage';
import { GradientBoxCarousel } from '#/features/shared/feedWidgets/GradientBoxCarousel';
import { rootStore } from '#/stores/rootStore';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { CONSTANT_black2, CONSTANT_shade5 } from '#/ui/tokens/colors';
import { CONSTANT_addImageIcon } from '#/ui/tokens/glyphNames';

interface StoryThumbnailsProps {
  pageId: string;
  storyId: string;
  /**
   * Called by the add tile and by the picture tiles alike, without telling which one was pressed.
   */
  onPress: () => void;
}

/** The story's photos, then those that are still being uploaded. */
export const StoryThumbnails = observer(function StoryThumbnails({
  pageId,
  storyId,
  onPress,
}: StoryThumbnailsProps) {
  const { journalStore } = rootStore;
  // The order decides the labels: with two uploaded pictures and one pending, the pending one is
  // "Image 3".
  const pictures = [
    ...journalStore
      .getImagesById({ pageId, storyId })
      .map(({ imageId, imageUrl }) => (
        <SmartImage key={imageId} source={{ uri: imageUrl }} style={StyleSheet.absoluteFill} />
      )),
    ...journalStore
      .getPendingImages(storyId)
      .map((picked, index) => <PickedImage key={index} picked={picked} />),
  ];

  return (
    <GradientBoxCarousel firstMargin={24} containerStyle={styles.strip}>
      {pictures.length === 0 && (
        <Touchable aria-label="Add images" style={styles.tile} onPress={onPress}>
          <FontIcon name={CONSTANT_addImageIcon} size={24} color={CONSTANT_black2} />
        </Touchable>
      )}
      {pictures.map((picture, index) => (
        <Touchable key={index} aria-label={`Image ${index + 1}`} style={styles.tile} onPress={onPress}>
          {picture}
        </Touchable>
      ))}
    </GradientBoxCarousel>
  );
});

/**
 * The tile sets the size, and an uploaded picture fills it by absolute positioning. The strip
 * doesn't shrink when its neighbours need room.
 */
const styles = StyleSheet.create({
  strip: { flexShrink: 0, marginVertical: 12 },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 60,
    height: 60,
    backgroundColor: CONSTANT_shade5,
  },
});

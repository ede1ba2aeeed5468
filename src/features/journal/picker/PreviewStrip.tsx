/*
 * Draws a row of cards, each with buttons for its photo. Stored images can be deleted, while
 * selected ones can be cropped or shown whole. Cropping and deleting are passed to the parent, but
 * the switch for showing a photo whole changes the selection directly. When the selection grows,
 * the row scrolls to its end, where the new card stands.
 */
import { useEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, type ScrollView } from 'react-native';

import { PickedImage } from '#/features/journal/PickedImage';
import { recordJournalClick } from '#/features/journal/recordJournalClick';
import { GradientBoxCarousel } from '#/features/shared/feedWidgets/GradientBoxCarousel';
import { useWindowSize } from '#/platform/display/window';
import type { LibraryPhoto } from '#/platform/photos/Photo';
import type { JournalImage } from '#/stores/records/Journal';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { CONSTANT_containIcon, CONSTANT_cropIcon, CONSTANT_trashCanIcon } from '#/ui/tokens/glyphNames';
import { CONSTANT_journalImagePicker } from '#/ui/tokens/layout';

import { PreviewControlButton } from './PreviewControlButton';
import { SelectionPositionBadge } from './SelectionPositionBadge';
import { photoOf, type Selection } from './useSelection';

interface PreviewStripProps {
  storedImages: readonly JournalImage[];
  selection: Selection;
  onCrop: (photo: LibraryPhoto) => void;
  onDelete: (imageId: string) => void;
}

/** The story's photos as they will be framed: those that it has, then those that are selected. */
export function PreviewStrip({ storedImages, selection, onCrop, onDelete }: PreviewStripProps) {
  const strip = useRef<ScrollView>(null);
  const count = selection.images.length;
  // Starts with the present count, so a strip that mounts with a selection doesn't scroll.
  const formerCount = useRef(count);

  useEffect(() => {
    // Going from 3 photos to 2 leaves the strip where it is.
    const hasGrown = count > formerCount.current;
    formerCount.current = count;
    if (!hasGrown) return;
    // The wait gives the new card time to be laid out, without which the scrolling could stop at
    // the former end. The ref is read only then, as the strip isn't rendered before the first
    // photo.
    const timer = setTimeout(() => strip.current?.scrollToEnd(), 300);
    // Another change within the wait cancels this scroll, and so does unmounting.
    return () => clearTimeout(timer);
  }, [count]);

  // Stands below the hooks, which have to run on every render.
  if (storedImages.length + count === 0) return null;
  return (
    <GradientBoxCarousel scrollRef={strip} firstMargin={16} containerStyle={styles.strip}>
      {storedImages.map(({ imageId, imageUrl, contained }, index) => (
        <ImagePreviewCard
          key={imageId}
          picture={
            <SmartImage
              source={{ uri: imageUrl }}
              resizeMode={contained ? 'contain' : 'cover'}
              style={StyleSheet.absoluteFill}
            />
          }
        >
          <PreviewControlButton
            label={`Delete image ${index + 1}`}
            icon={CONSTANT_trashCanIcon}
            onPress={() => onDelete(imageId)}
          />
        </ImagePreviewCard>
      ))}
      {selection.images.map((selected, index) => {
        // A crop and isContain can both be set. The photo is then shown whole, and the crop button
        // counts as off.
        const { croppedImage, isContain } = selected;
        const photo = photoOf(selected);
        // With 2 stored images, the first selected photo is number 3, just as numberOf tells the
        // grid.
        const number = storedImages.length + index + 1;
        return (
          <ImagePreviewCard key={photo.uri} number={number} picture={<PickedImage picked={selected} />}>
            <PreviewControlButton
              label={`Crop image ${number}`}
              icon={CONSTANT_cropIcon}
              isOn={croppedImage !== '' && !isContain}
              onPress={() => onCrop(photo)}
            />
            <PreviewControlButton
              label={`Show image ${number} whole`}
              icon={CONSTANT_containIcon}
              isOn={isContain}
              onPress={() => {
                recordJournalClick('imagePickerContain');
                // Only isContain is replaced, so an earlier crop is kept and applies again once
                // this is switched off.
                selection.frame(photo, { isContain: !isContain });
              }}
            />
          </ImagePreviewCard>
        );
      })}
    </GradientBoxCarousel>
  );
}

/**
 * The picture is rendered first, so that the buttons at the bottom and the badge lie over it.
 */
function ImagePreviewCard({
  picture,
  number,
  children,
}: {
  picture: ReactNode;
  /**
   * Left out for stored images: they count in the numbering but carry no badge.
   */
  number?: number;
  children: ReactNode;
}) {
  const { selectedImageWidth, selectedImageHeight } = CONSTANT_journalImagePicker;
  // In a window 320 wide a card takes at most 256, which leaves room for a part of its neighbour.
  const width = Math.min(selectedImageWidth, 0.8 * useWindowSize().width);
  return (
    <Box justifyContent="flex-end" width={width} height={selectedImageHeight} backgroundColor="divider">
      {picture}
      <Row gap={12} padding={8}>
        {children}
      </Row>
      {number !== undefined && <SelectionPositionBadge number={number} />}
    </Box>
  );
}

/**
 * Without flexShrink 0, the strip could be squeezed when the grid below it needs space.
 */
const styles = StyleSheet.create({ strip: { flexShrink: 0, marginTop: 8 } });

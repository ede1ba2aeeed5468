/*
 * Draws a horizontal row of square pictures and scrolls so that the current one sits in the middle
 * where it can. The parent owns `current`: a press only reports an index through `onSelect`, and
 * the frame and the scroll follow once the new value comes back as a prop.
 */
import { memo, useEffect, useRef } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { getImgixUrl } from '#/ui/common/images/getImgixUrl';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Pressable } from '#/ui/primitives/Pressable';
import { toggleState } from '#/ui/primitives/toggleState';

import type { SliderImage } from './PictureList';

interface ThumbnailStripProps {
  images: readonly SliderImage[];
  current: number;
  /** The width of the whole strip. */
  width: number;
  onSelect: (index: number) => void;
}

/**
 * The scroll offset, the list's item layout and the drawn thumbnails all build on these numbers,
 * so a size changed in one place alone would make the strip scroll to the wrong spot.
 */
const SIZE = 80;
const GAP = 10;
const STEP = SIZE + GAP;

/** Small pictures that lead to the large ones. The current one is framed and stays in sight. */
export function ThumbnailStrip({ images, current, width, onSelect }: ThumbnailStripProps) {
  const list = useRef<FlatList>(null);
  useEffect(() => {
    // The content begins with one GAP of padding. For index 3 the middle lies at 10 + 3 * 90 + 40
    // = 320, which in a strip 300 wide gives offset 170. Index 0 gives 50 - 150 = -100, held at 0.
    const middle = GAP + current * STEP + SIZE / 2;
    list.current?.scrollToOffset({ offset: Math.max(0, middle - width / 2) });
  }, [current, width]);

  return (
    <FlatList
      ref={list}
      data={images}
      extraData={current}
      horizontal
      renderItem={({ item, index }) => (
        <Thumbnail
          src={typeof item === 'string' ? item : item.image}
          label={`Show picture ${index + 1} of ${images.length}`}
          isCurrent={index === current}
          index={index}
          onSelect={onSelect}
        />
      )}
      keyExtractor={(_, index) => String(index)}
      getItemLayout={(_, index) => ({ length: STEP, offset: STEP * index, index })}
      initialNumToRender={6}
      windowSize={3}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.content}
    />
  );
}

interface ThumbnailProps {
  src: string;
  label: string;
  index: number;
  isCurrent: boolean;
  onSelect: (index: number) => void;
}

/**
 * Takes `index` and `onSelect` apart instead of a ready closure, so that `memo` can skip
 * thumbnails whose props are unchanged, provided the parent keeps `onSelect` stable.
 */
const Thumbnail = memo(function Thumbnail({ src, label, index, isCurrent, onSelect }: ThumbnailProps) {
  return (
    <Pressable
      aria-label={label}
      {...toggleState(isCurrent)}
      onPress={() => onSelect(index)}
      width={SIZE}
      height={SIZE}
      marginRight={GAP}
      borderRadius={16}
      borderWidth={isCurrent ? 4 : 0.75}
      borderColor={isCurrent ? '#FFA500' : 'white'}
      overflow="hidden"
    >
      <SmartImage
        source={{ uri: getImgixUrl({ src, imgFactor: `h=${SIZE}&w=${SIZE}&cop=fit` }) }}
        style={StyleSheet.absoluteFill}
      />
    </Pressable>
  );
});

const styles = StyleSheet.create({
  strip: { flexGrow: 0, height: SIZE },
  content: { paddingHorizontal: GAP },
});

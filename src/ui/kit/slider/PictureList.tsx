/*
 * Lays pictures of one fixed size side by side in a horizontal FlatList that snaps from one to the
 * next. The `step` from one picture to the next ties the parts together: the item offsets, the
 * snapping and the index worked out in `follow` all rest on it, so they must agree. The parent
 * gets hold of the list through `ref`.
 */
import { memo, useCallback, type Ref } from 'react';
import {
  FlatList,
  StyleSheet,
  View,
  type FlatListProps,
  type GestureResponderEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import { clamp } from '#/foundation/utils/clamp';
import type { ProgressiveImageProps } from '#/ui/common/images/ProgressiveImage';

import { SlidePicture } from './SlidePicture';

export interface SliderPicture {
  image: string;
  onPress?: (event: GestureResponderEvent) => void;
}

export type SliderImage = string | SliderPicture;

export interface PictureListProps {
  images: readonly SliderImage[];
  size: { width: number; height: number };
  separatorWidth: number;
  scrollEnabled: boolean;
  /**
   * flatListProps is split off and spread last on the list, so an onScroll in it replaces `follow`
   * and onSwipe is no longer called. The other props go to the pictures.
   */
  imageProps?: Partial<ProgressiveImageProps> & { flatListProps?: Partial<FlatListProps<SliderImage>> };
  /** The user swiped to a picture. */
  onSwipe?: (index: number) => void;
  ref: Ref<FlatList>;
}

/** Only the pictures beside the current one exist, however many there are. */
export const PictureList = memo(function PictureList({
  images,
  size,
  separatorWidth,
  scrollEnabled,
  imageProps: { flatListProps, ...imageProps } = {},
  onSwipe,
  ref,
}: PictureListProps) {
  // With pictures 300 wide and separators of 10, the third picture starts at 620. Offsets known in
  // this way let the list scroll to a picture that hasn't been drawn yet.
  const step = size.width + separatorWidth;
  // Kept between drawings because a new function would be a new component type to React, which
  // would then mount the separators afresh.
  const Separator = useCallback(() => <View style={{ width: separatorWidth }} />, [separatorWidth]);

  function follow({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) {
    // The first picture of which a quarter is still to be seen.
    const index = Math.ceil(contentOffset.x / step - 0.75);
    // With a step of 300, an offset of 200 gives ceil(-0.08), so still the first picture, and 240
    // gives ceil(0.05), the second. This runs on scroll events, so one swipe can tell the same
    // index several times.
    onSwipe?.(clamp(index, 0, images.length - 1));
  }

  return (
    <FlatList
      ref={ref}
      data={images}
      horizontal
      renderItem={({ item, index }) => (
        <SlidePicture picture={item} index={index} count={images.length} size={size} {...imageProps} />
      )}
      keyExtractor={(_, index) => String(index)}
      getItemLayout={(_, index) => ({ length: size.width, offset: step * index, index })}
      ItemSeparatorComponent={separatorWidth ? Separator : undefined}
      initialNumToRender={3}
      maxToRenderPerBatch={3}
      windowSize={5}
      scrollEnabled={scrollEnabled}
      pagingEnabled
      snapToInterval={step}
      disableIntervalMomentum
      decelerationRate="fast"
      bounces={false}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={32}
      onScroll={follow}
      style={StyleSheet.absoluteFill}
      {...flatListProps}
    />
  );
});

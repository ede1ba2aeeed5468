import { useMemo, useState, type ReactNode } from 'react';
import type { LayoutChangeEvent, PointerEvent } from 'react-native';

import { useWindowSize } from '#/platform/display/window';
import { Box, type BoxProps } from '#/ui/primitives/Box';
import type { IconProps } from '#/ui/primitives/Icon';

import { PictureCount, type PictureCountProps } from './slider/PictureCount';
import { PictureList, type PictureListProps, type SliderImage } from './slider/PictureList';
import { PositionDots } from './slider/PositionDots';
import { SlidePicture } from './slider/SlidePicture';
import { SliderArrow } from './slider/SliderArrow';
import { ThumbnailStrip } from './slider/ThumbnailStrip';
import { useSlides } from './slider/useSlides';

export interface MiniImageSliderProps extends BoxProps {
  images?: readonly SliderImage[];
  /** The index of the picture that is shown first */
  active?: number;
  /** Receives the index of the picture that has become the current one. */
  onChange?: (index: number) => void;
  /** Changes pictures by itself. One that the user swipes to doesn't become the current one. */
  autoplay?: boolean;
  /** How long each picture stays, in milliseconds */
  autoplayDuration?: number;
  /** Drawn over the pictures */
  children?: ReactNode;
  imageProps?: PictureListProps['imageProps'];
  separatorWidth?: number;
  scrollEnabled?: boolean;
  /**
   * Shows just the first picture, which is much cheaper. Once given, it stays under the others so that
   * nothing flashes.
   */
  isStill?: boolean;
  /** Shows the current picture's number, as "2/5". */
  showImageCount?: boolean;
  imageCountProps?: PictureCountProps;
  hideDots?: boolean;
  /** The strip of dots */
  navigationProps?: BoxProps;
  /** Each of the dots */
  sliderCounterProps?: BoxProps;
  /** Shows arrows while a mouse is over the pictures. */
  showArrow?: boolean;
  leftArrowProps?: BoxProps;
  rightArrowProps?: BoxProps;
  leftIconProps?: Partial<IconProps>;
  rightIconProps?: Partial<IconProps>;
  thumbnailProps?: { showThumbnail?: boolean };
  /** The box around the pictures and the thumbnails */
  warpperProps?: BoxProps;
}

/** Pictures side by side, one of which is seen at a time. */
export function MiniImageSlider({
  images: givenImages,
  active = 0,
  onChange,
  autoplay = false,
  autoplayDuration = 5000,
  children,
  imageProps,
  separatorWidth = 0,
  scrollEnabled = true,
  isStill,
  showImageCount = false,
  imageCountProps,
  hideDots = false,
  navigationProps,
  sliderCounterProps,
  showArrow = false,
  leftArrowProps,
  rightArrowProps,
  leftIconProps,
  rightIconProps,
  thumbnailProps,
  warpperProps,
  ...frameProps
}: MiniImageSliderProps) {
  // The back end's lists may hold gaps.
  const images = useMemo<readonly SliderImage[]>(
    () => (Array.isArray(givenImages) ? givenImages.filter(Boolean) : []),
    [givenImages],
  );
  const windowSize = useWindowSize();
  const [size, setSize] = useState({
    width: typeof frameProps.width === 'number' ? frameProps.width : windowSize.width,
    height: typeof frameProps.height === 'number' ? frameProps.height : windowSize.height,
  });
  const count = images.length;
  const { list, current, goTo, follow } = useSlides({
    count,
    step: size.width + separatorWidth,
    active,
    onChange,
    autoplay,
    autoplayDuration,
  });
  const [hasMouse, setHasMouse] = useState(false);

  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    const width = Math.round(layout.width);
    const height = Math.round(layout.height);
    if (width !== size.width || height !== size.height) setSize({ width, height });
  }

  return (
    <Box {...warpperProps}>
      <Box
        alignSelf="center"
        borderRadius={4}
        {...frameProps}
        overflow="hidden"
        onLayout={measure}
        onPointerEnter={({ nativeEvent }: PointerEvent) => setHasMouse(nativeEvent.pointerType === 'mouse')}
        onPointerLeave={() => setHasMouse(false)}
      >
        {isStill !== undefined && images[0] ? (
          <Box aria-hidden={!isStill}>
            <SlidePicture
              picture={images[0]}
              index={0}
              count={count}
              size={size}
              thumbnailSource={undefined}
            />
          </Box>
        ) : null}
        {!isStill && (
          <PictureList
            ref={list}
            images={images}
            size={size}
            separatorWidth={separatorWidth}
            scrollEnabled={scrollEnabled}
            imageProps={imageProps}
            onSwipe={follow}
          />
        )}
        {showArrow && hasMouse && current > 0 && (
          <SliderArrow
            to="previous"
            iconProps={leftIconProps}
            {...leftArrowProps}
            onPress={() => goTo(current - 1)}
          />
        )}
        {showArrow && hasMouse && current < count - 1 && (
          <SliderArrow
            to="next"
            iconProps={rightIconProps}
            {...rightArrowProps}
            onPress={() => goTo(current + 1)}
          />
        )}
        {children}
        {showImageCount && count > 1 && <PictureCount {...imageCountProps} current={current} count={count} />}
        {!hideDots && count > 1 && (
          <PositionDots
            current={current}
            count={count}
            dotProps={sliderCounterProps}
            // The same room on both sides, or the number of the picture covers the last dots.
            marginHorizontal={showImageCount ? 64 : 20}
            {...navigationProps}
          />
        )}
      </Box>
      {thumbnailProps?.showThumbnail && (
        <ThumbnailStrip images={images} current={current} width={size.width} onSelect={goTo} />
      )}
    </Box>
  );
}

/*
 * Turns touches into changes of a crop rectangle and draws the photo so that this rectangle fills
 * a frame as wide as the window less its margins. The rectangle is in pixels of the photo and is
 * owned by the parent. Each move of the fingers is compared with the grip before it, and the
 * difference goes to onChange as a function of the former crop. The new crop then comes back as a
 * prop and shifts or enlarges the picture.
 */
import { useRef } from 'react';
import { StyleSheet, type GestureResponderEvent } from 'react-native';

import { useWindowSize } from '#/platform/display/window';
import { Picture } from '#/platform/media/Picture';
import type { CropRect, LibraryPhoto } from '#/platform/photos/Photo';
import { displayUriOf } from '#/platform/photos/photoLibrary';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_darkOverlayAlpha } from '#/ui/tokens/colors';

import { moveCrop, widestCrop, zoomCrop } from './cropGeometry';

interface CropFrameProps {
  photo: LibraryPhoto;
  crop: CropRect;
  onChange: (change: (crop: CropRect) => CropRect) => void;
}

const MARGIN = 24;
const shade = CONSTANT_darkOverlayAlpha(0.6);

/** Where the fingers are, and how far apart. */
function readGrip({ nativeEvent: { touches } }: GestureResponderEvent) {
  // With one finger, the second falls back to the first, so the centre is that finger and the
  // spread is 0.
  const [first, second = first] = touches;
  if (!first || !second) return undefined;
  return {
    fingers: touches.length,
    x: (first.pageX + second.pageX) / 2,
    y: (first.pageY + second.pageY) / 2,
    spread: Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY),
  };
}

/** A fixed frame, under which the photo is dragged and pinched. */
export function CropFrame({ photo, crop, onChange }: CropFrameProps) {
  const frameWidth = useWindowSize().width - 2 * MARGIN;
  // Screen points per pixel of the photo: in a window 375 wide, a crop of 540 gives 327 / 540,
  // about 0.61. A crop half as wide doubles it.
  const scale = frameWidth / crop.width;
  const lastGrip = useRef<ReturnType<typeof readGrip>>(undefined);

  function follow(event: GestureResponderEvent) {
    const last = lastGrip.current;
    const grip = readGrip(event);
    lastGrip.current = grip;
    // A finger that is added or lifted makes the centre jump. Such a grip is only stored as the
    // new start, or the photo would jump along.
    if (!grip || grip.fingers !== last?.fingers) return;
    onChange((former) => {
      // Fingers that go right uncover what lies to the left, so the crop moves against them.
      const moved = moveCrop(photo, former, (last.x - grip.x) / scale, (last.y - grip.y) / scale);
      // A spread that grows from 100 to 200 gives the factor 2. One finger has the spread 0, by
      // which nothing can be divided.
      return last.spread > 0 ? zoomCrop(photo, moved, grip.spread / last.spread) : moved;
    });
  }

  // The picture keeps its size and is transformed, since a new size would decode the photo again.
  const baseScale = frameWidth / widestCrop(photo).width;
  // The scaling applies to the picture before the shifts do, so these are in screen points and
  // must not be multiplied by it.
  const picture = {
    position: 'absolute',
    width: photo.width * baseScale,
    height: photo.height * baseScale,
    transformOrigin: 'top left',
    transform: [
      { translateX: -crop.x * scale },
      { translateY: -crop.y * scale },
      { scale: scale / baseScale },
    ],
  } as const;

  // The upper shade needs its zIndex, since the picture comes later and would cover it where it
  // reaches above the frame.
  return (
    <Box
      role="img"
      aria-label="The photo in its frame"
      flex={1}
      style={styles.area}
      onStartShouldSetResponder={() => true}
      onResponderGrant={(event) => void (lastGrip.current = readGrip(event))}
      onResponderMove={follow}
    >
      <Box flex={1} pointerEvents="none">
        <Box flex={1} zIndex={1} backgroundColor={shade} />
        <Box height={crop.height * scale}>
          <Box position="absolute" top={0} left={MARGIN}>
            <Picture source={displayUriOf(photo.uri)} accessibilityLabel="" loading="eager" style={picture} />
          </Box>
          <Box flex={1} borderLeftWidth={MARGIN} borderRightWidth={MARGIN} borderColor={shade}>
            <Box flex={1} borderWidth={1} borderColor="textInverse" />
          </Box>
        </Box>
        <Box flex={1} backgroundColor={shade} />
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({ area: { overflow: 'hidden', userSelect: 'none' } });

/*
 * Covers a square with an image and lets a finger rub it away. Each touch extends an SVG path that
 * is drawn in black into a mask, and black parts of a mask hide the cover. The same movement goes
 * to a coverage counter, which tells how much is gone. Once that passes the threshold, lifting the
 * finger calls `onReveal`; the layer doesn't remove itself, so its owner has to do that.
 */
import { useId, useRef, useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';
import Svg, { Defs, G, Image, Mask, Path, Rect } from 'react-native-svg';

import { ignoreClickAfterDrag } from '#/platform/display/clickAfterDrag';

import { createCoverage, type Point } from './createCoverage';

interface ScratchCardLayerProps {
  /** The side of the square that it covers. */
  size: number;
  /**
   * Used both for the drawn stroke and for the counted share, so that the two agree.
   */
  brushSize: number;
  /** The share that must be scratched away, in per cent. */
  threshold: number;
  imageUrl: string;
  /**
   * Lies under the image, so the content stays covered while the image is loading.
   */
  placeholderColor: string;
  /** The finger was lifted after enough was scratched away. */
  onReveal: () => void;
}

/** A cover that a finger rubs away. */
export function ScratchCardLayer({
  size,
  brushSize,
  threshold,
  imageUrl,
  placeholderColor,
  onReveal,
}: ScratchCardLayerProps) {
  // React's ids may hold characters that don't work inside `url(#…)`, so these are stripped. An id
  // of its own keeps two cards from sharing a mask.
  const maskId = `scratches${useId().replace(/\W/g, '')}`;
  const [strokes, setStrokes] = useState('');
  // Kept for the life of the layer, so a later change of `size` or `brushSize` doesn't reach it.
  const [coverage] = useState(() => createCoverage(size, brushSize));
  // A ref, because the next touch event may come before a new render and must still see the last
  // point.
  const lastPoint = useRef<Point>(undefined);
  const isDone = useRef(false);

  // Touching at 0,25 gives 'M0,25L0,25', a dot thanks to the round line caps, and moving to 250,25
  // adds 'L250,25'. `from` is read before the ref is overwritten, and the state updater relies on
  // that copy since it may run later.
  function scratch({ nativeEvent }: GestureResponderEvent) {
    const to = { x: Math.round(nativeEvent.locationX), y: Math.round(nativeEvent.locationY) };
    const from = lastPoint.current;
    lastPoint.current = to;
    setStrokes((before) => `${before}${from ? '' : `M${to.x},${to.y}`}L${to.x},${to.y}`);
    // The mark is never taken back, so once enough is gone every further lift calls `onReveal`
    // again.
    if (coverage.brush(from ?? to, to) > threshold) isDone.current = true;
  }

  // Also runs when the system takes the touch away. Forgetting the last point makes the next touch
  // start a new stroke instead of a line across the card.
  function lift() {
    lastPoint.current = undefined;
    ignoreClickAfterDrag();
    if (isDone.current) onReveal();
  }

  // Rubbing needs a pointer, so Enter and the space bar reveal at once, whatever has been
  // scratched. The accessibility action does the same.
  const keyboard = {
    onKeyDown: ({ key }: { key: string }) => (key === 'Enter' || key === ' ') && onReveal(),
  };

  return (
    <View
      {...keyboard}
      accessible
      role="button"
      aria-label="Scratch card"
      accessibilityActions={[{ name: 'activate' }]}
      onAccessibilityAction={onReveal}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={scratch}
      onResponderMove={scratch}
      onResponderRelease={lift}
      onResponderTerminate={lift}
      style={styles.layer}
    >
      <Svg width={size} height={size}>
        <Defs>
          <Mask id={maskId} maskUnits="userSpaceOnUse" x={0} y={0} width={size} height={size}>
            <Rect width={size} height={size} fill="white" />
            {strokes ? (
              <Path
                d={strokes}
                fill="none"
                stroke="black"
                strokeWidth={brushSize}
                strokeLinecap="round"
                strokeLinejoin="round"
              />
            ) : null}
          </Mask>
        </Defs>
        <G mask={`url(#${maskId})`}>
          <Rect width={size} height={size} fill={placeholderColor} />
          <Image href={{ uri: imageUrl }} width={size} height={size} preserveAspectRatio="xMidYMid slice" />
        </G>
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  // Touches are measured from the view that they hit, so that must not be a part of the drawing.
  layer: { position: 'absolute', top: 0, left: 0, pointerEvents: 'box-only' },
});

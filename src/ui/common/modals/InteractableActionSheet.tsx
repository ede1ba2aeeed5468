import { useEffect, useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import { Animated, Keyboard, StyleSheet, View } from 'react-native';

import { useBackButton } from '#/foundation/navigation/useBackButton';
import { takeFocus } from '#/platform/display/takeFocus';
import { useWindowSize } from '#/platform/display/window';
import { Box } from '#/ui/primitives/Box';
import { Pressable } from '#/ui/primitives/Pressable';

import { useSnapping } from './useSnapping';

/** Where a sheet can rest. */
export const ISnapPointsEnum = { maximized: 0, open: 1, minimized: 2 } as const;
export type SnapPoint = (typeof ISnapPointsEnum)[keyof typeof ISnapPointsEnum];

export interface ActionSheetHandle {
  snapTo: (target: { index: SnapPoint }) => void;
}

interface InteractableActionSheetProps {
  /** What the sheet is about, for screen readers. */
  'aria-label': string;
  interactableRef?: Ref<ActionSheetHandle>;
  /** The distance from the top of the screen to the upper edge of the open sheet. */
  panelViewablePosition?: number;
  /** The same distance at first. By default the sheet starts below the screen. */
  panelStartingPosition?: number;
  /** The same distance while the sheet is maximized. */
  maxHeight?: number;
  onSnap?: (index: SnapPoint) => void;
  children?: ReactNode;
}

/** Far enough below the screen to take the sheet's shadow along. */
const BELOW_SCREEN = 100;

/** A sheet that can be dragged between three places. Draw it last in the screen, which stays usable behind it. */
export function InteractableActionSheet({
  'aria-label': label,
  interactableRef,
  panelViewablePosition,
  panelStartingPosition,
  maxHeight = 0,
  onSnap,
  children,
}: InteractableActionSheetProps) {
  const { width, height } = useWindowSize();
  const closeButton = useRef<View>(null);
  const returnFocus = useRef<() => void>(undefined);
  const openPosition = panelViewablePosition ?? height * 0.25;
  const { index, top, snapTo, dragging, isOut } = useSnapping({
    positions: [maxHeight, openPosition, height + BELOW_SCREEN],
    start: panelStartingPosition ?? height,
    screenHeight: height,
    onSnap(next) {
      moveFocus(next !== ISnapPointsEnum.minimized);
      onSnap?.(next);
    },
  });
  const isOpen = index !== ISnapPointsEnum.minimized;

  function moveFocus(isIn: boolean) {
    if (isIn && closeButton.current) returnFocus.current ??= takeFocus(closeButton.current);
    if (isIn) return;
    returnFocus.current?.();
    returnFocus.current = undefined;
  }

  useImperativeHandle(interactableRef, () => ({ snapTo: (target) => snapTo(target.index) }), [snapTo]);
  useBackButton(isOpen, () => snapTo(ISnapPointsEnum.minimized));
  useRoomForKeyboard(isOpen, snapTo);

  const darkness = top.interpolate({
    inputRange: [0, openPosition, height],
    outputRange: [0.9, 0.3, 0],
    extrapolate: 'clamp',
  });
  return (
    <View style={[styles.screen, isOut && styles.out]}>
      <Animated.View style={[styles.backdrop, { opacity: darkness }]} />
      <Animated.View
        {...dragging}
        role="dialog"
        aria-label={label}
        style={[styles.sheet, { width, height: height * 2, transform: [{ translateY: top }] }]}
      >
        <Pressable
          ref={closeButton}
          aria-label="Close"
          alignSelf="center"
          marginTop={16}
          width={40}
          height={8}
          borderRadius={3}
          backgroundColor="grey009"
          onPress={() => snapTo(ISnapPointsEnum.minimized)}
        />
        <Box>{children}</Box>
      </Animated.View>
    </View>
  );
}

function useRoomForKeyboard(isOpen: boolean, snapTo: (index: SnapPoint) => void) {
  useEffect(() => {
    if (!isOpen) return;
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => snapTo(ISnapPointsEnum.maximized)),
      Keyboard.addListener('keyboardDidHide', () => snapTo(ISnapPointsEnum.open)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, [isOpen, snapTo]);
}

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'box-none' },
  out: { display: 'none' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: '#000000', pointerEvents: 'none' },
  sheet: {
    position: 'absolute',
    top: 0,
    borderRadius: 30,
    backgroundColor: '#FFFFFF',
    overflow: 'hidden',
  },
});

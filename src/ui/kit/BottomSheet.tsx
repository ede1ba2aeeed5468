import type { ReactNode } from 'react';
import { Animated, StyleSheet, View, type ModalProps } from 'react-native';

import { KeyboardAvoidingView } from '#/platform/display/KeyboardAvoidingView';
import { Modal } from '#/platform/display/Modal';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import type { Color } from '#/ui/primitives/StyleProps';
import { useNativeProps } from '#/ui/primitives/useNativeProps';
import { bottomSheet } from '#/ui/theme/bottomSheet';

import { DragStrip } from './sheet/DragStrip';
import { useSheetDrag } from './sheet/useSheetDrag';
import { useSheetMotion } from './sheet/useSheetMotion';

export interface BottomSheetProps extends Omit<
  ModalProps,
  'visible' | 'children' | 'style' | 'transparent' | 'onRequestClose' | 'backdropColor'
> {
  visible: boolean;
  /** The sheet has closed, whoever wanted it. A sheet that is drawn closed at first says so too. */
  onClose?: () => void;
  /** As with the durations and `onClose`, only the value at the first render counts. */
  height?: number;
  openDuration?: number;
  closeDuration?: number;
  closeOnClickAway?: boolean;
  closeOnBackPress?: boolean;
  closeOnDragDown?: boolean;
  /** Otherwise the sheet can be dragged wherever it is touched. */
  dragFromTopOnly?: boolean;
  enableKeyboardAvoidingView?: boolean;
  /** `height` counts in the space that the phone's own bar takes at the bottom. */
  handleBottomSheetBottom?: boolean;
  /** The colour of the strip by which the sheet is dragged */
  backgroundColor?: Color;
  children?: ReactNode;
}

/** A panel that rises from the bottom of the screen. */
export function BottomSheet({
  visible,
  onClose,
  height = 300,
  openDuration = 300,
  closeDuration = 200,
  closeOnClickAway = true,
  closeOnBackPress = true,
  closeOnDragDown = true,
  dragFromTopOnly = false,
  enableKeyboardAvoidingView = true,
  handleBottomSheetBottom = false,
  backgroundColor,
  children,
  ...modalProps
}: BottomSheetProps) {
  const insets = useEdgeInsets();
  const motion = useSheetMotion(visible, {
    height: handleBottomSheetBottom ? height : height + insets.bottom,
    openDuration,
    closeDuration,
    onClose,
  });
  const drag = useSheetDrag(motion.offset, () => motion.close({ closeDuration, onClose }));
  const isDraggable = closeOnDragDown && !dragFromTopOnly;
  // A mouse would mark text instead of dragging the sheet.
  const { style: look } = useNativeProps(bottomSheet.default, {
    userSelect: isDraggable ? 'none' : undefined,
  });

  return (
    <Modal
      transparent
      animationType="fade"
      {...modalProps}
      visible={motion.isShown}
      onRequestClose={() => closeOnBackPress && motion.close()}
    >
      <KeyboardAvoidingView
        enabled={enableKeyboardAvoidingView}
        style={[styles.screen, { paddingTop: insets.top }]}
      >
        <View
          testID="backdrop"
          style={StyleSheet.absoluteFill}
          onStartShouldSetResponder={() => closeOnClickAway}
          onResponderRelease={() => motion.close()}
        />
        <Animated.View
          {...(isDraggable && drag)}
          style={[
            look,
            styles.sheet,
            {
              height: motion.height,
              paddingBottom: insets.bottom,
              transform: [{ translateY: motion.offset }],
            },
          ]}
        >
          {closeOnDragDown && (
            <DragStrip
              {...(dragFromTopOnly && drag)}
              backgroundColor={backgroundColor}
              onPress={() => motion.close()}
            />
          )}
          {children}
        </Animated.View>
      </KeyboardAvoidingView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end', backgroundColor: '#00000077' },
  // Above a keyboard there may be less room than the sheet would take.
  sheet: { flexShrink: 1 },
});

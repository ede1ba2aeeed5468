import type { ReactNode, Ref } from 'react';
import {
  Pressable as NativePressable,
  StyleSheet,
  View,
  type GestureResponderEvent,
  type PressableProps as NativeProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import type { ViewStyleProps } from './StyleProps';
import { useNativeProps } from './useNativeProps';

export interface PressableProps
  extends Omit<NativeProps, keyof ViewStyleProps | 'children' | 'style' | 'disabled'>, ViewStyleProps {
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** How it looks while a finger is on it: faded, unless this says otherwise. */
  pressedStyle?: ViewStyle;
  children?: ReactNode;
  ref?: Ref<View>;
}

/**
 * Whatever can be pressed. It is named by the text in it, or by `aria-label`; a drawing smaller than a fingertip
 * takes presses from around it too. What holds buttons can't be a button itself: give such a card the role "link".
 */
export function Pressable({
  children,
  disabled = false,
  pressedStyle = styles.pressed,
  ...props
}: PressableProps) {
  const { style, ...native } = useNativeProps(props);
  return (
    <NativePressable
      role="button"
      {...native}
      {...(!disabled && keyboard(props.role, props.onPress))}
      disabled={disabled}
      style={({ pressed }) => [disabled && styles.disabled, style, pressed && pressedStyle]}
    >
      <View collapsable={false} style={styles.fingertip} />
      {children}
    </NativePressable>
  );
}

/** A browser presses buttons by itself. It leaves Enter on links to us, and the space bar on all other roles. */
function keyboard(role: PressableProps['role'], onPress: PressableProps['onPress']) {
  if (!role || role === 'button') return undefined;
  const key = role === 'link' ? 'Enter' : ' ';
  return {
    onKeyDown(event: GestureResponderEvent & { key?: string; repeat?: boolean }) {
      if (event.key !== key || event.target !== event.currentTarget) return;
      event.preventDefault();
      if (!event.repeat) onPress?.(event);
    },
  };
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
  disabled: { opacity: 0.5 },
  fingertip: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: '100%',
    height: '100%',
    minWidth: 44,
    minHeight: 44,
    transform: [{ translateX: '-50%' }, { translateY: '-50%' }],
  },
});

import type { PropsWithChildren } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { hideKeyboard } from '#/platform/display/keyboard';

/** Puts the keyboard away when it is tapped beside what can be pressed in it. */
export function DismissKeyboardView({
  style,
  children,
}: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) {
  return (
    <View style={style} onStartShouldSetResponder={() => true} onResponderRelease={hideKeyboard}>
      {children}
    </View>
  );
}

import { KeyboardAvoidingView as NativeView, type KeyboardAvoidingViewProps } from 'react-native';

import { useIsKeyboardVisible } from './useIsKeyboardVisible';

/** Ends above the keyboard. React Native's own keeps some of its padding after an Android keyboard has closed. */
export function KeyboardAvoidingView({ enabled = true, ...props }: KeyboardAvoidingViewProps) {
  const isKeyboardVisible = useIsKeyboardVisible();
  return <NativeView behavior="padding" {...props} enabled={enabled && isKeyboardVisible} />;
}

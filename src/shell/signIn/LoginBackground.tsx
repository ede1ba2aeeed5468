/*
 * Fills the screen with a vertical gradient and keeps its children below the top inset and inside
 * a keyboard-avoiding area.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';

import { KeyboardAvoidingView } from '#/platform/display/KeyboardAvoidingView';
import { FocusAwareStatusBar } from '#/ui/common/layout/FocusAwareStatusBar';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { theme } from '#/ui/tokens/colors';

interface LoginBackgroundProps {
  colors?: readonly [string, string];
  children: ReactNode;
}

/**
 * Stands in when the route gives no gradient, as an undefined `colors` falls back to it.
 */
const greenToWhite = [theme.colors.green014, theme.colors.neutral001] as const;

export function LoginBackground({ colors = greenToWhite, children }: LoginBackgroundProps) {
  const { top } = useEdgeInsets();
  // The blend ends at 60% of the height; below that the second colour is plain.
  return (
    <LinearGradient colors={colors} locations={[0, 0.6]} style={{ flex: 1, paddingTop: top }}>
      <FocusAwareStatusBar />
      <KeyboardAvoidingView style={{ flex: 1 }}>{children}</KeyboardAvoidingView>
    </LinearGradient>
  );
}

import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

/** The browser turns it by itself, where the phone's half would keep the app's code busy with every frame. */
export function Turning({ children }: { children: ReactNode }) {
  return <View style={styles.turning}>{children}</View>;
}

const styles = StyleSheet.create({
  turning: {
    animationKeyframes: { from: { transform: 'rotate(360deg)' }, to: { transform: 'rotate(0deg)' } },
    animationDuration: '3s',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  } as ViewStyle,
});

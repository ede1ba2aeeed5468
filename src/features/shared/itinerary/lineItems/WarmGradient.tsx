import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { theme } from '#/ui/tokens/colors';

/** A background from pale yellow to peach, which fills its parent. */
export function WarmGradient() {
  return (
    <LinearGradient
      colors={[theme.colors.yellow26, theme.colors.yellow22]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={StyleSheet.absoluteFill}
    />
  );
}

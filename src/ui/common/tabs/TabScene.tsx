import type { ReactNode } from 'react';
import { View } from 'react-native';

/** In a browser a hidden tab stays in the page, where the Tab key would still find its controls. */
export function TabScene({ isShown, children }: { isShown: boolean; children: ReactNode }) {
  const browserProps = { inert: !isShown };
  return (
    <View style={{ flex: 1 }} {...browserProps}>
      {children}
    </View>
  );
}

import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Box } from '#/ui/primitives/Box';

interface ItineraryBodyContainerProps {
  containerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The white body below a banner. It fills the room there is. */
export function ItineraryBodyContainer({ containerStyle, children }: ItineraryBodyContainerProps) {
  return (
    <Box flex={1} style={containerStyle}>
      <Box flex={1} backgroundColor="surface">
        {children}
      </Box>
    </Box>
  );
}

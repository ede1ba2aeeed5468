import { ActivityIndicator } from 'react-native';

import { Box } from '#/ui/primitives/Box';
import { theme } from '#/ui/tokens/colors';

/** Turns in the middle of the room there is. */
export function Spinner() {
  return (
    <Box flexGrow={1} justifyContent="center" padding={32}>
      <ActivityIndicator role="progressbar" aria-label="Loading" size="large" color={theme.colors.brand} />
    </Box>
  );
}

import { Image } from 'expo-image';

import { Box } from '#/ui/primitives/Box';

/** Seen until the app knows where to begin. */
export function SplashImageScreen() {
  return (
    <Box flex={1} backgroundColor="neutral001">
      <Image
        source={require('#assets/images/backgrounds/splash.png')}
        accessibilityLabel="Quilmora"
        contentFit="contain"
        style={{ width: '100%', height: '100%' }}
      />
    </Box>
  );
}

import { lazy, Suspense } from 'react';
import { Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { isProduction } from '#/foundation/config/environment';
import { AppFrame } from '#/platform/AppFrame';
import { useTextFonts } from '#/ui/fonts/textFonts';

const StoryBookScreen = lazy(async () => ({
  default: (await import('#/catalogue/StoryBookScreen')).StoryBookScreen,
}));

/** Developers look at components at "?catalogue", or "?catalogue=Button". */
const [isCatalogue, component] = /[?&]catalogue(?:=(\w*))?/.exec(globalThis.location?.search ?? '') ?? [];

export function AppRoot() {
  const canDrawText = useTextFonts();
  if (!canDrawText) return null;

  if (isCatalogue && !isProduction()) {
    return (
      <SafeAreaProvider>
        <AppFrame>
          <Suspense>
            <StoryBookScreen component={component} />
          </Suspense>
        </AppFrame>
      </SafeAreaProvider>
    );
  }

  return (
    <View>
      <Text>Quilmora</Text>
    </View>
  );
}

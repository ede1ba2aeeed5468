import {
  DefaultTheme,
  NavigationContainer,
  useNavigationContainerRef,
  type Theme,
} from '@react-navigation/native';
import { lazy, Suspense, useEffect } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { isProduction } from '#/foundation/config/environment';
import { logError } from '#/foundation/logging/logError';
import { updateNavigationService } from '#/foundation/navigation/navigationService';
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { AppFrame } from '#/platform/AppFrame';
import { rootStore } from '#/stores/rootStore';
import { withErrorBoundary } from '#/ui/common/errors/withErrorBoundary';
import { useTextFonts } from '#/ui/fonts/textFonts';
import { ThemeProvider } from '#/ui/primitives/ThemeProvider';
import { theme } from '#/ui/tokens/colors';

import { RootStackNavigator } from './RootStackNavigator';

updateStoreService(rootStore);

const StoryBookScreen = lazy(async () => ({
  default: (await import('#/catalogue/StoryBookScreen')).StoryBookScreen,
}));

/** Developers look at components at "?catalogue", or "?catalogue=Button". */
const [isCatalogue, component] = /[?&]catalogue(?:=(\w*))?/.exec(globalThis.location?.search ?? '') ?? [];

const navigationTheme: Theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: theme.colors.neutral001, text: theme.colors.neutral008 },
};

export const AppRoot = withErrorBoundary({ isRoot: true })(function AppRoot() {
  const canDrawText = useTextFonts();
  if (!canDrawText) return null;
  return (
    <ThemeProvider theme={theme}>
      <SafeAreaProvider>
        <AppFrame>
          {isCatalogue && !isProduction() ? (
            <Suspense>
              <StoryBookScreen component={component} />
            </Suspense>
          ) : (
            <App />
          )}
        </AppFrame>
      </SafeAreaProvider>
    </ThemeProvider>
  );
});

function App() {
  const navigation = useNavigationContainerRef();
  useEffect(() => updateNavigationService(navigation), [navigation]);

  return (
    <NavigationContainer
      ref={navigation}
      theme={navigationTheme}
      documentTitle={{ enabled: false }}
      onUnhandledAction={(action) => logError('No screen takes this action', action)}
    >
      <RootStackNavigator />
    </NavigationContainer>
  );
}

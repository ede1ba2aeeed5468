/*
 * Puts the whole app together: fonts, theme, safe area, navigation, and the hosts that stand
 * beside the screens. Loading the module registers the stores and the logout handler, and
 * rendering waits for the fonts. Once the screens mount, an effect connects navigation to the
 * services outside of React and starts the app. From then on each change of the navigation state
 * goes through one function, which updates the back button, lets the later parts mount and tracks
 * the screen.
 */
import {
  DefaultTheme,
  NavigationContainer,
  useNavigationContainerRef,
  type NavigationAction,
  type ParamListBase,
  type Theme,
} from '@react-navigation/native';
import { lazy, startTransition, Suspense, useEffect, useRef, useState } from 'react';
import { LogBox } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { screenTrackerV2 } from '#/foundation/analytics/screenTrackerV2';
import { isProduction } from '#/foundation/config/environment';
import { logError } from '#/foundation/logging/logError';
import { countBackSteps } from '#/foundation/navigation/countBackSteps';
import { updateNavigationService } from '#/foundation/navigation/navigationService';
import { resetToHome } from '#/foundation/navigation/resetActions';
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { onSessionForgotten } from '#/foundation/session/logout';
import { LiveChatHost } from '#/platform/chat/LiveChatHost';
import { CheckoutHost } from '#/platform/checkout/CheckoutHost';
import { connectBackButton } from '#/platform/display/backButton';
import { getWindowSize } from '#/platform/display/window';
import { DialogHost } from '#/platform/notices/DialogHost';
import { rootStore } from '#/stores/rootStore';
import { ErrorBoundary } from '#/ui/common/errors/ErrorBoundary';
import { withErrorBoundary } from '#/ui/common/errors/withErrorBoundary';
import { useTextFonts } from '#/ui/fonts/textFonts';
import { ThemeProvider } from '#/ui/primitives/ThemeProvider';
import { theme } from '#/ui/tokens/colors';

import { forgetUser } from './forgetUser';
import { AfterFirstScreen } from './launch/AfterFirstScreen';
import { startApp } from './launch/startApp';
import { RootStackNavigator } from './RootStackNavigator';

// Both run while the module loads, before anything renders, so no component can come too early for
// them.
updateStoreService(rootStore);
onSessionForgotten(forgetUser);
// Functions travel as route parameters on purpose: the navigation state is never saved.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);

/**
 * The catalogue is only loaded when it is rendered. `lazy` wants a default export, so the named
 * one is wrapped.
 */
const StoryBookScreen = lazy(async () => ({
  default: (await import('#/catalogue/StoryBookScreen')).StoryBookScreen,
}));

/** Developers look at components at "?catalogue", or "?catalogue=Button". A phone has no address. */
// eslint-disable-next-line no-restricted-globals
const [isCatalogue, component] = /[?&]catalogue(?:=(\w*))?/.exec(globalThis.location?.search ?? '') ?? [];

/** Given at once, because the safe area provider renders nothing until it has measured the screen's edges. */
const firstMetrics = initialWindowMetrics ?? {
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
  frame: { x: 0, y: 0, ...getWindowSize() },
};

const navigationTheme: Theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: theme.colors.neutral001, text: theme.colors.neutral008 },
};

/** Dialogs stand above all else, a crash included. */
export function App() {
  return (
    <>
      <ThemedApp />
      <DialogHost />
    </>
  );
}

const ThemedApp = withErrorBoundary({ isRoot: true })(function ThemedApp() {
  const canDrawText = useTextFonts();
  // Nothing below mounts until then, so `startApp` waits for the fonts as well. It doesn't run at
  // all for the catalogue, which takes the place of `Screens`.
  if (!canDrawText) return null;
  return (
    <ThemeProvider theme={theme}>
      <SafeAreaProvider initialMetrics={firstMetrics}>
        {isCatalogue && !isProduction() ? (
          <Suspense>
            <StoryBookScreen component={component} />
          </Suspense>
        ) : (
          <Screens />
        )}
      </SafeAreaProvider>
    </ThemeProvider>
  );
});

/**
 * Holds the navigation and what has to follow it. The name of the last screen and the back
 * button's callback are refs, since a change of either needs no new render.
 */
function Screens() {
  const navigation = useNavigationContainerRef<ParamListBase>();
  const screenName = useRef('');
  const [hasFirstScreen, setHasFirstScreen] = useState(false);
  // Does nothing until the effect has connected the back button, so `trackScreen` can call it at
  // any time.
  const onScreensChanged = useRef(() => {});

  useEffect(() => {
    // The container's ref is set by now, because React attaches refs before it runs effects.
    updateNavigationService(navigation);
    // The steps are counted from the navigation state at the moment of asking, not from the one at
    // mount.
    onScreensChanged.current = connectBackButton({
      countSteps: () => countBackSteps(navigation.getRootState()),
      goBack: navigation.goBack,
    });
    // What `startApp` returns becomes the effect's cleanup.
    return startApp();
  }, [navigation]);

  function trackScreen() {
    // Comes before the comparison of names: opening the same screen again with other parameters
    // changes the steps back, but not the name.
    onScreensChanged.current();
    // As a transition, mounting the later parts gives way to more urgent renders. After the first
    // time this changes nothing.
    startTransition(() => setHasFirstScreen(true));
    const name = navigation.getCurrentRoute()?.name ?? '';
    if (name === screenName.current) return;
    // Takes the former name and the new one, the former being '' at first, so the ref may only be
    // updated afterwards.
    screenTrackerV2(screenName.current, name);
    rootStore.feedbackPrompt.trackScreen(name);
    screenName.current = name;
  }

  /** For screens that the app doesn't have. A link to one does nothing, a reset to one opens the home. */
  function onMissingRoute(action: NavigationAction) {
    logError('No screen takes this action', action);
    if (action.type === 'RESET') resetToHome();
  }

  // The later parts have an error boundary of their own: if they crash, the error is logged and
  // the screens stay. The chat and checkout hosts are outside of the navigator, so they stay
  // mounted whichever screen is open.
  return (
    <>
      <NavigationContainer
        ref={navigation}
        theme={navigationTheme}
        documentTitle={{ enabled: false }}
        onStateChange={trackScreen}
        onUnhandledAction={onMissingRoute}
      >
        <RootStackNavigator />
        {hasFirstScreen && (
          <ErrorBoundary onError={(error, errorInfo) => logError(error, { errorInfo })}>
            <AfterFirstScreen />
          </ErrorBoundary>
        )}
      </NavigationContainer>
      <LiveChatHost />
      <CheckoutHost />
    </>
  );
}

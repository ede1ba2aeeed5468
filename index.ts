import { registerRootComponent } from 'expo';

import { onBackgroundNotificationReceived, onNotificationReceived } from '#/foundation/push/receivedMessages';
import { keepListsRendering } from '#/platform/display/listRendering';
import { keepSplashScreen } from '#/platform/display/splashScreen';
// Registers the stores, which a push message needs even when nothing is rendered.
import '#/shell/App';
import { AppRoot } from '#/shell/AppRoot';

// A push message can start the app in the background, where nothing is ever drawn.
onBackgroundNotificationReceived();
onNotificationReceived();

keepListsRendering();
keepSplashScreen();
registerRootComponent(AppRoot);

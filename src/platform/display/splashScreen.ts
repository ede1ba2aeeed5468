import * as SplashScreen from 'expo-splash-screen';

/** Keeps the system's picture of the app until `hideSplashScreen`. To be called before anything is drawn. */
export function keepSplashScreen(): void {
  SplashScreen.preventAutoHideAsync().catch(() => undefined);
}

export function hideSplashScreen(): void {
  SplashScreen.hide();
}

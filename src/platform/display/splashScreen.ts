import * as SplashScreen from 'expo-splash-screen';

let isKept = false;

/** Keeps the system's picture of the app until `hideSplashScreen`. To be called before anything is drawn. */
export function keepSplashScreen(): void {
  isKept = true;
  SplashScreen.preventAutoHideAsync().catch(() => undefined);
}

export function hideSplashScreen(): void {
  isKept = false;
  SplashScreen.hide();
}

/** Whether the app is still starting. */
export const isSplashScreenKept = () => isKept;

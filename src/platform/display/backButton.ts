import { BackHandler } from 'react-native';

export interface BackNavigation {
  /** How many screens one can go back. */
  countSteps: () => number;
  goBack: () => void;
}

/** Asks the newest listener first. Whoever answers true has dealt with it; otherwise the screen closes. */
export function onBackButton(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}

/** Gives a function to be called whenever the screens have changed. On a phone the navigator needs no help. */
export function connectBackButton(_navigation: BackNavigation): () => void {
  return () => undefined;
}

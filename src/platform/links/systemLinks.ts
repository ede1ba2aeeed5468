import { Linking } from 'react-native';

/** Android only tells of other apps for the schemes in scripts/build/withLinkQueries.js. */
export function canOpenAddress(address: string): Promise<boolean> {
  return Linking.canOpenURL(address);
}

export async function openAddress(address: string): Promise<void> {
  await Linking.openURL(address);
}

/** The app's own page in the system's settings. */
export function openAppSettings(): Promise<void> {
  return Linking.openSettings();
}

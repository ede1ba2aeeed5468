import { checkAndStartUpdate } from 'expo-in-app-updates';

/** Has the store replace an outdated app at once. Fails where the app didn't come from a store. */
export async function updateFromStore(): Promise<void> {
  await checkAndStartUpdate(true);
}

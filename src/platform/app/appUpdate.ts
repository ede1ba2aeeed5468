/** Has the store replace an outdated app at once. Fails where the app didn't come from a store. */
export async function updateFromStore(): Promise<void> {
  const { checkAndStartUpdate } = await import('expo-in-app-updates');
  await checkAndStartUpdate(true);
}

import { reloadAppAsync } from 'expo';

/** Loads the app's code again; nothing that was only in memory is left. */
export async function restartApp(): Promise<void> {
  await reloadAppAsync();
}

/**
 * Answers true at once, without asking the user.
 */
export async function askForStoragePermission(): Promise<boolean> {
  return true;
}

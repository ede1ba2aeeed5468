import { PermissionsAndroid, Platform } from 'react-native';

/** From this version on, apps write to their own places without asking. */
const FIRST_WITHOUT_PERMISSION = 33;

export async function askForStoragePermission(): Promise<boolean> {
  if (Number(Platform.Version) >= FIRST_WITHOUT_PERMISSION) return true;
  const answer = await PermissionsAndroid.request('android.permission.WRITE_EXTERNAL_STORAGE');
  return answer === 'granted';
}

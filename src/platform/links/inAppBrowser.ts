import { openBrowserAsync } from 'expo-web-browser';
import { AppState } from 'react-native';

/** Shows a web page over the app. Completes when the user is back. */
export async function openInAppBrowser(address: string): Promise<void> {
  let comeBack: () => void;
  const isBack = new Promise<void>((resolve) => {
    comeBack = resolve;
  });
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active') comeBack();
  });
  try {
    await openBrowserAsync(address);
    await isBack;
  } finally {
    subscription.remove();
  }
}

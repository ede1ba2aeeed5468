/*
 * Opens the page in a tab and checks twice a second whether that tab has closed.
 */
import { openTab } from './browserTab.web';

export async function openInAppBrowser(address: string): Promise<void> {
  const tab = openTab(address);
  await new Promise<void>((resolve) => {
    const timer = setInterval(() => {
      if (!tab.closed) return;
      clearInterval(timer);
      resolve();
    }, 500);
  });
}

import type { Navigation } from './ScreenProps';

/**
 * For a screen that closes itself or leads on after a request: completes once it is in front, so that nothing closes
 * that was opened above it meanwhile. It never does when the screen is gone, and does at once when none has asked.
 */
export async function untilFocused(
  navigation?: Pick<Navigation, 'isFocused' | 'addListener'>,
): Promise<void> {
  if (!navigation || navigation.isFocused()) return;
  await new Promise<void>((resolve) => {
    const unsubscribe = navigation.addListener('focus', () => {
      unsubscribe();
      resolve();
    });
  });
}

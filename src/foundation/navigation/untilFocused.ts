import type { Navigation } from './ScreenProps';

/**
 * For what a screen does to the stack after a request: completes once the screen is in front, where going back closes
 * it and not a page that was opened above it meanwhile. It never does when the screen is gone.
 */
export async function untilFocused(navigation: Pick<Navigation, 'isFocused' | 'addListener'>): Promise<void> {
  if (navigation.isFocused()) return;
  await new Promise<void>((resolve) => {
    const unsubscribe = navigation.addListener('focus', () => {
      unsubscribe();
      resolve();
    });
  });
}

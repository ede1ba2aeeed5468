import type { Navigation } from './ScreenProps';

/**
 * For a screen that closes itself or leads on after a request: completes once it is in front. It never does when the
 * traveller has gone back meanwhile: the screen beneath would close, or the next one open, in its place. Without a screen
 * it does at once.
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

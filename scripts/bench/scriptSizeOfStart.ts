import { firstScripts, firstScriptSize } from '#scripts/tools/firstScriptSize';

import { timeToFirstScreen } from './timeToFirstScreen';

/**
 * The size of all scripts that the first screen needs. It fails if that screen doesn't show while others are
 * held back.
 */
export async function scriptSizeOfStart(web: string) {
  const scripts = await firstScripts(web);
  const isHeldBack = ({ pathname }: URL) => pathname.endsWith('.js') && !scripts.includes(pathname);
  await timeToFirstScreen(web, async ({ page }) => void (await page.route(isHeldBack, () => undefined)));
  return firstScriptSize(web);
}

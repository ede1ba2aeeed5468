import type { BrowserWithApp } from './openBrowser';
import { openBrowser } from './openBrowser';

export const PROCESSOR_SLOWDOWN = 4;

/** Runs in the page and notes the moment at which the first text has been painted. */
const NOTE_FIRST_SCREEN = `
  requestAnimationFrame(function look() {
    const hasText = document.getElementById('root')?.innerText.trim();
    requestAnimationFrame(hasText ? () => { window.firstScreenAt = performance.now(); } : look);
  });
`;

/** Of a visitor, unless the browser is prepared for somebody else. */
export async function timeToFirstScreen(web: string, prepare?: (browser: BrowserWithApp) => Promise<void>) {
  const browser = await openBrowser(web);
  const { address, page, devTools, close } = browser;
  await prepare?.(browser);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: PROCESSOR_SLOWDOWN });
  await page.addInitScript(NOTE_FIRST_SCREEN);
  await page.goto(address);
  const moment = await page.waitForFunction(() => (window as { firstScreenAt?: number }).firstScreenAt);
  const time = await moment.jsonValue();
  await close();
  return time ?? NaN;
}

import type { ConsoleMessage } from '@playwright/test';

import type { BrowserWithApp } from './openBrowser';
import { openBrowser } from './openBrowser';

export const PROCESSOR_SLOWDOWN = 4;

const NOTE = 'First text painted at';

/** A script for the page, which notes when the first text is painted. */
const NOTE_FIRST_SCREEN = `
  requestAnimationFrame(function look() {
    const hasText = document.getElementById('root')?.innerText.trim();
    requestAnimationFrame(hasText ? () => console.info('${NOTE}', performance.now()) : look);
  });
`;

/** Measures the start of a new visitor, unless the browser is prepared for somebody else. */
export async function timeToFirstScreen(web: string, prepare?: (browser: BrowserWithApp) => Promise<void>) {
  const browser = await openBrowser(web);
  const { address, page, devTools, close } = browser;
  await prepare?.(browser);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: PROCESSOR_SLOWDOWN });
  await page.addInitScript(NOTE_FIRST_SCREEN);
  // The page tells by itself: to be asked again and again would slow it down.
  const isNote = (message: ConsoleMessage) => message.text().startsWith(NOTE);
  const [note] = await Promise.all([page.waitForEvent('console', isNote), page.goto(address)]);
  await close();
  return Number(note.text().slice(NOTE.length));
}

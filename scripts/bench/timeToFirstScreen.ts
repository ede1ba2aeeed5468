import { openBrowser } from './openBrowser';

export const PROCESSOR_SLOWDOWN = 4;

/** Runs in the page and notes the moment at which the first text has been painted. */
const NOTE_FIRST_SCREEN = `
  requestAnimationFrame(function look() {
    const hasText = document.getElementById('root')?.innerText.trim();
    requestAnimationFrame(hasText ? () => { window.firstScreenAt = performance.now(); } : look);
  });
`;

export async function timeToFirstScreen(web: string) {
  const { address, page, devTools, close } = await openBrowser(web);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: PROCESSOR_SLOWDOWN });
  await page.addInitScript(NOTE_FIRST_SCREEN);
  await page.goto(address);
  const moment = await page.waitForFunction(() => (window as { firstScreenAt?: number }).firstScreenAt);
  const time = await moment.jsonValue();
  await close();
  return time ?? NaN;
}

import type { Page } from '@playwright/test';

import { fling } from './fling';
import { openBrowser } from './openBrowser';
import type { ScrollScene } from './scrollScenes';
import { PROCESSOR_SLOWDOWN } from './timeToFirstScreen';
import { traceOf } from './traceOf';

/** Enough to see the whole page. */
const FLINGS = 10;

const FLING_LASTS_MS = 500;

/** By then the page is rendered down to its end. Most pictures load only when they come near. */
const DRAWN_BY_THEN_MS = 10_000;

const FRAMES = 'disabled-by-default-devtools.timeline.frame';

/** Chromium's account of a frame. One frame may have several. */
interface FrameReport {
  frame_sequence: number;
  scroll_state: string;
  state: string;
  has_missing_content: boolean;
}

/** Flings the page down. Tells how many frames in a hundred came late or with gaps. */
export async function shareOfLateFrames(web: string, { open, textAtTop }: ScrollScene) {
  const browser = await openBrowser(web);
  const { page, close } = browser;
  await open(browser);
  // Doesn't wait for a locator: those listen to touches, and a browser asks such listeners before it scrolls.
  await page.waitForTimeout(DRAWN_BY_THEN_MS);
  if (!(await isOnScreen(page, textAtTop))) throw new Error(`The page does not show "${textAtTop}"`);
  const share = await shareOfLateFramesIn(page);
  if (await isOnScreen(page, textAtTop)) throw new Error('The page did not follow the finger');
  await close();
  return share;
}

/** Goes by the first such text. A virtualised list may have dropped it. */
const isOnScreen = (page: Page, text: string) =>
  page.evaluate((wanted) => {
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const { textContent, parentElement } = texts.currentNode;
      if (!textContent?.includes(wanted) || !parentElement?.checkVisibility()) continue;
      return parentElement.getBoundingClientRect().top >= 0;
    }
    return false;
  }, text);

/** Judges by what reached the screen: a page scrolls on while its scripts are busy. */
async function shareOfLateFramesIn(page: Page) {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: PROCESSOR_SLOWDOWN });
  const events = await traceOf<{ frame_reporter?: FrameReport }>(page, FRAMES, async () => {
    for (let count = 0; count < FLINGS; count += 1) {
      await fling(devTools);
      await page.waitForTimeout(FLING_LASTS_MS);
    }
  });

  const due = events
    .flatMap(({ args }) => args.frame_reporter ?? [])
    .filter((report) => report.scroll_state !== 'SCROLL_NONE' && report.state !== 'STATE_NO_UPDATE_DESIRED');
  const inTime = due.filter((report) => report.state !== 'STATE_DROPPED' && !report.has_missing_content);
  return 100 * (1 - countFrames(inTime) / countFrames(due));
}

const countFrames = (reports: FrameReport[]) => new Set(reports.map((report) => report.frame_sequence)).size;

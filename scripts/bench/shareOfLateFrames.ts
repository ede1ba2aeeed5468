import { explorePage } from '#sandbox/world/explore/explorePage';
import { pages } from '#sandbox/world/pages';
import { rememberUser } from '#tests/browser/rememberUser';
import { fling } from './fling';
import { openBrowser } from './openBrowser';
import { PROCESSOR_SLOWDOWN } from './timeToFirstScreen';

const FRAMES_A_SECOND = 60;

/** Enough to see the whole page. */
const FLINGS = 5;

const FLING_LASTS_MS = 500;

/** Down to its end. Most pictures load only when they come near. */
const DRAWN_BY_THEN_MS = 10_000;

/** Runs in the page and notes when its frames come. */
const NOTE_FRAMES = `
  window.frames = [];
  requestAnimationFrame(function note(time) {
    window.frames.push(time);
    requestAnimationFrame(note);
  });
`;

/** Flings an explore home of so many widgets to its end and back. Tells how many frames in a hundred came late. */
export async function shareOfLateFrames(web: string, widgets: number) {
  pages.mobile_explore = (_, { clock }) => {
    const usual = explorePage(clock);
    return { value: Array.from({ length: widgets }, (_, index) => usual[index % usual.length]) };
  };
  const { address, sandbox, page, devTools, close } = await openBrowser(web);
  await rememberUser(page.context(), { person: sandbox.world.people.lina, sandbox, appAddress: address });
  await page.goto(address);
  const top = page.getByText('Pick your destination');
  await top.waitFor();
  await page.waitForTimeout(DRAWN_BY_THEN_MS);

  await devTools.send('Emulation.setCPUThrottlingRate', { rate: PROCESSOR_SLOWDOWN });
  await page.evaluate(NOTE_FRAMES);
  for (const direction of ['up', 'down'] as const) {
    for (let count = 0; count < FLINGS; count += 1) {
      await fling(devTools, direction);
      await page.waitForTimeout(FLING_LASTS_MS);
    }
    const isAtTop = ((await top.boundingBox())?.y ?? -1) >= 0;
    if (isAtTop !== (direction === 'down')) throw new Error('The page did not follow the finger');
  }
  const frames = await page.evaluate(() => (globalThis as unknown as { frames: number[] }).frames);
  await close();

  const [first = NaN] = frames;
  const due = (((frames.at(-1) ?? NaN) - first) / 1000) * FRAMES_A_SECOND;
  return 100 * (1 - (frames.length - 1) / due);
}

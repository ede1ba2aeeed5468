import type { Page } from '@playwright/test';

import { sampleId } from '#sandbox/world/sampleId';
import { rememberUser } from '#tests/browser/rememberUser';

import { openBrowser, type BrowserWithApp } from './openBrowser';

/** Something that travellers do all the time. */
interface Tap {
  name: string;
  as: 'nisha' | 'kabir';
  /** What the address of the app is followed by. */
  link: string;
  /** Labels or texts that are pressed first, so that all that the tap needs has been seen before. */
  before: string[];
  press: string;
}

const itineraryLink = `?screen=Itinerary&itineraryId=${sampleId('kabir-saved-europe')}`;
const HOTELS = 'Change Hotel #1';

export const TAPS: Tap[] = [
  { name: 'To another tab', as: 'nisha', link: '', before: ['Vouchers', 'Trip Feed'], press: 'Vouchers' },
  {
    name: 'To the hotels for an itinerary',
    as: 'kabir',
    link: itineraryLink,
    before: [HOTELS, 'Back'],
    press: HOTELS,
  },
  {
    name: 'Back to the itinerary',
    as: 'kabir',
    link: itineraryLink,
    before: [HOTELS],
    press: 'Back',
  },
];

const SETTLED_BY_THEN_MS = 3000;

/** Counts the letters that the app stores. */
const COUNT_WRITES = `
  window.written = 0;
  const { put } = IDBObjectStore.prototype;
  IDBObjectStore.prototype.put = function (value, ...key) {
    window.written += value?.size ?? String(value).length;
    return put.call(this, value, ...key);
  };
`;

const lettersWritten = (page: Page) => page.evaluate<number>('window.written');

/** The processor time, in milliseconds, that the page has taken so far. Other programs don't count. */
async function processorTime({ devTools }: BrowserWithApp): Promise<number> {
  const { metrics } = await devTools.send('Performance.getMetrics');
  return 1000 * (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? NaN);
}

/** What the page does while something happens, beyond what it does all the time. */
async function costOf(browser: BrowserWithApp, happen: () => Promise<unknown>): Promise<number> {
  const { page } = browser;
  const times = [await processorTime(browser)];
  await page.waitForTimeout(SETTLED_BY_THEN_MS);
  times.push(await processorTime(browser));
  await happen();
  await page.waitForTimeout(SETTLED_BY_THEN_MS);
  times.push(await processorTime(browser));
  const [start = NaN, calm = NaN, end = NaN] = times;
  return end - calm - (calm - start);
}

async function press(page: Page, words: string): Promise<void> {
  const control = page.getByLabel(words, { exact: true }).or(page.getByText(words, { exact: true }));
  await control.filter({ visible: true }).last().click();
}

/** The processor time that a tap takes, and how much it makes the app store. */
export async function tapCost(web: string, { as, link, before, press: words }: Tap) {
  const browser = await openBrowser(web);
  const { address, page, sandbox, devTools, close } = browser;
  await rememberUser(page.context(), { person: sandbox.world.people[as], sandbox, appAddress: address });
  await page.addInitScript(COUNT_WRITES);
  await devTools.send('Performance.enable');
  await page.goto(address + link);
  for (const control of before) {
    await press(page, control);
    await page.waitForTimeout(SETTLED_BY_THEN_MS);
  }
  const writtenBefore = await lettersWritten(page);
  const time = await costOf(browser, () => press(page, words));
  const written = (await lettersWritten(page)) - writtenBefore;
  await close();
  return { time, written };
}

/** The processor time that an app takes to open its first screen. */
export async function startCost(web: string): Promise<number> {
  const browser = await openBrowser(web);
  await browser.devTools.send('Performance.enable');
  const time = await costOf(browser, () => browser.page.goto(browser.address));
  await browser.close();
  return time;
}

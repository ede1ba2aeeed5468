/*
 * Builds this app, an empty one and one with only the stores, then prints tables of sizes and
 * times. `compare` takes both sides by turns and passes on their medians, which `row` prints with
 * their ratio. Where an empty app has no counterpart, the figures stand beside fixed aims. The
 * aims are only printed: missing one doesn't make the run fail.
 */
import path from 'node:path';

import { SANDBOX_ADDRESS } from '#tests/browser/sandboxServer';

import { androidBundleSize } from './bench/androidBundleSize';
import { scriptSizeOfStart } from './bench/scriptSizeOfStart';
import { scrollScenes } from './bench/scrollScenes';
import { shareOfLateFrames } from './bench/shareOfLateFrames';
import { startCost, tapCost, TAPS } from './bench/tapCosts';
import { timesToWrite } from './bench/timesToWrite';
import { PROCESSOR_SLOWDOWN, timeToFirstScreen } from './bench/timeToFirstScreen';
import { timeToRestore } from './bench/timeToRestore';
import { PROJECT } from './tools/expo';
import { exportApp } from './tools/exportApp';
import { MAX_START_KB } from './tools/firstScriptSize';

/** The folders of an app's two builds. */
interface Builds {
  web: string;
  android: string;
}

interface Measure {
  name: string;
  unit: string;
  take: (builds: Builds) => Promise<number>;
  /** A measured time varies, so its median counts. */
  repeat?: number;
  aim?: string;
}

const MEASURES: Measure[] = [
  {
    name: 'Script of a start, compressed',
    unit: 'KB',
    take: ({ web }) => scriptSizeOfStart(web),
    aim: `${MAX_START_KB} KB`,
  },
  {
    name: `First screen, processor ${PROCESSOR_SLOWDOWN} times slower`,
    unit: 'ms',
    take: ({ web }) => timeToFirstScreen(web),
    repeat: 9,
    aim: '2.0 times',
  },
  { name: 'Android bundle', unit: 'KB', take: ({ android }) => androidBundleSize(android) },
];

const ENV = { EXPO_PUBLIC_SANDBOX_ORIGIN: SANDBOX_ADDRESS };

const SLOWED = `slowed ${PROCESSOR_SLOWDOWN} times`;

/** How much the device of somebody who has travelled a lot holds. */
const SAVED_MB = 3;

/**
 * Of nine values it takes the fifth, of a single one that one. An even number gives the upper of
 * the middle two, and an empty list gives `NaN`. `toSorted` leaves the caller's array as it was.
 */
const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? NaN;

const buildForWeb = (project: string) => exportApp('web', { project, env: ENV });

async function build(project: string): Promise<Builds> {
  // The Android build is only weighed, never run, and gets no sandbox address.
  const android = await exportApp('android', { project, env: { ENVIRONMENT: 'production' } });
  return { web: await buildForWeb(project), android };
}

/**
 * Pads but never cuts: a name over 48 characters or a figure over 12 pushes the rest of its row to
 * the right.
 */
const row = (...[name = '', ...figures]: string[]) =>
  console.log(name.padEnd(48) + figures.map((figure) => figure.padStart(12)).join(''));

/** Takes both by turns, so that whatever else the machine does slows them alike. */
async function compare(repeat: number, takeOne: () => Promise<number>, takeOther: () => Promise<number>) {
  const taken: { one: number; other: number }[] = [];
  // The second measurement starts only when the first has ended, so the two never compete for the
  // processor.
  while (taken.length < repeat) taken.push({ one: await takeOne(), other: await takeOther() });
  return [median(taken.map(({ one }) => one)), median(taken.map(({ other }) => other))] as const;
}

async function compareWithEmptyApp(app: Builds, emptyApp: Builds) {
  row('', 'this app', 'empty app', 'ratio', 'aim');
  // Sizes don't vary, so they are taken once. The first screen is taken nine times for each app.
  for (const { name, unit, take, repeat = 1, aim = '' } of MEASURES) {
    const [ours, least] = await compare(
      repeat,
      () => take(app),
      () => take(emptyApp),
    );
    // The ratio comes from the unrounded figures, so it can differ slightly from what the printed
    // ones would give.
    row(name, `${Math.round(ours)} ${unit}`, `${Math.round(least)} ${unit}`, (ours / least).toFixed(2), aim);
  }
}

async function compareWithLittleSaved({ web }: Builds) {
  row('', `${SAVED_MB} MB saved`, 'one trip');
  // With 0 MB, `savedTrips` still keeps the next trip and adds no others, hence the heading "one
  // trip".
  const [muchSaved, littleSaved] = await compare(
    5,
    () => timeToRestore(web, SAVED_MB),
    () => timeToRestore(web, 0),
  );
  row(
    `First screen of a traveller, ${SLOWED}`,
    `${Math.round(muchSaved)} ms`,
    `${Math.round(littleSaved)} ms`,
  );
}

/** In processor time, since what the screen shows meanwhile moves at its own pace. */
async function compareTaps({ web }: Builds, emptyApp: Builds) {
  row('', 'this app', 'empty start', 'ratio', 'stored');
  for (const tap of TAPS) {
    const written: number[] = [];
    // `compare` handles a single number, so the time is returned and the amount stored is set
    // aside in `written`.
    const takeTap = async () => {
      const cost = await tapCost(web, tap);
      written.push(cost.written);
      return cost.time;
    };
    const [ours, least] = await compare(3, takeTap, () => startCost(emptyApp.web));
    // The largest of the three runs, in thousands of letters: 2,500 letters show as 3 KB.
    const kilobytes = Math.round(Math.max(...written) / 1000);
    row(
      tap.name,
      `${Math.round(ours)} ms`,
      `${Math.round(least)} ms`,
      (ours / least).toFixed(2),
      `${kilobytes} KB`,
    );
  }
}

/** Measures what an empty app doesn't do, and compares it with fixed aims. */
async function measureAgainstAims({ web }: Builds, storesApp: string) {
  row('', 'this app', 'aim');
  // The first of the nine changes is kept apart, so that it doesn't blur the median of the other
  // eight.
  const [first = NaN, ...others] = await timesToWrite(storesApp, SAVED_MB);
  row(`Writing one field of ${SAVED_MB} MB`, `${median(others).toFixed(1)} ms`, '16.7 ms');
  row('  the first time after a start', `${first.toFixed(1)} ms`, '16.7 ms');

  for (const scene of scrollScenes) {
    const lateFrames: number[] = [];
    // Each turn opens the scene in a new browser, so no run starts with a page that is already
    // scrolled.
    while (lateFrames.length < 3) lateFrames.push(await shareOfLateFrames(web, scene));
    row(`Late frames, ${scene.name}, ${SLOWED}`, `${median(lateFrames).toFixed(1)} %`, '2 %');
  }
}

async function main() {
  console.log('Building the app, and an empty one from the same packages …');
  // All builds are finished before the first measurement, as a build running alongside would
  // distort the times.
  const app = await build(PROJECT);
  const emptyApp = await build(path.join(__dirname, 'emptyApp'));
  const storesApp = await buildForWeb(path.join(__dirname, 'bench/storesApp'));

  await compareWithEmptyApp(app, emptyApp);
  console.log();
  await compareTaps(app, emptyApp);
  console.log();
  await compareWithLittleSaved(app);
  console.log();
  await measureAgainstAims(app, storesApp);
}

void main();

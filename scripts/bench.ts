import path from 'node:path';

import { SANDBOX_ADDRESS } from '#tests/browser/sandboxServer';
import { androidBundleSize, initialScriptSize } from './bench/bundleSizes';
import { PROCESSOR_SLOWDOWN, timeToFirstScreen } from './bench/timeToFirstScreen';
import { PROJECT } from './tools/expo';
import { exportApp } from './tools/exportApp';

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
}

const MEASURES: Measure[] = [
  { name: 'First script, compressed', unit: 'KB', take: ({ web }) => initialScriptSize(web) },
  {
    name: `First screen, processor ${PROCESSOR_SLOWDOWN} times slower`,
    unit: 'ms',
    take: ({ web }) => timeToFirstScreen(web),
    repeat: 9,
  },
  { name: 'Android bundle', unit: 'KB', take: ({ android }) => androidBundleSize(android) },
];

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? NaN;

async function build(project: string): Promise<Builds> {
  const env = { EXPO_PUBLIC_SANDBOX_ORIGIN: SANDBOX_ADDRESS };
  return {
    web: await exportApp('web', { project, env }),
    android: await exportApp('android', { project, env }),
  };
}

async function main() {
  console.log('Building the app, and an empty one from the same packages …');
  const app = await build(PROJECT);
  const emptyApp = await build(path.join(__dirname, 'emptyApp'));

  const row = (...[name = '', ...figures]: string[]) =>
    console.log(name.padEnd(42) + figures.map((figure) => figure.padStart(12)).join(''));
  row('', 'this app', 'empty app', 'ratio');
  for (const { name, unit, take, repeat = 1 } of MEASURES) {
    const taken: { app: number; emptyApp: number }[] = [];
    // By turns, so that whatever else the machine does slows both alike.
    while (taken.length < repeat) taken.push({ app: await take(app), emptyApp: await take(emptyApp) });
    const ours = median(taken.map((figures) => figures.app));
    const least = median(taken.map((figures) => figures.emptyApp));
    row(name, `${Math.round(ours)} ${unit}`, `${Math.round(least)} ${unit}`, (ours / least).toFixed(1));
  }
}

void main();

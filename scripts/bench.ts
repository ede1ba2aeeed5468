import { readdir, readFile, stat } from 'node:fs/promises';
import path from 'node:path';
import { gzipSync } from 'node:zlib';

import { chromium } from '@playwright/test';

import { SANDBOX_ADDRESS, startSandboxServer } from '#tests/browser/sandboxServer';
import { PROJECT } from './tools/expo';
import { exportApp } from './tools/exportApp';
import { findChromium } from './tools/findChromium';
import { serveFolder } from './tools/serveFolder';

const PROCESSOR_SLOWDOWN = 4;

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

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? NaN;

async function initialScriptSize({ web }: Builds) {
  const page = await readFile(path.join(web, 'index.html'), 'utf8');
  const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, source = '']) => source);
  const sizes = scripts.map(async (script) => gzipSync(await readFile(path.join(web, script))).length);
  return (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0) / 1024;
}

/** Runs in the page and notes the moment at which the first text has been painted. */
const NOTE_FIRST_SCREEN = `
  requestAnimationFrame(function look() {
    const hasText = document.getElementById('root')?.innerText.trim();
    requestAnimationFrame(hasText ? () => { window.firstScreenAt = performance.now(); } : look);
  });
`;

async function timeToFirstScreen({ web }: Builds) {
  const appServer = await serveFolder(web);
  const sandboxServer = await startSandboxServer(appServer.address);
  const browser = await chromium.launch({
    executablePath: findChromium(),
    args: sandboxServer.browserArguments,
  });
  const page = await browser.newPage({ viewport: { width: 400, height: 860 } });
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: PROCESSOR_SLOWDOWN });
  await page.addInitScript(NOTE_FIRST_SCREEN);
  await page.goto(appServer.address);
  const moment = await page.waitForFunction(() => (window as { firstScreenAt?: number }).firstScreenAt);
  const time = await moment.jsonValue();

  await browser.close();
  appServer.close();
  sandboxServer.stop();
  return time ?? NaN;
}

async function androidBundleSize({ android }: Builds) {
  const files = await readdir(android, { recursive: true });
  const bundles = files.filter((file) => file.endsWith('.hbc'));
  const sizes = await Promise.all(bundles.map(async (file) => (await stat(path.join(android, file))).size));
  return sizes.reduce((sum, size) => sum + size, 0) / 1024;
}

const MEASURES: Measure[] = [
  { name: 'First script, compressed', unit: 'KB', take: initialScriptSize },
  {
    name: `First screen, processor ${PROCESSOR_SLOWDOWN} times slower`,
    unit: 'ms',
    take: timeToFirstScreen,
    repeat: 9,
  },
  { name: 'Android bundle', unit: 'KB', take: androidBundleSize },
];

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

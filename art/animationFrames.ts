import { chromium, type Page } from '@playwright/test';
import type Lottie from 'lottie-web';
import { mkdir, readFile } from 'node:fs/promises';
import path from 'node:path';

import { loadAnimations, type Animation } from './loadAnimations';

const player = path.join(__dirname, '../node_modules/lottie-web/build/player/lottie_light.min.js');
const folder = '/tmp/animation-frames';
const ROW_WIDTH = 1500;

const momentsOf = ({ document: { ip, op } }: Animation, count: number) =>
  Array.from({ length: count }, (_, index) => ip + ((op - ip - 0.01) * index) / (count - 1));

/** A row for each animation, with the picture at evenly spread moments from the first frame to the last. */
const showMoments = (page: Page, animations: readonly Animation[], count: number) =>
  page.evaluate(
    ({ rows, width }) => {
      for (const { name, document: data, moments } of rows) {
        const row = document.createElement('div');
        row.style.cssText = 'display:flex;gap:4px;margin-bottom:20px;position:relative';
        const label = document.createElement('b');
        label.style.cssText = 'position:absolute;bottom:-16px;font:12px sans-serif';
        label.textContent = `${name} ${moments.map((moment) => moment.toFixed(0)).join(' ')}`;
        row.append(label);
        document.body.append(row);
        for (const moment of moments) {
          const box = document.createElement('div');
          const side = width / moments.length - 4;
          const height = Math.min(side * 1.4, (side * data.h) / data.w);
          box.style.cssText = `width:${side}px;height:${height}px;background:#dde2ec;overflow:hidden`;
          row.append(box);
          const { lottie } = window as unknown as { lottie: typeof Lottie };
          const film = lottie.loadAnimation({
            container: box,
            autoplay: false,
            animationData: structuredClone(data),
          });
          film.goToAndStop(moment - data.ip, true);
          if (!box.querySelector('svg > g')?.childElementCount)
            throw new Error(`The player can't draw ${name}`);
        }
      }
    },
    {
      rows: animations.map((animation) => ({ ...animation, moments: momentsOf(animation, count) })),
      width: ROW_WIDTH,
    },
  );

/** npx tsx art/animationFrames.ts [moments of each] [family or animation ...] */
const main = async () => {
  const [count = '6', ...families] = process.argv.slice(2);
  const animations = await loadAnimations(families);
  const browser = await chromium.launch({ executablePath: '/usr/bin/chromium' });
  const page = await browser.newPage({ viewport: { width: ROW_WIDTH + 16, height: 400 } });
  await mkdir(folder, { recursive: true });
  for (const family of new Set(animations.map((animation) => animation.family))) {
    await page.setContent('<body style="margin:8px;background:#fff">');
    await page.addScriptTag({ content: await readFile(player, 'utf8') });
    await showMoments(
      page,
      animations.filter((one) => one.family === family),
      Number(count),
    );
    const file = path.join(folder, `${family}.png`);
    await page.screenshot({ path: file, fullPage: true });
    console.log(file);
  }
  await browser.close();
};

void main();

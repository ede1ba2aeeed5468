import type { CDPSession } from '@playwright/test';

/** A quick stroke up over most of the screen. It ends in full motion, so the page rolls on. */
export async function fling(devTools: CDPSession) {
  const way = Array.from({ length: 12 }, (_, step) => 645 - 45 * step);

  let timestamp = Date.now() / 1000;
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) => {
    timestamp += 0.01;
    const touchPoints = y === undefined ? [] : [{ x: 200, y }];
    return devTools.send('Input.dispatchTouchEvent', { type, touchPoints, timestamp });
  };
  await touch('touchStart', way[0]);
  for (const y of way) await touch('touchMove', y);
  await touch('touchEnd');
}

import { rm } from 'node:fs/promises';

import { SANDBOX_ADDRESS } from '#tests/browser/sandboxServer';
import { exportApp } from './tools/exportApp';
import { findChromium } from './tools/findChromium';

import { serveFolder } from './tools/serve';

/** Builds the app once for all journeys. */
export default async function prepareJourneys() {
  process.env.CHROMIUM_PATH = findChromium();
  const folder = await exportApp('web', { env: { EXPO_PUBLIC_SANDBOX_ORIGIN: SANDBOX_ADDRESS } });
  const server = await serveFolder(folder);
  process.env.APP_ORIGIN = server.address;

  return async () => {
    server.close();
    await rm(folder, { recursive: true });
  };
}

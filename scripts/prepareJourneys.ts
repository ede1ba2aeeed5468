import { SANDBOX_ADDRESS } from '#tests/browser/sandboxServer';

import { exportApp } from './tools/exportApp';
import { findChromium } from './tools/findChromium';
import { serveFolder } from './tools/serveFolder';

/** Builds the app once for all journeys. Their processes take over the environment that is set here. */
export default async function prepareJourneys() {
  process.env.CHROMIUM_PATH = findChromium();
  const folder = await exportApp('web', { env: { EXPO_PUBLIC_SANDBOX_ORIGIN: SANDBOX_ADDRESS } });
  const server = await serveFolder(folder);
  process.env.APP_ORIGIN = server.address;
  return server.close;
}

import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import type { AddressInfo } from 'node:net';

import { WAIT_FOR_REQUESTS } from '#sandbox/serve';

/** Serves the files of a folder on a free port. */
export async function serveFolder(folder: string) {
  const app = new Hono();
  app.use(serveStatic({ root: folder }));
  // Browsers ask for this icon even when the app has none.
  app.get('/favicon.ico', (context) => context.body(null, 204));

  const server = serve({
    fetch: app.fetch,
    port: 0,
    hostname: '127.0.0.1',
    serverOptions: WAIT_FOR_REQUESTS,
  });
  await new Promise((resolve) => server.once('listening', resolve));
  const { port } = server.address() as AddressInfo;
  return { address: `http://localhost:${port}/`, close: () => void server.close() };
}

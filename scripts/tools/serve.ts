import type { AddressInfo } from 'node:net';

import { serve as listen } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';

/** Answers requests on a free port of this machine. */
export async function serve(fetch: Hono['fetch']) {
  const server = listen({ fetch, port: 0, hostname: '127.0.0.1' });
  await new Promise((resolve) => server.once('listening', resolve));
  const { port } = server.address() as AddressInfo;
  return { port, address: `http://localhost:${port}/`, close: () => void server.close() };
}

export function serveFolder(folder: string) {
  const app = new Hono();
  app.use(serveStatic({ root: folder }));
  // Browsers ask for it even when the app has none.
  app.get('/favicon.ico', (context) => context.body(null, 204));
  return serve(app.fetch);
}

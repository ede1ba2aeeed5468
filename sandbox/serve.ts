import { serve } from '@hono/node-server';

import type { Sandbox } from './createSandbox';
import { createSandbox } from './createSandbox';

/** Browsers open connections ahead. On one that stays unused for a minute Node would fail the next request. */
export const WAIT_FOR_REQUESTS = { headersTimeout: 0, requestTimeout: 0 };

/**
 * Serves a sandbox on the port, or on the next one that is free. Only this machine can reach it, because it
 * gives anybody access.
 */
export async function startSandbox(port = 4100, sandbox: Sandbox = createSandbox()) {
  const server = serve({
    fetch: sandbox.app.fetch,
    port,
    hostname: '127.0.0.1',
    overrideGlobalObjects: false,
    serverOptions: WAIT_FOR_REQUESTS,
  });
  const isFree = await new Promise<boolean>((resolve, reject) => {
    server.once('listening', () => resolve(true));
    server.once('error', (error: NodeJS.ErrnoException) =>
      error.code === 'EADDRINUSE' ? resolve(false) : reject(error),
    );
  });
  if (!isFree) return startSandbox(port + 1, sandbox);

  return { sandbox, address: `http://localhost:${port}/`, stop: () => server.close() };
}

if (require.main === module) {
  const port = Number(process.env.PORT || 4100);
  const sandbox = createSandbox(process.env.APP_ORIGIN ? { appOrigin: process.env.APP_ORIGIN } : {});
  void startSandbox(port, sandbox).then(({ address }) => console.log(address));
}

import type { AddressInfo } from 'node:net';

import { serve } from '@hono/node-server';

import { createSandbox } from '#sandbox/createSandbox';

/** Where the app under test looks for its sandbox. Each browser is led from there to one of its own. */
export const SANDBOX_ADDRESS = 'http://sandbox.localhost/';

export async function startSandboxServer() {
  const sandbox = createSandbox();
  const server = serve({ fetch: sandbox.app.fetch, port: 0, hostname: '127.0.0.1' });
  await new Promise((resolve) => server.once('listening', resolve));
  const { port } = server.address() as AddressInfo;

  return {
    sandbox,
    /** They also keep the browser from reaching anything beyond this machine. */
    browserArguments: [
      `--host-resolver-rules=MAP sandbox.localhost 127.0.0.1:${port}, MAP * ~NOTFOUND, EXCLUDE localhost`,
    ],
    close: () => void server.close(),
  };
}

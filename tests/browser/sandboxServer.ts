import { createSandbox } from '#sandbox/createSandbox';
import { startSandbox } from '#sandbox/serve';

/** Where the app under test looks for its sandbox. Each browser is led from there to one of its own. */
export const SANDBOX_ADDRESS = 'http://sandbox.localhost/';

const FIRST_PORT = 4200;

export async function startSandboxServer(appOrigin: string) {
  const { sandbox, address, stop } = await startSandbox(FIRST_PORT, createSandbox({ appOrigin }));
  const { host } = new URL(address);

  return {
    sandbox,
    /** Lead the browser to this sandbox, and keep it from reaching anything beyond this machine. */
    browserArguments: [
      `--host-resolver-rules=MAP sandbox.localhost ${host}, MAP * ~NOTFOUND, EXCLUDE localhost`,
      // A camera that shows a test picture, and that every page may use.
      '--use-fake-device-for-media-stream',
      '--use-fake-ui-for-media-stream',
    ],
    stop,
  };
}

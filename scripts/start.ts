import { createSandbox } from '#sandbox/createSandbox';
import { startSandbox } from '#sandbox/serve';
import { offline } from './tools/expo';
import { findFreePort } from './tools/findFreePort';
import { quit, quitCleanly, startProcess } from './tools/processes';

/** What the dev server says while all is well, and the insides of the tools in what it says of errors. */
const CHATTER =
  /^(Starting |Waiting on |Logs for your project |Web Bundled |\s+at .*(node_modules|<anonymous>)|\s*$)/;

function startDevServer(port: number, sandboxAddress: string) {
  return startProcess('expo', ['start', '--localhost', '--port', String(port)], {
    env: { ...offline, EXPO_PUBLIC_SANDBOX_ORIGIN: sandboxAddress },
    onLine: (line) => CHATTER.test(line) || console.log(line),
  });
}

async function fetchOnceUp(address: string): Promise<Response> {
  for (;;) {
    try {
      return await fetch(address);
    } catch {
      await new Promise((resolve) => setTimeout(resolve, 200));
    }
  }
}

/** Has the whole app compiled, also the screens that are loaded when first opened. */
async function warmUp(address: string) {
  const page = await (await fetchOnceUp(address)).text();
  const script = /<script src="([^"]+)"/.exec(page)?.[1]?.replaceAll('&amp;', '&') ?? '';
  for (const source of [script.replace('lazy=true', 'lazy=false'), script]) {
    const reply = await fetch(new URL(source, address));
    await reply.arrayBuffer();
    if (!reply.ok) return;
  }
}

async function main() {
  quitCleanly({ codeAfterCtrlC: 0 });
  console.log('Starting. The first time this takes a minute …');

  const appPort = await findFreePort(8081);
  const appAddress = `http://localhost:${appPort}/`;
  const sandbox = await startSandbox(await findFreePort(4100), createSandbox({ appOrigin: appAddress }));

  const { exitCode } = startDevServer(appPort, sandbox.address);
  void exitCode.then(() => quit(1, 'The dev server has stopped.'));

  await warmUp(appAddress);
  console.log(`\nQuilmora runs at ${appAddress}\nCtrl-C ends it.\n`);
}

void main();

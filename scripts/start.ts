import { stripVTControlCharacters } from 'node:util';

import { createSandbox } from '#sandbox/createSandbox';
import { startSandbox } from '#sandbox/serve';

import { offline } from './tools/expo';
import { findFreePort } from './tools/findFreePort';
import { quit, quitCleanly, startProcess } from './tools/processes';

/**
 * How the dev server's messages begin, each of which may run over several lines, and how the dull ones begin.
 */
const MESSAGE = /^(Web|Android|Starting|Waiting on|Logs for) |^ *(ERROR|WARN) /;
const CHATTER = /^(Web +(Bundled|LOG|INFO|DEBUG)|Starting|Waiting on|Logs for) /;
const INSIDE_TOOLS = /^\s+at .*(node_modules|<anonymous>)/;

function createPrinter() {
  let isChatter = false;
  return (line: string, isError: boolean) => {
    const text = stripVTControlCharacters(line);
    if (MESSAGE.test(text)) isChatter = CHATTER.test(text);
    if (isError || (!isChatter && text.trim() && !INSIDE_TOOLS.test(text))) console.log(line);
  };
}

function startDevServer(port: number, sandboxAddress: string) {
  return startProcess('expo', ['start', '--localhost', '--port', String(port)], {
    env: { ...offline, EXPO_PUBLIC_SANDBOX_ORIGIN: sandboxAddress },
    onLine: createPrinter(),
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

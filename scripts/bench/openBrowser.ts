import { chromium } from '@playwright/test';

import { findChromium } from '#scripts/tools/findChromium';
import { serveFolder } from '#scripts/tools/serveFolder';
import { startSandboxServer } from '#tests/browser/sandboxServer';

/** A phone-sized page in a browser of its own, with a build to open in it and a sandbox behind that. */
export async function openBrowser(web: string) {
  const appServer = await serveFolder(web);
  const sandboxServer = await startSandboxServer(appServer.address);
  const browser = await chromium.launch({
    executablePath: findChromium(),
    args: sandboxServer.browserArguments,
  });
  const page = await browser.newPage({ viewport: { width: 400, height: 860 } });

  return {
    address: appServer.address,
    sandbox: sandboxServer.sandbox,
    page,
    devTools: await page.context().newCDPSession(page),
    async close() {
      await browser.close();
      appServer.close();
      sandboxServer.stop();
    },
  };
}

export type BrowserWithApp = Awaited<ReturnType<typeof openBrowser>>;

import type { Locator, Page } from '@playwright/test';
import { test as base, expect } from '@playwright/test';

import type { Sandbox } from '#sandbox/createSandbox';
import type { Person } from '#sandbox/world/people';

import { rememberUser } from './rememberUser';
import { startSandboxServer } from './sandboxServer';

export { expect };

/**
 * Playwright clicks whatever keeps its place for one frame. On a busy machine a rising sheet does: the click then
 * begins on a button, ends beside it, and does nothing.
 */
function comeToRest(control: Element) {
  let framesAtRest = 0;
  let before = control.getBoundingClientRect();
  return new Promise<void>((resolve) => {
    requestAnimationFrame(function look() {
      const now = control.getBoundingClientRect();
      framesAtRest = now.x === before.x && now.y === before.y ? framesAtRest + 1 : 0;
      before = now;
      if (framesAtRest < 6) requestAnimationFrame(look);
      else resolve();
    });
  });
}

/** What a traveller does. Texts are those on the screen. */
function createApp(page: Page, sandbox: Sandbox) {
  const onScreen = (text: string | RegExp) => page.getByText(text).filter({ visible: true }).last();
  const field = (name: string | RegExp) =>
    page.getByLabel(name).or(page.getByPlaceholder(name)).filter({ visible: true }).last();

  async function press(what: string | RegExp | Locator) {
    const control = typeof what === 'string' || what instanceof RegExp ? onScreen(what) : what;
    await control.evaluate(comeToRest);
    await control.click();
  }

  const closeStories = () => press(page.getByRole('button', { name: 'Close' }));

  return {
    page,
    open: () => page.goto('/'),

    /** Opens the app for the first time, and gets past what it tells newcomers. */
    async openAsNewcomer() {
      await page.goto('/');
      await press('Next');
      await press('Next');
      await press('Next');
      await closeStories();
    },

    /** Opens the app as someone who has signed in before: it remembers them and their trips. */
    async openAs(person: Person) {
      await rememberUser(page.context(), { person, sandbox, appAddress: process.env.APP_ORIGIN });
      await page.goto('/');
    },

    sees: (text: string | RegExp) => expect(onScreen(text)).toBeVisible(),
    press,
    closeStories,
    enter: (name: string | RegExp, value: string) => field(name).fill(value),
  };
}

export type App = ReturnType<typeof createApp>;

/** Chromium also writes each request that fails to the console. */
function collectErrors(page: Page) {
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(error.stack ?? error.message));
  page.on('console', (message) => {
    if (message.type() === 'error') errors.push(`${message.text()} (${message.location().url})`);
  });
  return errors;
}

interface Journey {
  app: App;
  /** The back end of this journey alone, as new. */
  sandbox: Sandbox;
  /** For journeys in which something goes wrong: `test.use({ mayLogErrors: true })`. */
  mayLogErrors: boolean;
}

interface Worker {
  sandboxServer: Awaited<ReturnType<typeof startSandboxServer>>;
}

export const test = base.extend<Journey, Worker>({
  sandboxServer: [
    // eslint-disable-next-line no-empty-pattern -- the test runner reads the names from the braces
    async ({}, provide) => {
      const server = await startSandboxServer(process.env.APP_ORIGIN);
      await provide(server);
      server.stop();
    },
    { scope: 'worker' },
  ],

  launchOptions: [
    ({ launchOptions, sandboxServer }, provide) =>
      provide({ ...launchOptions, args: [...(launchOptions.args ?? []), ...sandboxServer.browserArguments] }),
    { scope: 'worker' },
  ],

  mayLogErrors: [false, { option: true }],

  sandbox: [
    async ({ sandboxServer }, provide) => {
      sandboxServer.sandbox.reset();
      await provide(sandboxServer.sandbox);
    },
    { auto: true },
  ],

  app: async ({ page, sandbox, mayLogErrors }, provide) => {
    const errors = collectErrors(page);
    await provide(createApp(page, sandbox));
    if (!mayLogErrors) expect(errors, 'errors in the console').toEqual([]);
  },
});

import type { Page } from '@playwright/test';

import { explorePage } from '#sandbox/world/explore/explorePage';
import { pages } from '#sandbox/world/pages';
import { sampleId } from '#sandbox/world/sampleId';
import { rememberUser } from '#tests/browser/rememberUser';

import type { BrowserWithApp } from './openBrowser';

/** A long page whose scrolling is measured. */
export interface ScrollScene {
  name: string;
  /**
   * Gives the sandbox enough to show, and opens the page. Best by a link (`${address}?screen=…`): once a locator has
   * been used, the page has touch listeners, which a browser asks before it scrolls.
   */
  open: (browser: BrowserWithApp) => Promise<unknown>;
  /** A text in the first screenful, which must have scrolled away in the end. */
  textAtTop: string;
}

/** Twice as many as the explore home has. */
const WIDGETS = 60;

export const scrollScenes: ScrollScene[] = [
  {
    name: `${WIDGETS} widgets`,
    textAtTop: 'Pick your destination',
    async open({ address, sandbox, page }) {
      pages.mobile_explore = (_, { clock }) => {
        const usual = explorePage(clock);
        return { value: Array.from({ length: WIDGETS }, (_, index) => usual[index % usual.length]) };
      };
      await rememberUser(page.context(), { person: sandbox.world.people.lina, sandbox, appAddress: address });
      await page.goto(address);
    },
  },
  {
    name: '21 days',
    textAtTop: 'Day wise plan',
    async open({ address, sandbox, page }) {
      await rememberUser(page.context(), {
        person: sandbox.world.people.kabir,
        sandbox,
        appAddress: address,
      });
      await page.goto(`${address}?screen=Itinerary&itineraryId=${sampleId('kabir-saved-grand-tour')}`);
    },
  },
  {
    name: '300 hotels',
    textAtTop: 'Peacock Palace Riverside',
    async open({ address, sandbox, page }) {
      const { people, savedItineraries } = sandbox.world;
      const { itineraryId } = savedItineraries.costNow(
        savedItineraries.copyPackage(people.lina, 'bangkok-and-krabi'),
      );
      await rememberUser(page.context(), { person: people.lina, sandbox, appAddress: address });
      await page.goto(`${address}?screen=Itinerary&itineraryId=${itineraryId}`);
      await pressWithoutLocator(page, 'Change Hotel #1');
    },
  },
];

async function pressWithoutLocator(page: Page, label: string) {
  for (let seconds = 0; seconds < 30; seconds += 1) {
    await page.waitForTimeout(1000);
    const isPressed = await page.evaluate((selector) => {
      const button = document.querySelector<HTMLElement>(selector);
      button?.click();
      return button !== null;
    }, `[aria-label="${label}"]`);
    if (isPressed) return;
  }
  throw new Error(`The page has no button "${label}"`);
}

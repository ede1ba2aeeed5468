import { explorePage } from '#sandbox/world/explore/explorePage';
import { pages } from '#sandbox/world/pages';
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
      await page.goto(`${address}?screen=Itinerary&itineraryId=kabir-saved-grand-tour`);
    },
  },
];

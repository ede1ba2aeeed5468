/*
 * Opens ten pages in turn, presses the controls found on each, and gathers whatever looks like a
 * failure; a page passes when nothing was gathered. `follow` leads the way: it opens the page
 * whole, lists its controls by name, then presses them one by one and compares `traces` from
 * before and after. The replaced `fetch` keeps `refusals`, `openRequests` and `lastReplyAt` up to
 * date, and `settle` relies on the last two to know when a press has run its course. `note`
 * empties the collected toasts, dialogs, refusals and crashes each time, so that a problem is
 * filed under the control that caused it.
 */
import { act, cleanup, fireEvent, screen } from '@testing-library/react-native';
import { openBrowserAsync } from 'expo-web-browser';
import type { ReactTestInstance } from 'react-test-renderer';

import { rootStore } from '#/stores/rootStore';
import { ErrorBoundary } from '#/ui/common/errors/ErrorBoundary';
import { shownDialogs } from '#tests/device/dialog';
import { shownToasts } from '#tests/device/toast';
import { currentRoute, goBack, lastNavigation, openRoute, openRouteNames } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

jest.mock('#/platform/media/PdfPages', () => ({ PdfPages: () => null }));
jest.mock('#/platform/media/VideoPlayer', () => ({ VideoPlayer: () => null }));
jest.mock('expo-web-browser', () => ({ openBrowserAsync: jest.fn(async () => ({ type: 'opened' })) }));
// Lists start with up to 1000 rows instead of a few, so that controls far down a page are rendered
// and can be found.
jest.mock('@react-native/virtualized-lists/Lists/VirtualizedListProps', () => ({
  ...jest.requireActual<object>('@react-native/virtualized-lists/Lists/VirtualizedListProps'),
  initialNumToRenderOrDefault: () => 1000,
}));

/** Controls that are left out, because they change the page or are on every page. */
const NOT_FOLLOWED = /wishlist$|^(Back|Menu|Status|Chat)$/;
/**
 * The lookbehind lets questions pass: "Payment failed" is a failure, "Payment failed?" is not.
 */
const FAILURE = /(unable to|couldn[’']t|went wrong|oops|\bfailed\b).*(?<!\?)$/i;
const REFUSAL = /ERROR|FAIL|EXISTS|EXPIRED/;
/**
 * Icon fonts keep their glyphs in this private range of Unicode. They are cut out so that a
 * control's name holds only words.
 */
const ICONS = /[\ue000-\uf8ff]/g;

/**
 * Serves as the pause between two looks and as the length of silence that counts as settled.
 */
const QUIET_MS = 50;

const refusals: string[] = [];
let openRequests = 0;
let lastReplyAt = 0;

// Wraps whatever `fetch` is in place by then, so that requests are counted and refusals noted,
// while the caller still gets the reply itself.
beforeAll(() => {
  const { fetch } = globalThis;
  globalThis.fetch = async (...request) => {
    openRequests += 1;
    try {
      const reply = await fetch(...request);
      // A body can be read only once, so a clone is read and the caller keeps the original. A body
      // that isn't JSON gives no status, and then `reply.ok` alone decides.
      const { status } = await reply
        .clone()
        .json()
        .catch(() => ({}));
      if (!reply.ok || REFUSAL.test(status)) refusals.push(`${String(request[0])} was refused`);
      return reply;
    } finally {
      // Counted down after a failed request too, or `settle` would wait for it forever.
      openRequests -= 1;
      lastReplyAt = Date.now();
    }
  };
});

/** Waits until no request has been under way for a while. */
const settle = () =>
  act(async () => {
    const pause = () => new Promise((resolve) => setTimeout(resolve, QUIET_MS));
    // The pause comes before the first check, so that a request which starts shortly after a press
    // is still waited for.
    do await pause();
    while (openRequests > 0 || Date.now() - lastReplyAt < QUIET_MS);
  });

/**
 * Only host elements have a string as their type. Without that check a control would be found
 * again in each component around it that passes the same props on.
 */
const allOnScreen = (fits: (props: ReactTestInstance['props']) => unknown) =>
  screen.UNSAFE_root.findAll(({ type, props }) => typeof type === 'string' && Boolean(fits(props)));

const textOf = (node: ReactTestInstance | string): string =>
  typeof node === 'string' ? node.replace(ICONS, '') : node.children.map(textOf).join(' ').trim();

const isLink = ({ onClick, role, accessibilityState }: ReactTestInstance['props']) =>
  onClick && role !== 'tab' && !accessibilityState?.disabled;

/** Everything on the screen that can be pressed, keyed by a unique name. */
function controls() {
  const found = new Map<string, ReactTestInstance>();
  for (const control of allOnScreen(isLink)) {
    const { accessibilityLabel, 'aria-label': label = accessibilityLabel } = control.props;
    const name: string = label || textOf(control);
    if (NOT_FOLLOWED.test(name)) continue;
    // Equal names are told apart by their order: two "Book" buttons become "Book #1" and "Book
    // #2". `follow` keeps these names rather than the nodes, because nodes don't outlive a
    // reopened page.
    let nth = 1;
    while (found.has(`${name} #${nth}`)) nth += 1;
    found.set(`${name} #${nth}`, control);
  }
  return found;
}

/** Opens a page and scrolls its rows, so that they render what lies beyond the screen's edge too. */
async function openWhole(open: () => Promise<unknown>) {
  cleanup();
  await open();
  await settle();
  // Nothing is laid out in a test, so the sizes are made up: content far larger than the window
  // tells a list that there is more to show.
  const nativeEvent = {
    contentOffset: { x: 1, y: 1 },
    contentSize: { width: 9000, height: 9000 },
    layoutMeasurement: { width: 400, height: 860 },
  };
  await act(async () => {
    for (const { props } of allOnScreen(({ onScroll }) => onScroll)) props.onScroll({ nativeEvent });
  });
  await settle();
}

async function closeSheets() {
  const sheets = allOnScreen(({ onRequestClose }) => onRequestClose);
  if (sheets.length === 0) return;
  await act(async () => sheets.forEach(({ props }) => props.onRequestClose()));
  await settle();
}

const place = () => `${openRouteNames()?.join()} ${currentRoute().name}`;

/** Everything that can change when a press has an effect. */
const traces = () =>
  [
    place(),
    JSON.stringify(lastNavigation()),
    sandbox.requests.at(-1)?.path,
    sandbox.requests.length,
    shownDialogs.length,
    shownToasts.length,
    jest.mocked(openBrowserAsync).mock.calls.length,
    allOnScreen(() => true).length,
    textOf(screen.UNSAFE_root),
  ].join();

/** Presses one control after the other, and tells what went wrong. */
async function follow(open: () => Promise<unknown>): Promise<string[]> {
  const crashes = jest.spyOn(ErrorBoundary.prototype, 'componentDidCatch');
  const problems: string[] = [];

  async function note(name: string) {
    // Pages meant for the browser are fetched instead, so that a dead address ends up in
    // `refusals` before those are read below.
    const pages = jest.mocked(openBrowserAsync).mock.calls.splice(0);
    for (const [address] of pages) await fetch(address);
    const texts = [
      ...allOnScreen(() => true).flatMap(({ children }) =>
        children.filter((child) => typeof child === 'string'),
      ),
      ...shownToasts.splice(0),
      ...shownDialogs.splice(0).flatMap(({ title, message }) => [title, message]),
    ];
    const found = [
      ...texts.filter((text) => FAILURE.test(text)),
      ...refusals.splice(0),
      ...crashes.mock.calls.splice(0).map(([error]) => String(error)),
    ];
    problems.push(...found.map((problem) => `${name}: ${problem}`));
  }

  await openWhole(open);
  await note('The page itself');
  const start = place();
  const names = [...controls().keys()];
  // A page without controls would otherwise pass without a single press.
  expect(names).not.toEqual([]);

  for (const name of names) {
    // The page is opened afresh only if an earlier press has left it or taken this control away. A
    // control that doesn't come back even then is skipped.
    if (place() !== start || !controls().has(name)) await openWhole(open);
    const control = controls().get(name);
    if (!control) continue;

    const before = traces();
    await act(async () => fireEvent.press(control));
    await settle();
    // Has to come before `note`, which empties the lists whose lengths are part of the traces.
    if (traces() === before) problems.push(`${name}: does nothing`);
    await note(name);

    await closeSheets();
    // Five steps back at most. If that doesn't reach the page, the next round opens it again.
    for (let steps = 0; steps < 5 && place() !== start; steps += 1) await goBack();
  }
  return problems;
}

/** Loads what the app loads at its start: the traveller's trips and stories. */
const before = () =>
  Promise.all([rootStore.yourBookingsStore.getUpcomingItineraries(), rootStore.storiesStore.getStories()]);
const asMeera = { as: 'meera', withOverlays: true, before } as const;
/**
 * `as` stands after the spread and so replaces "meera", while the overlays and the loading
 * beforehand stay.
 */
const feedOf = (as: 'meera' | 'kabir', trip: string) => () =>
  openRoute('TripFeedHome', { ...asMeera, as, trip });

test.each([
  ['the explore home', () => openRoute('PreTripHomeTabs', asMeera)],
  ['the notifications', () => openRoute('NotificationTab', asMeera)],
  ['the wish list', () => openRoute('SavedItineraries', { ...asMeera, params: { tabIndex: 1 } })],
  ['the collections', () => openRoute('WishListCollection', asMeera)],
  ['the search page', () => openRoute('SearchTab')],
  ['the listings', () => openRoute('PackagesListing')],
  ['the bookings', () => openRoute('YourBookings', asMeera)],
  ['the feed before a trip', feedOf('kabir', 'kabir-alps')],
  ['the feed on a trip', feedOf('meera', 'meera-europe')],
  ['the feed after a trip', feedOf('meera', 'meera-krabi')],
])(
  'everything on %s leads somewhere',
  async (_, open) => {
    // Comparing with an empty list, rather than checking a length, prints the problems themselves
    // when it fails.
    expect(await follow(open)).toEqual([]);
  },
  600_000,
);

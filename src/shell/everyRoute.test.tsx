/*
 * Opens the screen of each route case and checks that it shows up with its words and without a
 * crash, a failed request or a stray "undefined". A separate test compares the route names with
 * the cases, so that a new name needs either a case or a place among those without a screen. Each
 * opened screen also reveals the names its navigators know, and these need a case too.
 */
import { screen, waitFor } from '@testing-library/react-native';

import * as routeNames from '#/foundation/constants/routeNames';
import type { PlainRouteName } from '#/foundation/navigation/RouteParams';
import { ErrorBoundary } from '#/ui/common/errors/ErrorBoundary';
import { findWords, press } from '#tests/controls';
import { goTo, shownNavigators } from '#tests/openRoute';
import { routeCases, type RouteCase } from '#tests/routeCases';
import { sandbox } from '#tests/sandboxFetch';

jest.mock('#/platform/media/PdfPages', () => ({ PdfPages: () => null }));
jest.mock('#/platform/media/VideoPlayer', () => ({ VideoPlayer: () => null }));

/** The back end's links may name these. They open nothing. */
const WITHOUT_SCREEN = [
  'ActionSheet',
  'CustomBlockCardVoucher',
  'DealsTab',
  'DialogFlowChat',
  'ItineraryGameFlightListing',
  'ItineraryScreen',
  'LeisureScreen',
  'MaldivesNavigator',
  'PassVoucher',
  'PdgTheme',
  'VisaSuccess',
];

/**
 * Cuts off all up to the first slash: "a/B" gives "B". A key without a slash stays whole, as -1 +
 * 1 is 0.
 */
const nameOf = (key: string) => key.slice(key.indexOf('/') + 1);

// The modal stack opens with each of its screens.
const namesWithCase = new Set(['ModalStack', ...Object.keys(routeCases).map(nameOf)]);
const withoutCase = (names: string[]) => names.filter((name) => !namesWithCase.has(name));

const shownRoutes = () => shownNavigators().map(({ routes, index }) => routes[index]?.name);

test('every route name has a screen, except those that open nothing', () => {
  const names = Object.values(routeNames).filter((name) => typeof name === 'string');
  expect(withoutCase(names).filter((name) => !WITHOUT_SCREEN.includes(name))).toEqual([]);
});

test.each(Object.entries<RouteCase>(routeCases))('%s opens', async (key, [from, shows, by]) => {
  // Spying again returns the same spy, so the crashes of earlier cases have to be cleared.
  const caught = jest.spyOn(ErrorBoundary.prototype, 'componentDidCatch').mockClear();
  const name = nameOf(key);

  await from();
  if (Array.isArray(by)) await press(...by);
  else await goTo(name as PlainRouteName, by?.());

  await waitFor(() => expect(shownRoutes()).toContain(name));
  await findWords(shows);
  // Asked once more, because the screen may have been left again while its words were awaited.
  expect(shownRoutes()).toContain(name);

  expect(caught.mock.calls.map(([error]) => error)).toEqual([]);
  expect(sandbox.requests.filter(({ status = 0 }) => status >= 400)).toEqual([]);
  expect(screen.queryByText(/\b(undefined|NaN)\b|\[object/)).toBeNull();
  expect(withoutCase(shownNavigators().flatMap((navigator) => navigator.routeNames))).toEqual([]);
});

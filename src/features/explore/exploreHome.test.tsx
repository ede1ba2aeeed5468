/*
 * Runs the explore home against the sandbox server and checks what users see when requests fail,
 * when the app starts again, and when a link comes with the route. Failures are queued before the
 * step that sends the request, and the requests are counted to tell a new load from a kept one.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';

import { readItem } from '#/platform/storage/storage';
import { goTo, lastNavigation, openRoute } from '#tests/openRoute';
import { requestsTo, sandbox } from '#tests/sandboxFetch';

/**
 * Fires the event on the first refresh control found, as no real pull can be made here.
 */
const pullDown = () => fireEvent(screen.UNSAFE_getAllByType(RefreshControl)[0]!, 'refresh');

/** Reports the sizes of the list and its content, without which the list doesn't draw what is far below. */
function measurePage() {
  // The content is made far taller than the list, 12,000 against 860, as on a real page.
  const list = screen.getByLabelText('Explore');
  fireEvent(list, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 400, height: 860 } } });
  fireEvent(list, 'contentSizeChange', 400, 12_000);
}

test('the home shows the page, its cards lead on, and what could not be loaded comes with the next page', async () => {
  // Queued before the home opens, so it meets the first request for deals.
  sandbox.nextAnswer('explore/deals', 'fail');
  await openRoute('PreTripHomeTabs', { as: 'meera' });
  await screen.findAllByLabelText('Island escapes');
  measurePage();
  fireEvent.press(await screen.findByText('Paris for two'));
  expect(lastNavigation()).toEqual({
    name: 'Itinerary',
    params: { slug: 'paris-for-two', sectionName: 'Honeymoons worth the wait' },
  });
  await goTo('PreTripHomeTabs');
  await screen.findByText('Gone soon');
  // Still a single request: coming back to the home hasn't asked for the failed deals again, so
  // they are missing.
  await waitFor(() => expect(requestsTo('explore/deals')).toHaveLength(1));
  expect(screen.queryByText('Weekend at Cavelossim Bay')).toBeNull();

  pullDown();
  expect(await screen.findByText('Weekend at Cavelossim Bay')).toBeOnTheScreen();
  // Refreshing fetched the deals anew but not the destinations, which had arrived the first time.
  expect(requestsTo('explore/destinations')).toHaveLength(1);
});

test('the last page stays when no new one comes, and after a restart', async () => {
  await openRoute('PreTripHomeTabs', { as: 'meera' });
  await screen.findAllByLabelText('Island escapes');
  measurePage();
  await screen.findByText('Paris for two');
  // The page has to be in storage before the screen goes, or there would be nothing to show after
  // the restart.
  await waitFor(async () => expect(await readItem('explorePage')).toContain('Paris for two'));
  screen.unmount();

  sandbox.nextAnswer('data/page', 'fail');
  // Requests made before the restart are counted, so that slice leaves only those that came after
  // it.
  const loads = requestsTo('data/page').length;
  await openRoute('PreTripHomeTabs', { as: 'meera' });
  await waitFor(() => expect(requestsTo('data/page').slice(loads)).toHaveLength(1));
  expect(screen.getAllByLabelText('Island escapes')).not.toHaveLength(0);
  // The failed load must not have overwritten the stored page.
  await act(async () => expect(await readItem('explorePage')).toContain('Paris for two'));
});

test('a link that the home is opened with is followed', async () => {
  // The screen names the link and the other entries become its params, so the navigation expected
  // below no longer contains screen.
  const link = { screen: 'NewPage', newPageName: 'island_escapes' };
  await openRoute('PreTripHomeTabs', { params: link });
  expect(lastNavigation()).toEqual({ name: 'NewPage', params: { newPageName: 'island_escapes' } });
});

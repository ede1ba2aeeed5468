/*
 * Runs the search screens against a sandboxed server and checks what they show, request and open.
 * Answers can be held back or made to fail beforehand, which makes races and retries repeatable.
 * The tests arrange such an answer before the action that sends the request.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { rootStore } from '#/stores/rootStore';
import { goTo, lastNavigation, openRoute } from '#tests/openRoute';
import { requestsTo, sandbox } from '#tests/sandboxFetch';

const NOTHING = 'No itineraries found matching your criteria';

const type = (text: string) => fireEvent.changeText(screen.getByPlaceholderText(/^Search for/), text);

test('a slow answer to an older text neither shows nor ends the newer search', async () => {
  await openRoute('SearchTab');
  await screen.findByText('Top resorts');
  // The holds are used in the order of the requests, so "paris" gets the first and "goa" the
  // second.
  const releaseOlder = sandbox.holdAnswer('packages/search/v2');
  const releaseNewer = sandbox.holdAnswer('packages/search/v2');

  type('paris');
  // The older request must be on its way before the text changes, or there would be no late answer
  // to ignore.
  await waitFor(() => expect(requestsTo('packages/search/v2')).toHaveLength(1));
  type('goa');
  await act(async () => releaseOlder());
  // Waits until the older answer has really arrived. Without this the next check could pass merely
  // because nothing had come yet.
  await waitFor(() => expect(requestsTo('packages/search/v2')[0]?.status).toBe(200));
  expect(screen.queryByText(/Paris|No itineraries|Try again/)).toBeNull();

  releaseNewer();
  await screen.findByText('Goa, barefoot');
  // Clearing the text brings back the suggestions, whose resort is a deal and therefore opens
  // DealDetail.
  fireEvent.press(screen.getByLabelText('Clear'));
  fireEvent.press(screen.getByText('Cavelossim Bay, Goa'));
  expect(lastNavigation()).toEqual({ name: 'DealDetail', params: { link: 'weekend-at-cavelossim-bay' } });
});

test('a failed search doesn’t claim that nothing was found', async () => {
  await openRoute('SearchTab');
  sandbox.nextAnswer('packages/search/v2', 'fail');
  // The ampersand and the double space would be damaged by careless encoding or trimming; the last
  // line checks that both arrive intact.
  type('R&B  tour');
  const retry = await screen.findByText('Try again');
  expect(screen.queryByText(NOTHING)).toBeNull();
  fireEvent.press(retry);
  await screen.findByText(NOTHING);
  expect(requestsTo('packages/search/v2').at(-1)?.query.searchString).toBe('R&B  tour');
});

test('hotels are offered only when the text is a city’s name', async () => {
  await openRoute('SearchTab', { before: () => rootStore.citiesStore.getCityList() });
  type('ROME');
  fireEvent.press(await screen.findByText('See all Hotels'));
  expect(lastNavigation()).toEqual({ name: 'StaySearch', params: { cityId: 12, source: 'SearchTab' } });

  await goTo('SearchTab');
  // The trailing space is enough to rule out the city, although the packages are still offered.
  type('rome ');
  await screen.findByText('See all Packages');
  expect(screen.queryByText('See all Hotels')).toBeNull();
});

test('the listing pages until a page is empty, and asks again for one that failed', async () => {
  await openRoute('SearchListingPage', { params: { searchString: 'holiday' } });
  const list = await screen.findByLabelText('Packages');
  const reachEnd = async () => {
    fireEvent(list, 'endReached');
    await waitFor(() => expect(screen.queryByRole('progressbar')).not.toBeOnTheScreen());
  };

  // Page 1 fails, and reaching the end again must not send anything; just the retry does. That is
  // why offset 1 occurs twice below and not three times.
  sandbox.nextAnswer('packages/search', 'fail');
  await reachEnd();
  await screen.findByText('Try again');
  await reachEnd();
  fireEvent.press(screen.getByText('Try again'));
  await waitFor(() => expect(list.props.data).toHaveLength(32));
  // The first of these two asks for page 2, which is empty. The second must stay silent, so no
  // offset 3 follows.
  await reachEnd();
  await reachEnd();
  expect(requestsTo('packages/search').map(({ query }) => query.offset)).toEqual(['0', '1', '1', '2']);
});

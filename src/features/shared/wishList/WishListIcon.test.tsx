/*
 * Checks the wish list heart against the shared stores and a sandboxed back end: who sees it, what
 * it sends, and how it follows failures, outside changes and recycled cards. The tests depend on
 * their order. The first one signs in, the next ones use that session, and the last one empties
 * the stores, so a test added after it has to sign in again.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { wait } from '#/foundation/utils/wait';
import { emptyStores } from '#/stores/machinery/defineStore';
import { rootStore } from '#/stores/rootStore';
import { sandbox } from '#tests/sandboxFetch';

import { changeWishList } from './changeWishList';
import { WishListIcon } from './WishListIcon';

const { userStore, wishListStore, toastMessageStore } = rootStore;
const { meera } = sandbox.world.people;

/**
 * Requests pile up over the tests, so callers look at the last one or compare lengths.
 */
const requests = (change: string) =>
  sandbox.requests.filter(({ path }) => path === `mobile/wishlist/${change}`);
/**
 * The store holds the toast as an element, so it is rendered here by itself. From then on `screen`
 * stands for the toast and no longer for the heart.
 */
const toast = () => {
  render(<>{toastMessageStore.toastMessage}</>);
  return screen;
};

beforeAll(() => updateStoreService(rootStore));

// The same mounted heart is checked before and after signing in, so it has to react to the store
// without a new render call.
test('only those who are signed in see a heart', async () => {
  render(<WishListIcon campaignItineraryId="package-paris-for-two" />);
  expect(screen.queryByLabelText('Save to wishlist')).toBeNull();

  await registerTokenV2(meera.token);
  await act(() => userStore.getUserDisplayDetails());
  expect(await screen.findByLabelText('Save to wishlist')).toBeOnTheScreen();
  // Waiting for the list keeps its loading from running on into the next test.
  await waitFor(() => expect(wishListStore.wishListIdentifiers).not.toHaveLength(0));
});

// Each row gives a name, the heart's props and the body expected in the request. The missing price
// must arrive as null, because a key with undefined would be dropped from the JSON.
test.each([
  [
    'a package',
    { campaignItineraryId: 'package-paris-for-two' },
    { campaignItineraries: ['package-paris-for-two'] },
  ],
  ['a hotel', { planningToolId: 1001, cost: 9000 }, { hotels: { 1001: 9000 } }],
  ['a hotel without a price', { planningToolId: 1002 }, { hotels: { 1002: null } }],
])('%s is saved and removed', async (_, wish, body) => {
  render(<WishListIcon {...wish} />);
  fireEvent.press(screen.getByLabelText('Save to wishlist'));
  // The id is the first property of each wish: the package's string, or 1001 and 1002 for the
  // hotels.
  await waitFor(() => expect(wishListStore.wishListIdentifiers).toContain(Object.values(wish)[0]));
  expect(requests('add').at(-1)).toMatchObject({ method: 'POST', query: { userId: meera.userId }, body });

  fireEvent.press(screen.getByLabelText('Remove from wishlist'));
  await waitFor(() => expect(wishListStore.wishListIdentifiers).not.toContain(Object.values(wish)[0]));
  expect(requests('remove').at(-1)).toMatchObject({ method: 'DELETE', body });
});

test('a heart is emptied when its package is removed elsewhere', async () => {
  const campaignItineraryId = 'package-paris-for-two';
  render(<WishListIcon campaignItineraryId={campaignItineraryId} />);
  fireEvent.press(screen.getByLabelText('Save to wishlist'));
  await waitFor(() => expect(wishListStore.wishListIdentifiers).toContain(campaignItineraryId));
  expect(screen.getByLabelText('Remove from wishlist')).toBeOnTheScreen();

  // This goes past the heart, which still remembers its own choice to save. The newly loaded list
  // has to win over that choice.
  await act(() => changeWishList('remove', { campaignItineraryId }, meera.userId));
  expect(await screen.findByLabelText('Save to wishlist')).toBeOnTheScreen();
});

test('a heart that could not be kept is taken back, with a word about it', async () => {
  sandbox.nextAnswer('mobile/wishlist/add', 'fail');
  render(<WishListIcon campaignItineraryId="package-paris-for-two" />);
  fireEvent.press(screen.getByLabelText('Save to wishlist'));
  // getBy throws when nothing matches, so this line checks that the heart is filled at once,
  // before the failure arrives.
  screen.getByLabelText('Remove from wishlist');
  expect(await screen.findByLabelText('Save to wishlist')).toBeOnTheScreen();
  expect(toast().getByText('Itinerary could not be saved. Please try again')).toBeOnTheScreen();
});

test('a list that recycles its cards shows the heart of the card', async () => {
  render(<WishListIcon campaignItineraryId="package-paris-for-two" />);
  fireEvent.press(screen.getByLabelText('Save to wishlist'));
  // The component stays mounted with the choice made for the first package, which must not count
  // for the second.
  screen.rerender(<WishListIcon campaignItineraryId="package-three-cities-by-train" />);
  expect(screen.getByLabelText('Save to wishlist')).toBeOnTheScreen();
  // The save is left to finish, so that it doesn't reach into the next test.
  await waitFor(() => expect(wishListStore.wishListIdentifiers).toContain('package-paris-for-two'));
});

test('nothing is asked for a user who has logged out before the answer', async () => {
  const answer = sandbox.holdAnswer('mobile/wishlist/add');
  const change = changeWishList('add', { planningToolId: 1003 }, meera.userId);
  const { length } = requests('add');
  // The request has to be on its way before the stores are emptied, so that the logout falls
  // between question and answer.
  await waitFor(() => expect(requests('add')).toHaveLength(length + 1));

  emptyStores({ isWanted: true });
  const before = sandbox.requests.length;
  answer();
  await change;
  // The list is loaded without being awaited by changeWishList, so an unwanted request could come
  // a little after the change has completed.
  await wait(20);
  expect(sandbox.requests).toHaveLength(before);
});

/*
 * Takes the packing list of one selected trip through loading, marking and refusal. Before each
 * case the sandbox and the store are reset and the catalogue and marks are loaded again, so no
 * case depends on another. A change shows at once as an open change laid over the saved list, and
 * the cases compare the rows while it is under way with those after the answer.
 */
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { sandbox } from '#tests/sandboxFetch';
import { standInStores } from '#tests/standInStores';

import { rootStore } from './rootStore';

const { packingChecklistStore: store } = rootStore;
const TRIP = 'meera-europe';

beforeAll(async () => {
  standInStores({ ...rootStore, itineraries: { selectedItineraryId: TRIP } });
  await registerTokenV2(sandbox.world.people.meera.token);
});

beforeEach(async () => {
  sandbox.reset();
  store.reset();
  // JavaScript enumerates integer-like keys in ascending order before the other keys, so `b`,
  // `10`, `2` are read back as `2`, `10`, `b`: Coat, Hat, Socks.
  const categories = {
    Clothes: { b: { name: 'Socks' }, 10: { name: 'Hat' }, 2: { name: 'Coat' } },
    Papers: { id: { name: 'Passport' } },
  };
  sandbox.nextAnswer('mobile/getCheckList', { status: 'SUCCESS', data: { categories } });
  const packing = { checkListCategoryUser: { Clothes: { 10: 1 } }, myList: { Camera: 1 } };
  sandbox.nextAnswer('mobile/displayCheckList', { status: 'SUCCESS', data: packing });
  await store.selectPackingChecklist(TRIP);
  // Drops the requests made while loading, since the table of changes below matches the whole log
  // against a single update.
  sandbox.requests.length = 0;
});

const rows = () =>
  store.checkListItems.flatMap(({ data }) =>
    data.map(({ item, isComplete }) => (isComplete ? `${item} ✓` : item)),
  );

it('lists own items before the catalogue, numbered ones first', () => {
  expect(store.checkListItems.map(({ title }) => title)).toEqual(['Your list', 'Clothes', 'Papers']);
  expect(rows()).toEqual(['Camera ✓', 'Input Field', 'Coat', 'Hat ✓', 'Socks', 'Passport']);
  store.reset();
  // With neither catalogue nor own items the section stays, but without its input row.
  expect(store.checkListItems).toEqual([{ title: 'Your list', data: [] }]);
});

it.each([
  [
    'an item without a mark',
    () => store.toggleCheckList('Clothes', '2'),
    'Coat ✓',
    { checked: [{ Clothes: [2] }] },
  ],
  ['a packed item', () => store.toggleCheckList('Clothes', '10'), 'Hat', { unchecked: [{ Clothes: [10] }] }],
  [
    'one of a category without marks',
    () => store.toggleCheckList('Papers', 'id'),
    'Passport ✓',
    { checked: [{ Papers: ['id'] }] },
  ],
  [
    'an own item',
    () => store.toggleCheckList('Your list', 'Camera'),
    'Camera',
    { myList: { unchecked: ['Camera'] } },
  ],
  ['a new item', () => store.addListItem('Book'), 'Book', { myList: { unchecked: ['Book'] } }],
  ['an item added twice', () => store.addListItem('Camera'), 'Camera', { myList: { unchecked: ['Camera'] } }],
  [
    'a deleted item',
    () => store.deleteListItem('Camera'),
    'Input Field',
    { myList: { removed: ['Camera'] } },
  ],
])('marks %s at once and takes it back when refused', async (_, change, row, update) => {
  const before = rows();
  // The refusal is itself a reply, so the store drops the change without loading the list again,
  // and the log holds nothing but the update.
  sandbox.nextAnswer('mobile/updateCheckList', { status: 'ERROR' });
  const sent = change();
  expect(rows()).toContain(row);

  await sent;
  expect(sandbox.requests).toMatchObject([{ body: { itineraryId: TRIP, ...update } }]);
  expect(rows()).toEqual(before);
});

it('keeps a tick that was made while the list loaded again', async () => {
  const older = { checkListCategoryUser: { Clothes: { 10: 1 } }, myList: { Camera: 1 } };
  sandbox.nextAnswer('mobile/displayCheckList', { status: 'SUCCESS', data: older });
  // Both run at once. If the tick is saved before the older list arrives, `savedCount` has moved
  // on, so that list is discarded and asked for again instead of wiping out the tick.
  await Promise.all([store.selectPackingChecklist(TRIP), store.toggleCheckList('Clothes', '2')]);
  expect(rows()).toContain('Coat ✓');
});

it.each([
  ['both fail', ['fail', 'fail'], 'Coat'],
  ['the tick fails', ['fail', { status: 'SUCCESS' }], 'Coat'],
  ['the untick fails', [{ status: 'SUCCESS' }, 'fail'], 'Coat ✓'],
] as const)('shows what the back end has when of a tick and an untick %s', async (_, answers, row) => {
  answers.forEach((answer) => sandbox.nextAnswer('mobile/updateCheckList', answer));
  // The second toggle already sees the open tick and therefore sends 0, so Coat shows without a
  // mark while both are under way. Afterwards the row depends on which of the two was saved.
  const changes = [store.toggleCheckList('Clothes', '2'), store.toggleCheckList('Clothes', '2')];
  expect(rows()).toContain('Coat');
  await Promise.all(changes);
  expect(rows()).toContain(row);
});

/*
 * Tests the visa store of rootStore against the sandboxed back end, from the choice of a screen to
 * decisions and document ticks. The first two tables set the store's fields directly and check
 * what is derived from them; the later tests go through real requests, with failed, lost or held
 * answers prepared in the sandbox. As the store is shared, it is reset together with the sandbox
 * before each test, while the sign-in happens once. Reloads that the store starts without awaiting
 * them are caught with waitFor.
 */
import { waitFor } from '@testing-library/react-native';

import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { wait } from '#/foundation/utils/wait';
import { sandbox } from '#tests/sandboxFetch';
import { standInStores } from '#tests/standInStores';

import { hydrate } from './machinery/hydrate';
import { whenSaved } from './machinery/save';
import { switchTrip } from './machinery/trips';
import type { VisaDetails } from './records/Visa';
import { rootStore } from './rootStore';
import { VisaStore } from './VisaStore';

const { visaStore: store } = rootStore;

/**
 * The store reads the selected trip from the registry at each use, so replacing the itineraries
 * there is enough to choose one.
 */
function select(selectedItineraryId: string) {
  standInStores({ ...rootStore, itineraries: { selectedItineraryId } });
}

beforeAll(() => registerTokenV2(sandbox.world.people.meera.token));

beforeEach(() => {
  sandbox.reset();
  store.reset();
});

const visas = ['fra', 'ita'].map((visaId) => ({ visaId, visaType: 'TOURIST', title: '', visaStr: '' }));

// Each row holds offered, asked, the number of visas and the arguments expected by navigate. The
// first two rows show that the visas don't count until help is both offered and asked for.
it.each([
  [false, true, 2, ['Visa']],
  [true, false, 2, ['Visa']],
  [true, true, 1, ['VisaStatus', { visaId: 'fra' }]],
  [true, true, 2, ['VisaSelector']],
])(
  'opens, when help is offered (%s) and asked for (%s) with %s visas, %j',
  (offered, asked, count, route) => {
    const navigate = jest.fn();
    Object.assign(store, {
      isVisaAvailable: offered,
      isVisaInitialized: asked,
      visaList: visas.slice(0, count),
    });
    store.visaOpener({ navigate });
    // Comparing the whole list of calls also proves that only one screen is opened.
    expect(navigate.mock.calls).toEqual([route]);
  },
);

// The first visa is always granted and waiting to be celebrated, so the second one in each row
// decides. The lower-case row shows that the case of the stage is ignored.
it.each([
  ['GRANTED', true, true],
  ['granted', true, true],
  ['GRANTED', false, false],
  ['AT_EMBASSY', true, false],
])(
  'celebrates a visa at stage %s that is to be celebrated (%s): %s',
  (visaStage, showVisaAnimation, isShown) => {
    const granted = { visaStage: 'GRANTED', showVisaAnimation: true };
    store.visaList = visas;
    // The cast allows records with just the two fields that the getter reads.
    store.visaDetails = { fra: granted, ita: { visaStage, showVisaAnimation } } as unknown as Record<
      string,
      VisaDetails
    >;
    expect(store.shouldDisplaySuccessAnimation).toBe(isShown);
  },
);

it('leads from the welcome to a granted visa', async () => {
  select('meera-bangkok');
  await store.getVisaHomeScreenDetails();
  // Before the process has begun, the reply goes to homeScreenDetails and the list stays empty.
  expect(store).toMatchObject({ isVisaAvailable: true, isVisaInitialized: false, visaList: [] });
  expect(store.homeScreenDetails.totalPax).toBe(3);

  const [visa] = await store.initiateVisa();
  const visaId = visa!.visaId;
  expect(await store.loadVisaDetails(visaId)).toBe(true);
  expect(await store.visaGranted(visaId, 'mobile/visa/decisions')).toBe(true);
  // The stage can be read at once because a successful decision waits for the visa to be loaded
  // again.
  expect(store.getVisaDetails(visaId).visaStage).toBe('GRANTED');
  // initiateVisa doesn't set this itself; it comes with the home details that it loads in the
  // background.
  expect(store.isVisaInitialized).toBe(true);
});

it('learns that a decision has arrived although its answer was lost', async () => {
  select('meera-bangkok');
  const [visa] = await store.initiateVisa();
  const visaId = visa!.visaId;
  // The decision reaches the sandbox, but its answer doesn't come back. The call therefore reports
  // false, and only the reload that follows brings the new stage, which is why the test has to
  // wait for it.
  sandbox.nextAnswer('mobile/visa/decisions', 'lost');
  expect(await store.visaRejected(visaId, 'mobile/visa/decisions')).toBe(false);
  await waitFor(() => expect(store.getVisaDetails(visaId).visaStage).toBe('REJECTED'));
});

it('ticks off the documents that fit the applicant', async () => {
  select('meera-alps');
  await store.getVisaHomeScreenDetails();
  const { visaId } = store.visaList[0]!;
  await store.loadVisaDetails(visaId);
  const maritalStatus = store.getMaritalStatusesByVisaId(visaId)[0]!.value;
  const employmentType = store.getEmploymentTypesByVisaId(visaId)[0]!.value;
  const applicant = { visaId, maritalStatus, employmentType };
  const documents = Object.values(store.getChecklistItemsBySelectedOptions(applicant)).flatMap(
    ({ items }) => items,
  );
  // No checklist is filed under this combination, which gives an empty object and not an error.
  expect(store.getChecklistItemsBySelectedOptions({ ...applicant, maritalStatus: 'UNKNOWN' })).toEqual({});

  await store.loadVisaChecklistStatus(visaId);
  const before = store.selectedVisaChecklistItems;
  // Picks a document that isn't ticked yet, so that ticking it must append exactly one id.
  const { id } = documents.find((document) => !before.includes(document.id))!;
  await store.toggleVisaChecklistItem(applicant, id, false);
  expect(store.selectedVisaChecklistItems).toEqual([...before, id]);
  // The ticks are loaded again.
  await waitFor(() => expect(sandbox.requests.at(-1)).toMatchObject({ method: 'GET', status: 200 }));

  // Prepared only after the reload above has been answered, or that request would use up the
  // failure. The first removal then fails, and the same call made again succeeds.
  sandbox.nextAnswer('mobile/visa/checklist', 'fail');
  expect(await store.toggleVisaChecklistItem(applicant, id, true)).toBe(false);
  expect(await store.toggleVisaChecklistItem(applicant, id, true)).toBe(true);
  expect(store.selectedVisaChecklistItems).toEqual(before);
});

it('leaves the ticks with their trip when another is selected before the answer', async () => {
  // Holds the answer to the tick, so that the trip can change while it is under way.
  const answer = sandbox.holdAnswer('mobile/visa/checklist');
  const applicant = { visaId: 'fra', maritalStatus: 'SINGLE', employmentType: 'EMPLOYED' };
  const ticking = store.toggleVisaChecklistItem(applicant, 'photo', false);
  await waitFor(() => expect(sandbox.requests).toHaveLength(1));

  switchTrip({ from: 'meera-alps', to: 'meera-goa', kept: 'meera-goa' });
  // This answer is for the reload that follows the tick. It names the same document, so if it
  // landed in the wrong trip, the check for an empty list would show it.
  sandbox.nextAnswer('mobile/visa/checklist', { status: 'SUCCESS', data: { selected: ['photo'] } });
  answer();
  await ticking;
  await waitFor(() => expect(sandbox.requests).toHaveLength(2));
  // Leaves time for the reload's answer to be taken in; without the pause the list could be empty
  // merely because nothing had come yet.
  await wait(20);
  expect(store.selectedVisaChecklistItems).toEqual([]);
  switchTrip({ from: 'meera-goa', to: 'meera-alps', kept: 'meera-alps' });
  expect(store.selectedVisaChecklistItems).toEqual(['photo']);
});

it('keeps the ticks while another visa is opened without a network, also after a restart', async () => {
  sandbox.nextAnswer('mobile/visa/checklist', { status: 'SUCCESS', data: { selected: ['photo'] } });
  await store.loadVisaChecklistStatus('fra');
  // The restarted store reads what was saved, so saving has to be finished first.
  await whenSaved();
  const restarted = new VisaStore();
  await hydrate(restarted);
  for (const { loadVisaChecklistStatus } of [store, restarted]) {
    // A failure is prepared for each store in turn, as each sends a request of its own.
    sandbox.nextAnswer('mobile/visa/checklist', 'fail');
    await loadVisaChecklistStatus('ita');
  }
  expect([store, restarted].map((one) => one.selectedVisaChecklistItems)).toEqual([['photo'], ['photo']]);
});

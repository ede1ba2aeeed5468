/*
 * Runs the itinerary flow from its actions down to the requests, with a sandbox for the back end
 * and a fake clock, and checks the state, the toasts and what was sent. `open` and `openPackage`
 * start a flow with something loaded, and `finish` moves the clock on until an action has settled.
 * Tests put their own replies in the sandbox before the action that is to meet them. The sandbox,
 * the clock and the list of toasts are set anew before each test.
 */
import { getActivitySlotData } from '#/features/shared/itinerary/getActivitySlotData';
import { fetchItineraryDetails } from '#/features/shared/itinerary/requests';
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { rootStore } from '#/stores/rootStore';
import { shownToasts } from '#tests/device/toast';
import { sandbox } from '#tests/sandboxFetch';

import { itineraryFlow, type ItineraryActions } from './itineraryFlow';
import { isLatestCost } from './ItineraryState';

const itineraryId = 'kabir-saved-europe';
/**
 * This is an answer, although a negative one, so it leads to a `RefusalError` and not to a new
 * load of the itinerary.
 */
const REFUSAL = { status: 'ERROR' };
/**
 * The child sets this apart from the initial state, which has two adults and no children, so a
 * test can tell the choice from the default.
 */
const rooms = [{ adultCount: 2, childAges: [5] }];

/**
 * Reads the list afresh at each call, so loops can use it to wait for a request.
 */
const sent = (end: string) => sandbox.requests.filter(({ path }) => path.endsWith(end));

/** Moves the fake clock on until the work is done. */
async function finish<Result>(work: Promise<Result>): Promise<Result> {
  let isDone = false;
  const outcome = work.finally(() => (isDone = true));
  // The promise is awaited only after the loop, so a rejection before that would count as
  // unhandled. The caller still gets it through the return.
  outcome.catch(() => undefined);
  // The asynchronous variant lets promises run between the timers, which work with several
  // requests and pauses needs.
  while (!isDone) await jest.advanceTimersByTimeAsync(100);
  return outcome;
}

/**
 * `getItineraryDetails` reports a failed load without rejecting, so a flow can come back from here
 * with no itinerary.
 */
async function open(id = itineraryId) {
  const run = itineraryFlow.start();
  await finish(run.actions.getItineraryDetails({ itineraryId: id }));
  return run;
}

async function openPackage(slug: string) {
  const run = itineraryFlow.start();
  await finish(run.actions.getCampaignItinerary({ slug }));
  // Leaves out the arrival airport, which the action then stores as "$$$", and sets
  // `hasNewConfig`.
  run.actions.updateCostingConfig({
    departureDate: '2031-03-05',
    departureAirport: 'MAA',
    hotelGuestRoomConfigurations: rooms,
  });
  return run;
}

beforeEach(async () => {
  // The three functions left real let promises and Node's own work go on while the clock stands
  // still.
  jest.useFakeTimers({
    now: new Date('2031-01-10T10:00:00Z'),
    doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'],
  });
  // `getItineraryCost` reads the device locale through the registry, so the stores must be in
  // place before an action runs.
  updateStoreService(rootStore);
  sandbox.reset();
  // Emptied in place, since an imported binding can't be given a new array.
  shownToasts.length = 0;
  await registerTokenV2(sandbox.world.people.kabir.token);
});
afterEach(() => jest.useRealTimers());

it('keeps the dates that are chosen while a change of another screen is loading', async () => {
  const { actions, get } = await open();
  // Asks outside the flow, as another screen would. Without this the flow's record would still be
  // the latest, and `catchUp` would return without loading.
  await finish(fetchItineraryDetails(itineraryId));
  const loading = actions.catchUp();
  // Falls between the start and the end of the load. It sets `hasNewConfig`, which `catchUp` looks
  // at only afterwards.
  actions.updateCostingConfig({ ...get().costingConfig, departureDate: '2031-03-05' });
  await finish(loading);
  expect(get().costingConfig.departureDate).toBe('2031-03-05');
});

describe('costing', () => {
  it('copies a package, costs the copy with the choices of the moment, and shows it with its alerts', async () => {
    const { actions, get } = await openPackage('paris-for-two');
    rootStore.deviceLocaleStore.updateDeviceLocale('in');
    actions.setProdType({ source: 'app_explore' });

    const costing = actions.getItineraryCost();
    // Holds without any waiting, because the flag is set before the first `await` of the costing.
    expect(get().isLoading).toBe(true);
    await finish(costing);
    // The alerts are asked for without being awaited, so they can arrive after the costing has
    // resolved.
    await jest.advanceTimersByTimeAsync(100);

    const header = get().itineraryDetail?.itinerary;
    // The choices are converted on the way: "2031-03-05" goes out as "05/Mar/2031", the locale
    // "in" as "IN", and the departure airport stands in for the arrival airport too.
    expect(sent('calculateCost')[0]?.body).toMatchObject({
      itineraryId: header?.itineraryId,
      leadSource: { prodType: 'app_explore' },
      costingConfig: {
        departureDate: '05/Mar/2031',
        arrivalAirport: 'MAA',
        nationality: 'IN',
        nights: header?.nights,
        hotelGuestRoomConfigurations: rooms,
      },
    });
    expect(sent('checkCostingStatus')).toHaveLength(3);
    expect(isLatestCost(get())).toBe(true);
    // The state keeps its own form of the date, since costing a package doesn't take over the
    // configuration of the reply.
    expect(get()).toMatchObject({ isLoading: false, costingConfig: { departureDate: '2031-03-05' } });
    expect(get().alertMessages).not.toEqual({});
  });

  // The rows fail at successive steps: the start, the status and the final load. In the third, the
  // data says "COMPLETE" under a refused reply, so a check of the data alone would let it pass.
  it.each([
    ['a refused costing', 'calculateCost', REFUSAL],
    ['the status "ERROR"', 'checkCostingStatus', { status: 'SUCCESS', data: 'ERROR' }],
    ['a refused status', 'checkCostingStatus', { status: 'ERROR', data: 'COMPLETE' }],
    ['a reply without an itinerary', 'details', { status: 'SUCCESS', data: {} }],
  ] as const)(
    'after %s the old price no longer counts, until a costing succeeds',
    async (_, path, answer) => {
      const { actions, get } = await open();
      const before = get().itineraryDetail;
      sandbox.nextAnswer(`itinerary/:id/${path}`, answer);

      await expect(finish(actions.getItineraryCost())).rejects.toThrow();

      expect(shownToasts).toEqual(['Unable to update latest cost']);
      // Compares by identity, so even an equal record put in its place would fail.
      expect(get().itineraryDetail).toBe(before);
      expect([get().isLoading, isLatestCost(get())]).toEqual([false, false]);
      // The failed costing left `hasCostingFailed` set, so `recostIfStale` costs again, this time
      // with the sandbox's usual answers.
      expect(await finish(actions.recostIfStale())).toBe(get().itineraryDetail);
      expect(isLatestCost(get())).toBe(true);
    },
  );

  it('costs the same copy again when the package was left before it had a price', async () => {
    const { actions, end } = await openPackage('paris-for-two');
    const abandoned = actions.getItineraryCost();
    // Once this request is out, the package has been copied but the copy has no price yet, which
    // is the moment to leave.
    while (sent('calculateCost').length === 0) await jest.advanceTimersByTimeAsync(100);
    end();
    await expect(finish(abandoned)).rejects.toThrow();

    const next = await openPackage('paris-for-two');
    await finish(next.actions.getItineraryCost());
    // The second flow gets the first one's copy from `unpricedCopies`, so there are two costings
    // but one copy.
    expect(sent('assignUser')).toHaveLength(1);
    expect(sent('calculateCost')).toHaveLength(2);
  });

  it.each([
    ['says nothing', undefined, []],
    ['tells of the change that is given up', 'Failed', ['Failed']],
  ])('stops asking once the flow has ended, and %s', async (_, whenLeft, toasts) => {
    const { actions, end } = await open('kabir-saved-stale');
    // The saved itinerary has a stale cost. No alerts are asked for such a record, and
    // `recostIfStale` has something to do.
    expect(sent('alerts/kabir-saved-stale')).toEqual([]);
    const recost = actions.recostIfStale(whenLeft);
    while (sent('checkCostingStatus').length === 0) await jest.advanceTimersByTimeAsync(100);

    end();

    expect(await finish(recost)).toBeUndefined();
    // Gives a poll that had outlived the flow ten seconds to show itself in the count below.
    await jest.advanceTimersByTimeAsync(10_000);
    expect(sent('checkCostingStatus')).toHaveLength(1);
    // An aborted flow reports no errors, so the only possible toast is the text passed as
    // `whenLeft`.
    expect(shownToasts).toEqual(toasts);
  });

  it('is waited for no longer than three minutes while its status keeps failing, whatever the clock says', async () => {
    const { actions } = await open();
    // With its answer lost, the costing may be running all the same, so later requests for this
    // itinerary still ask for its status.
    sandbox.nextAnswer('itinerary/:id/calculateCost', 'fail');
    await expect(finish(actions.getItineraryCost())).rejects.toThrow();
    for (let polls = 0; polls < 200; polls += 1)
      sandbox.nextAnswer('itinerary/:id/checkCostingStatus', 'fail');
    // Sets the clock back a day without running timers. A deadline compared with the date would
    // now lie more than a day ahead, not three minutes.
    jest.setSystemTime(new Date('2031-01-09T10:00:00Z'));

    await expect(finish(fetchItineraryDetails(itineraryId))).rejects.toThrow();
    // These are the three minutes in milliseconds. After them the same request goes through,
    // although failing statuses were queued.
    await jest.advanceTimersByTimeAsync(180_000);
    await expect(finish(fetchItineraryDetails(itineraryId))).resolves.toMatchObject({ status: 'SUCCESS' });
  });

  it('makes a trip to Dubai, and takes over the date it was costed for', async () => {
    const { actions, get } = itineraryFlow.start();
    const costingConfig = {
      departureDate: '05/Mar/2031',
      departureAirport: 'BOM',
      hotelGuestRoomConfigurations: rooms,
    };

    await finish(
      actions.createDubaiItinerary({
        costingData: { costingConfig, flightsBookedByUserAlready: false },
        creationData: { region: 'dxb', cities: [20] },
      }),
    );

    expect(isLatestCost(get())).toBe(true);
    // The new trip's configuration is taken over from the loaded itinerary, which turns
    // "05/Mar/2031" back into "2031-03-05".
    expect(get().costingConfig).toMatchObject({
      departureDate: '2031-03-05',
      hotelGuestRoomConfigurations: rooms,
    });
  });
});

describe('a change that goes wrong', () => {
  const item = { itineraryId, configKey: 'x' };
  // Each row holds the sandbox path, the action, the one toast expected and how the promise ends.
  // The actions wrapped in `settle` are fulfilled even when they fail.
  const changes: [
    string,
    (actions: ItineraryActions) => Promise<unknown>,
    string,
    'rejected' | 'fulfilled',
  ][] = [
    [
      'itinerary/hotel/updatehotel',
      (a) => a.updateHotel({ ...item, planningToolId: 1, roomIdentifierList: [] }),
      'Failed',
      'rejected',
    ],
    ['itinerary/changetransfer', (a) => a.updateTransfer(item), 'Failed', 'rejected'],
    [
      'itinerary/visa/modify',
      (a) => a.visaModification({ itineraryId, visaKey: 'x' }),
      'Failed',
      'fulfilled',
    ],
    [
      'insurance/:id/x',
      (a) => a.insuranceModification({ request: { ...item, include: true } }),
      'Failed',
      'fulfilled',
    ],
    [
      'train/:id/x',
      (a) => a.updateTrain({ ...item, identifier: 'a', trainCostingId: 'b' }),
      'Unable to update train',
      'rejected',
    ],
    [
      'itinerary/:id/edit',
      (a) => a.editTrip({ itineraryId, cities: [], nights: [] }),
      'Unable to update itinerary cost',
      'rejected',
    ],
    [
      'coupon/apply/:code',
      (a) => a.applyOffer({ itineraryId, coupon: 'A' }),
      'Unable to apply coupon',
      'rejected',
    ],
    ['coupon/remove/:id', (a) => a.removeOffer({ itineraryId }), 'Unable to remove coupon', 'fulfilled'],
  ];

  it.each(changes)('at %s says so once and changes nothing', async (path, change, toast, status) => {
    const { actions, get } = await open();
    const { itineraryDetail } = get();

    for (const answer of [REFUSAL, 'fail'] as const) {
      // Cleared for each answer, so that "once" is counted separately for the refusal and for the
      // failure.
      shownToasts.length = 0;
      sandbox.nextAnswer(path, answer);
      // `allSettled` turns a rejection into a value, so both kinds of action can be checked in the
      // same way.
      const [outcome] = await finish(Promise.allSettled([change(actions)]));

      expect(outcome.status).toBe(status);
      expect(shownToasts).toEqual([toast]);
      expect(get()).toMatchObject({ isLoading: false, couponApplying: false });
      // Compares by content, because a failure without an answer has the itinerary loaded again,
      // which may put an equal but new object in the state.
      expect(get().itineraryDetail).toEqual(itineraryDetail);
    }
  });

  it('is shown when it was made and only its answer was lost', async () => {
    const { actions, get } = await open();
    // Keeps the sandbox's function from before the spy, so the mock can still deliver the request.
    const { fetch } = globalThis;
    // Only the first request loses its answer. The ones after it, such as the load that confirms
    // the change, reach the sandbox as usual.
    jest.spyOn(globalThis, 'fetch').mockImplementationOnce(async (...request) => {
      await fetch(...request);
      throw new TypeError('Network request failed');
    });

    await expect(finish(actions.applyOffer({ itineraryId, coupon: 'HOLIDAY5000' }))).rejects.toThrow();
    // The confirming load is not awaited by the action, so it needs this step of the clock after
    // the rejection.
    await jest.advanceTimersByTimeAsync(100);

    expect(get().itineraryDetail?.itinerary.discounts?.total).toBe(5000);
  });
});

it('keeps the alerts of the present state when those of an earlier one come late', async () => {
  // Holds back the alerts of the first load until `answer` is called, by which time the itinerary
  // has been replaced.
  const answer = sandbox.holdAnswer('alerts/:id');
  const { actions, get } = await open();
  const alertMessages = { HOTEL: { alerts: {} } };
  sandbox.nextAnswer('alerts/:id', { status: 'SUCCESS', data: { alertMessages } });
  // The offer puts a new record in the state. `loadAlerts` compares records by identity, so the
  // held answer no longer counts.
  await finish(actions.applyOffer({ itineraryId, coupon: 'HOLIDAY5000' }));
  await jest.advanceTimersByTimeAsync(100);

  answer();
  await jest.advanceTimersByTimeAsync(100);
  expect(get().alertMessages).toEqual(alertMessages);
});

it('applies and removes a coupon, and keeps a code within its path segment', async () => {
  const { actions, get } = await open();
  const discounts = () => get().itineraryDetail?.itinerary.discounts?.total ?? 0;

  await finish(actions.applyOffer({ itineraryId, coupon: 'HOLIDAY5000' }));
  expect(discounts()).toBe(5000);
  await finish(actions.removeOffer({ itineraryId }));
  expect(discounts()).toBe(0);

  // Left as it is in a path, the question mark would end the code at "HOLIDAY5000", a valid
  // coupon, and begin a query with `x`.
  const trick = { itineraryId, coupon: 'HOLIDAY5000?x=', showToastMessage: false };
  await expect(finish(actions.applyOffer(trick))).rejects.toThrow('refused');
  // The query holds the id alone, which shows that the question mark stayed inside the path
  // segment.
  expect(sandbox.requests.at(-1)?.query).toEqual({ itineraryId });
  expect(shownToasts).toEqual([]);
});

// The last column says whether both city ids should agree: yes for a slot within a city, no for
// one on the way between two.
it.each([
  ['LEISURE', { modifyType: 'ADD', activityWithTransfer: false }, true],
  ['ACTIVITY', { modifyType: 'CHANGE', activityWithTransfer: false }, true],
  ['INTERCITY_TRANSFER', { modifyType: 'ADD', activityWithTransfer: true }, false],
])('asks for an activity in a slot of the type %s', async (type, request, isInOneCity) => {
  const record = (await open()).get().itineraryDetail!;
  const activitySlotKey = Object.keys(record.iterSlotByKey).find(
    (key) => record.iterSlotByKey[key]?.type === type,
  );

  const asked = getActivitySlotData(record, { activitySlotKey, activityPlanningToolId: 7 });

  expect(asked).toMatchObject({ ...request, newActivityId: 7, slotIdentifier: activitySlotKey });
  // Must hold before the comparison means anything, since two missing ids would also be equal.
  expect(asked.fromCityId).toEqual(expect.any(Number));
  expect(asked.fromCityId === asked.toCityId).toBe(isInOneCity);
});

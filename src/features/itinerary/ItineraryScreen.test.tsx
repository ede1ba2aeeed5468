/*
 * Runs the itinerary screen inside the app's navigation against a sandboxed back end, and checks
 * what is shown, which requests went out and which events were recorded. A test queues or holds
 * its special answers in `sandbox` before the action that uses them, opens a route as `kabir` or
 * as a guest, presses controls by their text and waits for the outcome. Rows far down the page
 * exist only after `showWholePage` has run, so tests that read them open the page through it or
 * through `openSaved`.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { Share } from 'react-native';

import { CostingAnimationModal } from '#/features/shared/itinerary/costing/CostingAnimationModal';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import * as dynamicLinks from '#/platform/links/dynamicLinks';
import type { Slot } from '#/stores/records/Itinerary';
import { rootStore } from '#/stores/rootStore';
import { CONSTANT_POPERS_ANIMATION } from '#/ui/tokens/animations';
import { pressButton } from '#tests/controls';
import { shownToasts } from '#tests/device/toast';
import { currentRoute, goBack, goTo, lastNavigation, openRoute, openRouteNames } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

// Jest lifts this call above the imports, so the code under test gets the mock too and `recorded`
// can read its calls.
jest.mock('#/foundation/analytics/recordEvent', () => ({ recordEvent: jest.fn() }));

/**
 * The price of `EUROPE` is current when it opens, so it can be changed straight away. `STALE` has
 * to be costed again before a change goes through.
 */
const EUROPE = 'kabir-saved-europe';
const STALE = 'kabir-saved-stale';

/**
 * Lets a query match elements that are hidden from accessibility as well. Without it, something
 * still mounted behind a modal would be missed and a check for absence or for a single match could
 * pass wrongly.
 */
const hidden = { includeHiddenElements: true };

/**
 * Keeps the order of sending, so `[0]` is the first such request. The method isn't looked at: a
 * GET and a DELETE to the same path both count.
 */
const sent = (end: string) => sandbox.requests.filter(({ path }) => path.endsWith(end));
const draft = (id: string) => sandbox.world.savedItineraries.one(sandbox.world.people.kabir, id);
/**
 * `getByText` throws unless exactly one text matches, so reading the price also checks that only
 * one stands alone on the page. The anchors leave out longer texts that merely contain an amount.
 */
const price = () => screen.getByText(/^₹ [\d,]+$/).props.children as string;
/**
 * The text has to equal a whole toast. An earlier toast with the same text satisfies it as well,
 * so it can't tell a second showing from the first.
 */
const toasted = (text: string) => waitFor(() => expect(shownToasts).toContain(text));

/**
 * Gives the attributes of one event's calls in the order they were made, so the length of the
 * result is the number of times it was recorded.
 */
const recorded = (name: string) =>
  jest
    .mocked(recordEvent)
    .mock.calls.filter(([event]) => event === name)
    .map(([, attributes]) => attributes);

beforeEach(() => {
  sandbox.world.savedItineraries.setCostingPolls(0);
  // Drops the calls of the test before, so that checks such as `toHaveLength(1)` count this test
  // only.
  jest.mocked(recordEvent).mockClear();
});

/** A list renders only its first rows until it knows its size. */
async function showWholePage(lastText: string | RegExp) {
  const page = await screen.findByTestId('itinerary page');
  // Nothing is really laid out in a test, so both events are fired by hand: a window 800 high over
  // content 20,000 high, which makes the list go on to its later rows.
  fireEvent(page, 'layout', { nativeEvent: { layout: { width: 400, height: 800 } } });
  fireEvent(page, 'contentSizeChange', 400, 20_000);
  // `lastText` should stand near the end of the page, as its presence is the sign that the rows
  // above it are there. It may occur more than once.
  await screen.findAllByText(lastText);
}

/**
 * `before` is passed on to `openRoute` for changes to the sandbox that must be in place when the
 * screen loads.
 */
async function openSaved(itineraryId: string, before?: () => unknown) {
  await openRoute('Itinerary', { as: 'kabir', params: { itineraryId }, before });
  await showWholePage(/travel insurance/i);
}

/**
 * Picks the 20th of next month, which lies ahead on whatever day the tests run. Choosing Chennai
 * is what makes the costing request carry `MAA`.
 */
async function answerWizard() {
  fireEvent.press(await screen.findByLabelText('Next month'));
  fireEvent.press((await screen.findAllByText('20'))[0]!);
  fireEvent.press(await screen.findByText('Chennai, IN'));
  fireEvent.press(await screen.findByText('Next'));
}

describe('a package', () => {
  it('shows its days, and after a costing that fails and one that succeeds its price', async () => {
    await openRoute('Itinerary', {
      as: 'kabir',
      params: { slug: 'first-snow-in-lucerne', itinerarySource: 'SearchTab' },
    });
    await showWholePage('See what’s included in this trip');
    expect(screen.getByText('Day 1 - Lucerne')).toBeOnTheScreen();
    expect(screen.queryByText('Overview')).toBeNull();

    // Holds the status answer until `endCosting` is called. Otherwise the costing could be over
    // before the animation is looked for.
    const endCosting = sandbox.holdAnswer('itinerary/:id/checkCostingStatus');
    await pressButton('View latest price');
    await answerWizard();
    await screen.findByText(/^Hang tight/);
    endCosting();
    await screen.findByText('We couldn’t get a price for this trip.');
    // The first request already has the wizard's answer, so the failure that has just been shown
    // wasn't caused by a missing airport.
    expect(sent('calculateCost')[0]?.body).toMatchObject({ costingConfig: { departureAirport: 'MAA' } });

    await pressButton('View latest price');
    await screen.findByText('Proceed to book');
    expect(screen.getByText('Overview')).toBeOnTheScreen();
    // There have been two costings by now but the user was assigned once: a second attempt must
    // not repeat that step.
    expect(sent('assignUser')).toHaveLength(1);
    const attempt = { departingFrom: 'MAA', roomDetails: '2 Adults - 1 room ', sectioName: 'app_search' };
    // The failed attempt is recorded as well as the successful one, while `ItineraryCosted` counts
    // only the success. Values are compared exactly, down to the space after `room`.
    expect(recorded('Itinerary_Get_Latest_Price')).toMatchObject([attempt, attempt]);
    expect(recorded('ItineraryCosted')).toHaveLength(1);
  });

  it('is shared once however often the button is pressed, by its long link when there is no short one', async () => {
    const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' });
    // Only the first shortening is rejected, which forces the fallback to the long link.
    jest.spyOn(dynamicLinks, 'shortenLink').mockRejectedValueOnce(new Error('No network'));
    await openRoute('Itinerary', { as: 'kabir', params: { slug: 'paris-for-two' } });

    const button = await screen.findByRole('button', { name: 'Share' });
    fireEvent.press(button);
    // Comes right after the first press, before sharing can have finished. Comparing the whole
    // list of calls below proves that this press added none.
    fireEvent.press(button);

    // The `$` makes the slug the end of the message, so no further parameter may follow it.
    const message = expect.stringMatching(/\/\?screen=Itinerary&slug=paris-for-two$/);
    await waitFor(() => expect(share.mock.calls).toEqual([[{ message }]]));
  });

  it('says when it can’t be loaded, and tries again', async () => {
    // Has to be queued before the route opens, because opening sends the request. It is used up by
    // that, so the retry gets a normal answer.
    sandbox.nextAnswer('packages', 'fail');
    await openRoute('Itinerary', { params: { slug: 'paris-for-two' } });
    await pressButton('Try again');
    await screen.findByText('Day 1 - Paris');
    // Compares the whole list: the failure was announced once, and the successful retry announced
    // nothing.
    expect(shownToasts).toEqual(['Unable to retrieve Itinerary info']);
  });

  it('takes the place of the open itinerary when a screen goes back to that with its name', async () => {
    await openRoute('Itinerary', { as: 'kabir', params: { itineraryId: EUROPE } });
    // Puts another screen on top, so that the navigation below has to return to the open itinerary
    // instead of starting from it.
    await pressButton('Get help');
    await waitFor(() => expect(currentRoute().name).toBe('ItineraryRequestChange'));

    await goTo('Itinerary', { slug: 'island-days' });

    await screen.findByText('View latest price');
    // Neither the help screen nor a second itinerary is left on the stack.
    expect(openRouteNames()).toEqual(['Splash', 'Itinerary']);
    await showWholePage('See what’s included in this trip');
    // Checked only after the whole page is rendered, since the text could otherwise be missing
    // just because its row wasn't there yet.
    expect(screen.queryByText(/Add activity/)).toBeNull();
  });

  it('opens the travel rules of its region', async () => {
    // Loads the rules into the store ahead of the screen, which needs them to offer the button.
    const before = () => rootStore.appState.getTravelCountryRules();
    await openRoute('Itinerary', { params: { slug: 'island-days' }, before });
    await pressButton('Maldives travel rules');
    // The button's own text stays, so the second match is what shows that the rules have opened.
    expect(screen.getAllByText('Maldives travel rules')).toHaveLength(2);
  });
});

it('has a guest sign in for a saved itinerary, and asks the back end nothing until then', async () => {
  await openRoute('Itinerary', { params: { itineraryId: EUROPE } });
  await waitFor(() => expect(currentRoute().name).toBe('AppLogin'));
  // Leaving the login without signing in must end at the placeholder, not at a failed load.
  await goBack();
  await screen.findByText('Log in or Sign up');
  expect(sent('details')).toEqual([]);
});

it('costs at once what the trip planner has made', async () => {
  const costingConfig = {
    departureDate: dayjs().add(60, 'day').format('DD/MMM/YYYY'),
    departureAirport: 'BOM',
    hotelGuestRoomConfigurations: [{ adultCount: 3, childAges: [] }],
  };
  // Gives both an id and a slug on purpose. The id wins, which the empty list of `packages`
  // requests below confirms.
  const params = { itineraryId: STALE, costingConfig, slug: 'paris-for-two', itinerarySource: 'pdg' };
  await openRoute('Itinerary', { as: 'kabir', params });

  // The three adults of `costingConfig` come back as `3 pax`, so the price shown is for that
  // party.
  await screen.findByText(/^3 pax - /);
  expect(sent('calculateCost')[0]?.body).toMatchObject({ costingConfig, leadSource: { prodType: 'pdg' } });
  expect(sent('packages')).toEqual([]);
});

describe('a guest with a price from the trip planner', () => {
  // Runs after the `beforeEach` at the top. No `as` is given, so the user is a guest, and waiting
  // for the booking button means that each test starts with a price.
  beforeEach(async () => {
    const costingConfig = {
      departureDate: dayjs().add(60, 'day').format('DD/MMM/YYYY'),
      departureAirport: 'BOM',
      hotelGuestRoomConfigurations: [{ adultCount: 2, childAges: [] }],
    };
    const dubaiCostingInfo = {
      costingData: { costingConfig, flightsBookedByUserAlready: false },
      creationData: { region: 'dxb', cities: [20] },
    };
    await openRoute('Itinerary', { params: { dubaiCostingInfo } });
    await screen.findByText('Proceed to book');
  });

  it('is led to the wizard by a coupon, which is neither sent, celebrated nor called invalid', async () => {
    fireEvent.press(await screen.findByText('View all offers'));
    const field = await screen.findByPlaceholderText('Enter coupon code');
    fireEvent.changeText(field, 'HOLIDAY5000');
    fireEvent(field, 'submitEditing');

    await screen.findByLabelText('Next month');
    // Searches hidden elements too: the offers have to be gone, not just covered by the wizard.
    await waitFor(() => expect(screen.queryByText('Offers & coupons', hidden)).not.toBeOnTheScreen());
    // The animation has no text to search for, so it is found by the `source` it would be given.
    expect(screen.UNSAFE_queryAllByProps({ source: CONSTANT_POPERS_ANIMATION })).toEqual([]);
    expect(sandbox.requests.filter(({ path }) => path.startsWith('coupon/apply'))).toEqual([]);
    expect(shownToasts).toEqual([]);
  });

  it('can’t book other dates at the old price by not signing in', async () => {
    fireEvent.press(screen.getByText(/^2 pax - /));
    await answerWizard();
    await waitFor(() => expect(currentRoute().name).toBe('AppLogin'));

    await goBack();
    // Goes without parameters, which name no itinerary and so lead back to the one that is open.
    await goTo('Itinerary');

    // The new dates were chosen but never costed, so the old price must no longer be offered for
    // booking.
    await screen.findByText('View latest price');
  });
});

describe('changes', () => {
  it('deletes the insurance once however often it is pressed, adds it again, and changes its plan', async () => {
    await openSaved(EUROPE);
    const before = price();

    const remove = screen.getByRole('button', { name: /^Delete .* insurance/ });
    fireEvent.press(remove);
    // The same element is pressed again before the first request can have been answered.
    fireEvent.press(remove);
    await toasted('Travel insurance removed from itinerary');
    await waitFor(() => expect(price()).not.toBe(before));

    // The buttons are disabled while a change is under way, and a press on a disabled one does
    // nothing, so each step waits for its button.
    await waitFor(() => expect(screen.getByRole('button', { name: /^Add .*insurance/ })).toBeEnabled());
    await pressButton(/^Add .*insurance/);
    await waitFor(() => expect(screen.getByRole('button', { name: /^Change .* insurance/ })).toBeEnabled());
    await pressButton(/^Change .* insurance/);
    await pressButton('Select Gold travel insurance');
    await pressButton('Add to trip');

    await screen.findByRole('button', { name: 'Change Gold travel insurance' });
    // The order tells the whole story: one DELETE in spite of two presses, a POST that adds the
    // insurance again, a GET on opening the choice, and a PUT for the new plan.
    expect(sent('insurance_1').map(({ method }) => method)).toEqual(['DELETE', 'POST', 'GET', 'PUT']);
  });

  it('switches a transfer only when the other type is picked', async () => {
    await openSaved(EUROPE);
    const choose = async (option: string) => {
      fireEvent.press(screen.getAllByText('Travel type: Private')[0]!);
      fireEvent.press(await screen.findByText(option));
      // Waits for the options to close, so that the next call doesn't find the ones from this
      // call.
      await waitFor(() => expect(screen.queryByText(option)).not.toBeOnTheScreen());
    };

    // The transfer is private already, so this must send nothing. The one request counted below
    // belongs to the change to shared.
    await choose('Change to private');
    await choose('Change to shared');

    await screen.findByText('Travel type: Shared');
    expect(sent('changetransfer')).toHaveLength(1);
    expect(recorded('App_Transfer_Changed')).toEqual([{ type: 'PRIVATE' }]);
  });

  it('offers no old price while an answer is lost, and doesn’t switch a ride back that was switched', async () => {
    await openSaved(EUROPE);
    const before = price();
    const details = 'itinerary/:id/details';
    // The back end carries out the change but its answer doesn't arrive, so the app can't know
    // whether the ride was switched.
    sandbox.nextAnswer('itinerary/changetransfer', 'lost');
    sandbox.nextAnswer(details, 'fail');
    // Of the readings after the lost answer, the first fails and the next waits for `reconnect`.
    // The app has no up-to-date itinerary in between.
    const reconnect = sandbox.holdAnswer(details);
    async function share() {
      fireEvent.press(screen.getAllByText('Travel type: Private')[0]!);
      fireEvent.press(await screen.findByText('Change to shared'));
    }

    await share();
    await toasted('Failed');
    await screen.findByText('View latest price');
    // One reading on opening, one that fails and one that is being held.
    await waitFor(() => expect(sent(`${EUROPE}/details`)).toHaveLength(3));
    expect(screen.queryByText(before)).toBeNull();

    // Asks for the same switch again while the itinerary's real state is still unknown.
    await share();
    reconnect();
    await toasted('Transfer Changed');
    expect(screen.getByText('Travel type: Shared')).toBeOnTheScreen();
    expect(price()).not.toBe(before);
    // Still one request: the fresh reading showed the ride as shared already, and sending the
    // change again would have switched it back.
    expect(sent('changetransfer')).toHaveLength(1);
  });

  it('deletes an activity', async () => {
    await openSaved(EUROPE);
    await pressButton('Edit Activity #1');
    await pressButton('Delete activity');
    await toasted('Activity is removed');
    await waitFor(() => expect(screen.queryByText('Evening cruise on the Seine')).not.toBeOnTheScreen());
  });

  it('deletes the chosen one of an activity that is planned twice', async () => {
    const data = sandbox.world.savedItineraries.detailsOf(draft(EUROPE));
    // Takes the first two activity slots. The cast holds only as long as the saved plan has at
    // least two.
    const [[firstKey, first], [secondKey, second]] = Object.entries(data.iterSlotByKey).filter(
      ([, { type }]) => type === 'ACTIVITY',
    ) as [[string, Slot], [string, Slot]];
    // Gives the first slot the activity of the second. The two then differ only by their slot
    // keys, so a search by `activityId` would find the wrong one.
    const twice = { ...first.activitySlotDetail, activityId: second.activitySlotDetail?.activityId };
    const iterSlotByKey = { ...data.iterSlotByKey, [firstKey]: { ...first, activitySlotDetail: twice } };
    // Queued before opening, because the details are read as the screen opens.
    sandbox.nextAnswer('itinerary/:id/details', { status: 'SUCCESS', data: { ...data, iterSlotByKey } });
    await openSaved(EUROPE);

    await pressButton('Edit Activity #2');
    await pressButton('Delete activity');

    await toasted('Activity is removed');
    // The second card was edited, so the second key has to be sent.
    expect(sent('activity/remove')[0]?.body).toMatchObject({ slotIdentifier: secondKey });
  });

  it('shows one costing animation when an activity’s own screen recosts', async () => {
    await openSaved(STALE);
    // The costing never answers, which keeps the animation on the screen while it is counted.
    sandbox.nextAnswer('itinerary/:id/calculateCost', 'hang');
    fireEvent.press(screen.getAllByText('Activity')[0]!);
    await pressButton('Change Activity');

    // Hidden elements count too, so an animation running on the itinerary underneath would make
    // this two.
    expect(await screen.findAllByText(/^Hang tight/, hidden)).toHaveLength(1);
  });

  it('can be left by its back arrow while a costing hangs', async () => {
    await openSaved(STALE);
    sandbox.nextAnswer('itinerary/:id/calculateCost', 'hang');
    fireEvent.press(screen.getAllByText('Activity')[0]!);
    await pressButton('Change Activity');
    await screen.findByText(/^Hang tight/);

    expect(openRouteNames()).toContain('Itinerary');
    // Looks inside the modal, because the screens beneath it can have a `Back` of their own.
    fireEvent.press(within(screen.UNSAFE_getByType(CostingAnimationModal)).getByLabelText('Back'));
    await waitFor(() => expect(openRouteNames()).not.toContain('Itinerary'));
  });

  it('recosts a stale itinerary first, and changes nothing when that fails', async () => {
    await openSaved(STALE);
    // A function rather than a constant, so that the button is looked up afresh after the page has
    // rendered again.
    const toggle = () => screen.getAllByRole('button', { name: /Visa guidance$/ })[0]!;

    sandbox.nextAnswer('itinerary/:id/calculateCost', 'fail');
    fireEvent.press(toggle());
    await toasted('Unable to update latest cost');
    // Until the failed attempt has ended the button is disabled, and the second press would be
    // lost.
    await waitFor(() => expect(toggle()).toBeEnabled());
    // The recost comes before the change, so its failure must keep the change from being sent.
    expect(sent('visa/modify')).toEqual([]);

    fireEvent.press(toggle());
    await waitFor(() => expect(shownToasts.at(-1)).toMatch(/^Visa (added|removed)/));
    expect(screen.getByText('Proceed to book')).toBeOnTheScreen();
  });

  // Each row holds a button's label, the collection its item is in, the fields that the recost
  // alters and the parameters expected from them.
  it.each([
    [/^Change Hotel/, 'hotelCostings', { checkInDate: '2031-03-05' }, { checkInDate: '2031-03-05' }],
    [/^Change Flight/, 'flightCostings', { costingId: 'new' }, { flightData: { costingId: 'new' } }],
  ] as const)(
    'leads from %s to the alternatives for what the recost brought',
    async (name, kind, news, params) => {
      await openSaved(STALE);
      const data = sandbox.world.savedItineraries.detailsOf(draft(STALE));
      const items = Object.entries(data[kind]?.costingById ?? {});
      // Puts the news on each item of the collection, so it doesn't matter which one the first
      // button belongs to.
      const costingById = Object.fromEntries(items.map(([key, item]) => [key, { ...item, ...news }]));
      const itinerary = { ...data.itinerary, staleCost: false };
      // Queued after opening, so it answers the reading that follows the recost and not the first
      // one.
      sandbox.nextAnswer('itinerary/:id/details', {
        status: 'SUCCESS',
        data: { ...data, itinerary, [kind]: { costingById } },
      });

      fireEvent.press(screen.getAllByRole('button', { name })[0]!);

      // The parameters must hold the new values, not those that were shown when the button was
      // pressed.
      await waitFor(() => expect(lastNavigation()).toMatchObject({ params }));
    },
  );

  it('offers another hotel for one that is sold out', async () => {
    // Marks the hotel as sold out before the details are first read, so the page opens with it.
    await openSaved(EUROPE, () => (draft(EUROPE).plan.statuses = { hotel_10_1: 'SOLD_OUT' }));
    expect(screen.getByText('SOLD OUT')).toBeOnTheScreen();

    await pressButton('Change Hotel');

    await waitFor(() =>
      expect(lastNavigation()).toMatchObject({
        name: 'HotelListing',
        params: { itineraryId: EUROPE, hotelCostingKey: 'hotel_10_1', cityId: 10 },
      }),
    );
  });
});

it('leaves out a malformed item, and shows all others', async () => {
  const data = sandbox.world.savedItineraries.detailsOf(draft(EUROPE));
  // Replaces one hotel by an entry without most of its fields, which can't be rendered, and leaves
  // the others as they are.
  const costingById = {
    ...data.hotelCostings?.costingById,
    hotel_10_1: { status: 'SUCCESS', roomsInHotel: 5 },
  };
  // React logs an error that a boundary catches, and that would clutter the output of a test that
  // expects it.
  const quiet = jest.spyOn(console, 'error').mockImplementation(() => {});
  sandbox.nextAnswer('itinerary/:id/details', {
    status: 'SUCCESS',
    data: { ...data, hotelCostings: { costingById } },
  });

  await openSaved(EUROPE);

  expect(screen.queryByText('Hotel #1')).toBeNull();
  // The hotel after the malformed one keeps its number.
  expect(screen.getByText('Hotel #2')).toBeOnTheScreen();
  quiet.mockRestore();
});

describe('proceeding to book', () => {
  it('leads through what there is to know to the passengers, with the day on which the trip ends', async () => {
    await openSaved(EUROPE);
    await screen.findAllByText(/^A city tax/);

    await pressButton('Proceed to book');
    await screen.findByText('Passports must be valid for six months after your return.');
    await pressButton('Continue');

    const { costingConfiguration } = sandbox.world.savedItineraries.detailsOf(draft(EUROPE));
    // The trip ends seven days after departure: 01/Mar/2031 would give `2031-03-08`. The format
    // changes as well, from that of the costing to that of the parameter.
    const tripEndDate = dayjs(costingConfiguration?.departureDate, 'DD/MMM/YYYY')
      .add(7, 'day')
      .format('YYYY-MM-DD');
    expect(lastNavigation()).toMatchObject({
      name: 'PassengerDetails',
      params: { itineraryId: EUROPE, tripEndDate },
    });
    // The two buttons record an event each, so neither step is counted twice.
    expect(recorded('App_Proceed_to_book_clicked')).toHaveLength(1);
    expect(recorded('App_Continue_to_book_Clicked')).toHaveLength(1);
  });

  it('asks for a missing e-mail address first', async () => {
    // Has to happen before the route opens as `kabir`, so that he is signed in without an address.
    sandbox.world.people.kabir.email = '';
    await openRoute('Itinerary', { as: 'kabir', params: { itineraryId: EUROPE } });
    await pressButton('Proceed to book');
    await screen.findByText('Verify your email address');
    // Being asked for the address doesn't count as proceeding to book.
    expect(recorded('App_Proceed_to_book_clicked')).toEqual([]);
    expect(currentRoute().name).toBe('Itinerary');
  });
});

test('a link to another saved itinerary loads that one in place of the open one', async () => {
  await openSaved(EUROPE);
  await goTo('Itinerary', { itineraryId: STALE });

  // The screen is reused, so the request for the second itinerary's details is the sign that the
  // new id was noticed.
  await waitFor(() => expect(sent(`${STALE}/details`)).not.toEqual([]));
  expect(openRouteNames()).toEqual(['Splash', 'Itinerary']);
});

/*
 * Drives the live price screen and its offers panel against a sandbox back end. Each test prepares
 * the saved draft or the next answers, opens the route through open(), presses real controls, and
 * then checks the visible text, the toasts or the draft itself. The draft in sandbox.world is the
 * shared state: the tests write to it to set up a trip and read it to see what the app's requests
 * have done. Answers queued before open() meet the first load, and those queued after it meet
 * later requests.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { getGlobalPrice } from '#/foundation/utils/getGlobalPrice';
import { rootStore } from '#/stores/rootStore';
import type { Draft } from '#sandbox/world/drafts/Draft';
import { press } from '#tests/controls';
import { shownToasts } from '#tests/device/toast';
import { goBack, goTo, lastNavigation, openRoute } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

const itineraryId = 'meera-saved-paris';
const CHANGED = 'Price changed for the below items';

/**
 * Looked up at each call. The tests assign to the plan of what it returns and expect the screen to
 * follow, so it has to be the sandbox's live record and not a copy.
 */
const draft = () => sandbox.world.savedItineraries.one(sandbox.world.people.meera, itineraryId);
const details = () => sandbox.world.savedItineraries.detailsOf(draft());

/**
 * Opens the booking as meera. Without finds, surprises.atLivePrice is overwritten with undefined,
 * so the check reports nothing new. Other changes to the draft must be made before this call if
 * the first price is to include them.
 */
function open({ finds, market = 'in' }: { finds?: Draft['surprises']['atLivePrice']; market?: string } = {}) {
  draft().surprises = { atLivePrice: finds };
  return openRoute('ItineraryBookingScreen', {
    as: 'meera',
    params: { itineraryId },
    async before() {
      rootStore.deviceLocaleStore.updateDeviceLocale(market);
      // The offers panel reads the coin balance from this store, so tests that need another
      // balance set the account before they call open().
      await rootStore.loyaltyCoinsStore.getLoyaltyCoins(sandbox.world.people.meera.userId);
    },
  });
}

describe('the last check', () => {
  it('shows what has changed, and by how much', async () => {
    // The total is the sum of both changes: 3400 - 1200 = 2200, hence "Increased by ₹ 2,200". The
    // hotel's -1200 is expected as "₹ 1,200", without a sign, because the row shows the direction
    // by its arrow.
    await open({ finds: { priceChanges: { flight_1: 3400, hotel_10_1: -1200 } } });
    await screen.findByText('Increased by ₹ 2,200');
    const changed = within(screen.getByLabelText(CHANGED));
    changed.getByText('₹ 3,400');
    changed.getByText('₹ 1,200');
    changed.getByText('2 adult(s) - 1 room');
    expect(changed.queryByText('Activity')).toBeNull();

    await press('Request changes');
    expect(lastNavigation()).toMatchObject({
      name: 'ItineraryRequestChange',
      params: { itineraryId, name: expect.any(String) },
    });
  });

  it.each([
    [undefined, false],
    ['gold', true],
  ])('lists the insurance only when it is part of the trip: %s', async (insurance, isListed) => {
    draft().plan.insurance = insurance;
    await open();
    const unchanged = within(await screen.findByLabelText('Price remains unchanged'));
    expect(unchanged.queryAllByText(/travel insurance/).length > 0).toBe(isListed);
  });

  it('lists no insurance and no visa that the back end doesn’t call part of the trip', async () => {
    draft().plan.visas = [];
    // Turns each false into null in the serialised answer, to show that the filter on required
    // treats both alike. The search text relies on JSON.stringify putting no space after the
    // colon.
    const text = JSON.stringify(details()).replaceAll('"required":false', '"required":null');
    sandbox.nextAnswer('booking/liveprice', { status: 'SUCCESS', data: JSON.parse(text) });
    await open();
    const unchanged = within(await screen.findByLabelText('Price remains unchanged'));
    expect(unchanged.queryAllByText(/insurance|visa/i)).toHaveLength(0);
  });

  it('offers only help when a hotel is sold out', async () => {
    await open({ finds: { soldOut: ['hotel_10_1'] } });
    await screen.findByText('Oops! Some items are sold out!');
    within(screen.getByLabelText(CHANGED)).getByText('Sold out');
    // One button sits under the headline and the other in the footer, which holds nothing else
    // when the trip is sold out.
    expect(screen.getAllByText('Get help to book your trip')).toHaveLength(2);
    expect(screen.queryByText(/Proceed to book|Request changes|View all offers/)).toBeNull();
  });

  it('lists a sold-out flight, which does not stop the booking', async () => {
    await open({ finds: { soldOut: ['flight_1'] } });
    await screen.findByText('Proceed to book');
    // Capitals matter here: flights say "SOLD OUT" and the other items "Sold out", and a string
    // given to getByText has to match exactly.
    within(screen.getByLabelText(CHANGED)).getByText('SOLD OUT');
  });

  it('does not call a blocked flight sold out', async () => {
    // A status other than SUCCESS marks the other items as sold out. BLOCKED is the exception made
    // for flights, so this one must appear without that text and outside the changed section.
    draft().plan.statuses = { flight_1: 'BLOCKED' };
    await open();
    await screen.findByText('Flight');
    expect(screen.queryByText(/SOLD OUT|Price changed/)).toBeNull();
  });

  it('offers no payment until it has succeeded', async () => {
    // This answer is used up by the first load, which is why "Try again" below gets a normal one.
    sandbox.nextAnswer('booking/liveprice', { status: 'ERROR' });
    await open();
    await screen.findByText('We couldn’t confirm the price of your trip.');
    expect(shownToasts).toEqual(['Unable to retrieve Itinerary info']);
    expect(screen.queryByText('Proceed to book')).toBeNull();

    await press('Try again');
    await screen.findByText('Proceed to book');
  });
});

describe('offers', () => {
  it('takes a listed offer off the price, and lets nobody go on with the old price meanwhile', async () => {
    // Read before the coupon is applied, since the details follow the draft. The last line expects
    // exactly 1500 less than this.
    const before = details().itinerary.totalCost ?? 0;
    await open();
    await press('View all offers');
    // Keeps the coupon's answer back until answer() is called. Without the pause the disabled
    // button could come and go before the test looks for it.
    const answer = sandbox.holdAnswer('coupon/apply/:code');
    fireEvent.press(await screen.findByRole('button', { name: 'Apply PEACOCK1500' }));
    await screen.findByRole('button', { name: 'Proceed to book', disabled: true });

    answer();
    await screen.findByText('You saved ₹1,500');
    screen.getByText(getGlobalPrice({ amount: before - 1500 }));
  });

  it('keeps the sheet open for another try when a typed code is refused or gets no answer', async () => {
    await open();
    await press('View all offers');
    const field = screen.getByPlaceholderText('Enter coupon code');
    fireEvent.changeText(field, 'MONSOON');
    fireEvent(field, 'submitEditing');
    await waitFor(() => expect(shownToasts).toEqual(['Entered coupon is invalid. Please recheck.']));

    // Covers the second kind of failure: the first code was refused by an answer, while this
    // request gets none. The toasts differ, and slice(1) skips the one already seen.
    sandbox.nextAnswer('coupon/apply/:code', 'fail');
    fireEvent.changeText(field, 'holiday5000');
    fireEvent(field, 'submitEditing');
    await waitFor(() =>
      expect(shownToasts.slice(1)).toEqual([
        'Unable to apply coupon. Please check your internet connection.',
      ]),
    );

    // Submits the text that is still in the field, so it also proves that a failure doesn't clear
    // the entry. This time the code is accepted and the sheet closes.
    fireEvent(field, 'submitEditing');
    await screen.findByText('You saved ₹5,000');
    expect(screen.queryByText('Offers & coupons')).toBeNull();
  });

  it('redeems as many coins as were chosen, within the balance', async () => {
    sandbox.world.coins.accountOf(sandbox.world.people.meera).international = 850;
    await open();
    await press('View all offers');
    await press('Use coins');
    const amount = screen.getByLabelText('Coins to use');
    // Three presses test both ends of the range. Going up with a balance of 850 brings the upper
    // limit's message, then going down from 50 and applying brings the lower limit's. The order of
    // the toasts is part of the check.
    fireEvent.press(screen.getByLabelText('More coins'));
    fireEvent.changeText(amount, '50');
    fireEvent.press(screen.getByLabelText('Fewer coins'));
    await act(async () => fireEvent.press(screen.getByLabelText('Apply coins')));
    expect(shownToasts).toEqual([
      'Max credits applied can’t be more than 850 coins',
      'Minimum credit should be more than 0',
    ]);

    fireEvent.changeText(amount, '300');
    fireEvent.press(screen.getByLabelText('Apply coins'));
    await screen.findByText('300 coins applied');
    expect(draft().plan.coins).toBe(300);
  });

  it('offers the coins again that were taken off the trip', async () => {
    // The account is empty because all 850 coins sit on the trip. Once they are removed the panel
    // must offer 850 again, so the balance has to be updated after the removal.
    sandbox.world.coins.accountOf(sandbox.world.people.meera).international = 0;
    draft().plan.coins = 850;
    await open();
    await press('Remove');
    await press('View all offers');
    await screen.findByText('850 international coins available');
  });

  it.each([
    ['', undefined],
    [', also when no answer came', 'lost' as const],
  ])('offers the coins that are left when some were put on another trip%s', async (_, answer) => {
    sandbox.world.coins.accountOf(sandbox.world.people.meera).international = 850;
    await open();
    await press('View all offers');
    await press('Use coins');
    fireEvent.changeText(screen.getByLabelText('Coins to use'), '300');
    if (answer) {
      // The coins still reach the trip although the answer is lost, as the text "300 coins
      // applied" shows. The next balance request fails as well, yet the other trip must offer 850
      // - 300 = 550.
      sandbox.nextAnswer('coupon/loyalty/apply', answer);
      sandbox.nextAnswer('user/rewards/:userId', 'fail');
    }
    await press('Apply coins');
    await screen.findByText('300 coins applied');

    await goBack();
    await goTo('ItineraryBookingScreen', { itineraryId: 'meera-saved-island' });
    await press('View all offers');
    await screen.findByText('550 international coins available');
  });

  it('offers coins in India only', async () => {
    await open({ market: 'ae' });
    await press('View all offers');
    await screen.findByText('HARBOUR');
    expect(screen.queryByText('Use coins')).toBeNull();
  });

  it('says once that a coupon could not be removed', async () => {
    draft().plan.coupon = 5000;
    await open();
    // Queued after open(), so that it meets the request made by the press. Waiting for the enabled
    // button lets the failure run its course before the toasts are counted; a second message would
    // break the equality.
    sandbox.nextAnswer('coupon/remove/:itineraryId', 'fail');
    await press('Remove');
    await screen.findByRole('button', { name: 'Proceed to book', disabled: false });
    expect(shownToasts).toEqual(['Unable to remove coupon']);
  });

  it('asks for the price again after an unanswered request, and offers no payment without it', async () => {
    await open();
    await press('View all offers');
    // Plays a request that took effect although its answer got lost: the draft has the coupon, but
    // the apply call fails. The saving can then appear only if the price is fetched again. Setting
    // the coupon before open() would show it from the start and prove nothing.
    draft().plan.coupon = 1500;
    sandbox.nextAnswer('coupon/apply/:code', 'fail');
    fireEvent.press(await screen.findByRole('button', { name: 'Apply PEACOCK1500' }));
    await screen.findByText('You saved ₹1,500');

    sandbox.nextAnswer('coupon/remove/:itineraryId', 'fail');
    // Now the removal and the price request after it both fail. With no confirmed price left, the
    // failure text has to replace the screen, and the payment button with it.
    sandbox.nextAnswer('booking/liveprice', 'fail');
    await press('Remove');
    await screen.findByText('We couldn’t confirm the price of your trip.');
    expect(screen.queryByText('Proceed to book')).toBeNull();
  });

  it('removes the coins first and then the coupon, also when nothing is on offer', async () => {
    // Both discounts are on the trip and both offer lists fail, so removal can't depend on a list
    // having loaded. Each press takes off one discount: after the first the plan holds coupon 5000
    // and coins 0, after the second no coupon either.
    Object.assign(draft().plan, { coupon: 5000, coins: 200 });
    sandbox.nextAnswer('coupon/offers/:itineraryId', 'fail');
    sandbox.nextAnswer('coupon/generic/:itineraryId', 'fail');
    await open({ market: 'ae' });
    await press('Remove');
    await waitFor(() => expect(draft().plan).toMatchObject({ coupon: 5000, coins: 0 }));
    await press('Remove');
    await waitFor(() => expect(screen.queryAllByText(/Coupon applied/).length).toBe(0));
    expect(draft().plan.coupon).toBeUndefined();
  });
});

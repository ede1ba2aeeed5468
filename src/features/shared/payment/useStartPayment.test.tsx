/*
 * Drives the booking screens against the sandbox back end and checks that the price and the button
 * on screen match what that back end holds. Each case of the table travels to a screen in its own
 * way and resolves to the itinerary it ended on, and one shared body then compares the price. The
 * tests after it cover a press on an outdated price and a turn nested in another. Expected totals
 * are read from `sandbox.world`, so they follow its data.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { changeVisa, fetchItineraryDetails } from '#/features/shared/itinerary/requests';
import { applyOffer } from '#/features/shared/offers/requests';
import { getGlobalPriceWithoutSymbol } from '#/foundation/utils/getGlobalPriceWithoutSymbol';
import { inItineraryTurn } from '#/stores/openWork';
import { cityById } from '#sandbox/world/catalogue/cities';
import { hotelBySlug } from '#sandbox/world/catalogue/hotels';
import type { Draft } from '#sandbox/world/drafts/Draft';
import { visaKey } from '#sandbox/world/itinerary/route';
import { press } from '#tests/controls';
import { goBack, goTo, openRoute } from '#tests/openRoute';
import { bodiesSentTo, sandbox } from '#tests/sandboxFetch';
import { choosePeriod, fillLeadPassenger, stayDay } from '#tests/staySteps';

const PARIS = 'meera-saved-paris';
const FRENCH_VISA = visaKey(cityById(10).country.countryId);
const sleep = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

// Puts back the `fetch` that `delayAnswer` has wrapped, or matching requests of later tests would
// be held up too.
afterEach(() => jest.restoreAllMocks());

async function reviewStay() {
  const { savedItineraries, people } = sandbox.world;
  const wishes = { version: 'OTA', hotel: hotelBySlug('the-banyan-porch'), nights: 3 } as const;
  // A date without a time is parsed as midnight UTC, so the check-in doesn't depend on the
  // machine's time zone.
  const checkIn = Date.parse(stayDay(10).format('YYYY-MM-DD'));
  const guests = [{ adultCount: 2, childAges: [] }];
  const stay = savedItineraries.addStay(people.meera, checkIn, { ...wishes, guests });
  await openRoute('StayHotelDetail', { as: 'meera', params: { itineraryId: stay.itineraryId } });
  await press('Proceed to book');
  await screen.findByText('Proceed to payment');
  return stay;
}

/**
 * Moves the stay to the 15th. The costing takes a while, and ends whether or not the app asks for its status.
 */
async function changeDates(stay: Draft) {
  const { savedItineraries } = sandbox.world;
  // However often the app asks, its questions can't use up the polls. Only the timer below ends
  // the costing.
  savedItineraries.setCostingPolls(Infinity);
  await press('Edit trip details');
  await choosePeriod(15, 18);
  await press('Next');
  // The timer reads `stay.costing` with `!`, so the costing must exist before it is started.
  await waitFor(() => expect(stay.costing).toBeDefined());
  // Not awaited, so that the caller can leave the screen or wait for the new dates while the
  // costing is still running.
  void sleep(2500).then(() => {
    stay.costing!.pollsLeft = 0;
    savedItineraries.pollCosting(stay);
  });
}

/** Delays the answers from this path. The back end carries out the requests at once. */
function delayAnswer(path: string) {
  // Taken before the spy is set, because the mock would otherwise call itself.
  const send = globalThis.fetch;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, init) => {
    // The request is sent before the pause. So the change is already made in the back end while
    // the app still waits to hear of it.
    const response = await send(input, init);
    if (String(input).includes(path)) await sleep(1000);
    return response;
  });
}

// A row holds the end of the test's name, the way to the screen, and the text of the button that
// must be enabled there.
test.each<[string, () => Promise<string>, RegExp]>([
  [
    'new dates, when the screen is left during the costing and opened again',
    async () => {
      const stay = await reviewStay();
      await changeDates(stay);
      // Leaves the screens while the costing runs, so that the one opened below has to find the
      // new dates without having asked for them.
      await goBack();
      await goBack();
      await goTo('StayHotelDetail', { itineraryId: stay.itineraryId });
      await press('Proceed to book');
      await screen.findByText(/^Dates: 15 /);
      return stay.itineraryId;
    },
    /^Proceed to payment/,
  ],
  [
    'new dates, when the network loses a question about the costing',
    async () => {
      const stay = await reviewStay();
      // Set before the dates change, because the questions about the costing begin with that
      // change.
      sandbox.nextAnswer('itinerary/:id/checkCostingStatus', 'fail');
      await changeDates(stay);
      await screen.findByText(/^Dates: 15 /);
      return stay.itineraryId;
    },
    /^Proceed to payment/,
  ],
  [
    'the second of two offers, when the first is answered late',
    async () => {
      await openRoute('ItineraryBookingScreen', { as: 'meera', params: { itineraryId: PARIS } });
      await press('View all offers');
      // Only requests with this code in their address are held up, so the answer about PEACOCK1500
      // can overtake the first.
      delayAnswer('HOLIDAY5000');
      await press('Apply HOLIDAY5000');
      await press(/^Get upto/);
      const field = await screen.findByPlaceholderText('Enter coupon code');
      fireEvent.changeText(field, 'PEACOCK1500');
      fireEvent(field, 'submitEditing');
      // Longer than the delay of 1000 ms, so the late answer has arrived, and could have
      // overwritten the newer price, before anything is checked.
      await act(() => sleep(1500));
      return PARIS;
    },
    /^Proceed to book/,
  ],
  [
    'a visa that is still being removed when the booking begins',
    async () => {
      let removing: Promise<unknown> | undefined;
      await openRoute('ItineraryBookingScreen', {
        as: 'meera',
        params: { itineraryId: PARIS },
        before() {
          // The late answer must be arranged before `changeVisa` sends its request.
          sandbox.nextAnswer('itinerary/visa/modify', 'late');
          removing = changeVisa({ itineraryId: PARIS, visaKey: FRENCH_VISA, include: false });
        },
      });
      // Waits for the removal inside `act`, so that the updates it causes are rendered before the
      // price is compared.
      await act(async () => void (await removing));
      return PARIS;
    },
    /^Proceed to book/,
  ],
  [
    'what is paid, when the review is opened again',
    async () => {
      sandbox.world.transactions.setWaitingPolls(0);
      const { itineraryId } = await reviewStay();
      await fillLeadPassenger(0, 'Meera');
      await press('Proceed to payment');
      await press(/^Pay INR/);
      await screen.findByText('Booking is successful!');
      await goBack();
      await goBack();
      await press('Proceed to book');
      return itineraryId;
    },
    /^We got your payment!/,
  ],
])('the screen tells the truth about %s', async (_, travel, wayOn) => {
  const itineraryId = await travel();
  // The price below is looked up once, without waiting, so the screen must have settled first.
  await waitFor(() => expect(screen.getByText(wayOn)).toBeEnabled());
  // Asked for only now, after all changes, so that it holds the final total.
  const { itinerary } = sandbox.world.savedItineraries.show(sandbox.world.people.meera, itineraryId);
  expect(
    screen.getByText(
      new RegExp(`₹ ?${getGlobalPriceWithoutSymbol({ amount: itinerary.totalCost ?? NaN })}$`),
    ),
  ).toBeOnTheScreen();
});

test('a price that has changed on another page is shown before it is paid', async () => {
  const { itineraryId } = await reviewStay();
  await fillLeadPassenger(0, 'Meera');
  const { itinerary } = sandbox.world.savedItineraries.show(sandbox.world.people.meera, itineraryId);
  // The price after the offer: the total before it, less the 5000 that the coupon takes off.
  const reduced = getGlobalPriceWithoutSymbol({ amount: (itinerary.totalCost ?? NaN) - 5000 });
  // Applied by a direct request instead of a press, as another page would do it, so the screen
  // still shows the old price.
  await act(() => applyOffer({ coupon: 'HOLIDAY5000', itineraryId }));

  // This press must only bring up the new price. The empty list of `initiatepayment` bodies proves
  // that no payment was opened, and the second press then pays the reduced amount.
  await press('Proceed to payment');
  await screen.findByText(new RegExp(`^₹ ?${reduced}$`));
  await waitFor(() => expect(screen.getByText('Proceed to payment')).toBeEnabled());
  expect(bodiesSentTo('initiatepayment')).toEqual([]);

  await press('Proceed to payment');
  await screen.findByText(new RegExp(`^Pay INR ${reduced}`));
});

test('a turn that asks for another one fails, instead of waiting for itself', async () => {
  // The inner turn could start only after the outer one, which in turn awaits it. Neither would
  // ever end, so a rejection is expected.
  await expect(inItineraryTurn(PARIS, () => fetchItineraryDetails(PARIS))).rejects.toThrow(
    'A turn inside a turn',
  );
});

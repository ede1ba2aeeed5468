/*
 * Tests the trip feed as a traveller meets it: a test opens the route for a user and a trip,
 * presses or swipes what is on the screen, and checks texts, toasts, navigation and the requests
 * that went out. The sandbox answers the requests and logs them. Emptying the log starts the count
 * afresh, and nextAnswer has to be set before the action that triggers the request. Loading is
 * asynchronous, so most results are waited for.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { PullToRefresh } from '#/platform/display/PullToRefresh';
import type { FeedbackSwiperData } from '#/stores/records/TripFeedWidget';
import { rootStore } from '#/stores/rootStore';
import { leaveApp, returnToApp } from '#tests/device/appState';
import { shownToasts } from '#tests/device/toast';
import { currentRoute, goBack, goTo, lastNavigation, openRoute } from '#tests/openRoute';
import { makeItEvening, requestsTo, sandbox } from '#tests/sandboxFetch';

async function openFeed(trip: string) {
  await openRoute('TripFeedHome', { as: 'meera', trip });
  // Selecting the trip asks for the feed once and the first showing asks again. Waiting for the
  // second request keeps a test from starting in the pause between them, when isLoading is already
  // false but the widgets are about to be replaced.
  await waitFor(() => expect(requestsTo('mobile/feeds').length).toBeGreaterThan(1));
  await waitFor(() => expect(rootStore.tripFeedStore.isLoading).toBe(false));
}

/** Drags the card with this text by so many points to the right. */
function swipe(text: string, distance: number) {
  const card = screen.getByText(text);
  // Stands in for a finger by firing the responder events in the order of a real touch: capture,
  // grant, move, release. Just the horizontal position changes, so a negative distance drags to
  // the left.
  const touch = (pageX: number) => ({ nativeEvent: { pageX, pageY: 0, timestamp: 0, touches: [] } });
  fireEvent(card, 'startShouldSetResponderCapture', touch(0));
  fireEvent(card, 'responderGrant', touch(0));
  fireEvent(card, 'responderMove', touch(distance));
  fireEvent(card, 'responderRelease', touch(distance));
}

test('a notice makes way for the next one without a finger, too', async () => {
  await openFeed('meera-europe');
  const [dismiss] = await screen.findAllByRole('button', { name: 'Dismiss' });
  // Shows that the second notice wasn't there before, so that its coming can be put down to the
  // press.
  expect(screen.queryByText('Emergency numbers')).toBeNull();
  fireEvent.press(dismiss!);
  expect(await screen.findByText('Emergency numbers')).toBeOnTheScreen();
});

test('a day can be rated, and a booking leads to its voucher', async () => {
  // Has to come before the feed opens, so that the screen already finds it evening when it loads.
  makeItEvening();
  await openFeed('meera-europe');
  fireEvent.press(await screen.findByLabelText('Bad'));
  expect(lastNavigation()).toMatchObject({
    name: 'OnTripDailyFeedBack',
    params: {
      isUserLiked: false,
      isUserDisliked: true,
      footerDetails: { itineraryId: 'meera-europe', cityName: 'Paris' },
    },
  });

  // The rating has led to another screen, so the feed must be opened again before the booking can
  // be pressed.
  await goTo('TripFeedHome');
  fireEvent.press(await screen.findByText('Paris to Lucerne, Paris Gare de Lyon'));
  await waitFor(() => expect(currentRoute().name).toBe('TransferVoucher'));
  await waitFor(() =>
    expect(requestsTo('mobile/feed/clicked')[0]?.query).toMatchObject({ identifier: 'day_ahead' }),
  );
});

test('the first showing leaves out what the selection has just downloaded, and a return loads everything', async () => {
  // The order here is the order of the numbers that counts returns.
  const paths = ['mobile/itineraryDetails', 'mobile/voucher', 'mobile/feeds', 'mobile/footers'];
  const counts = () => paths.map((path) => requestsTo(path).length);
  makeItEvening();
  await openRoute('TripFeedHome', {
    as: 'meera',
    trip: 'meera-europe',
    // Waits until the selection has filled the feed and then empties the log, so that the counts
    // hold just what the screen itself asks for.
    before: async () => {
      await waitFor(() => expect(rootStore.tripFeedStore.widgets).not.toHaveLength(0));
      sandbox.requests.length = 0;
    },
  });
  await waitFor(() => expect(rootStore.feedbackPrompt.feedbackData).not.toHaveLength(0), { timeout: 15_000 });
  // Details and vouchers aren't asked for again, while the feed and the footers are, once each.
  expect(counts()).toEqual([0, 0, 1, 1]);

  await goTo('About');
  await goBack();
  // The return adds one request to each path, which takes 0, 0, 1, 1 to 1, 1, 2, 2.
  await waitFor(() => expect(counts()).toEqual([1, 1, 2, 2]));
});

test('a trip that was saved on the device is loaded again at the first showing', async () => {
  await openRoute('TripFeedHome', {
    as: 'meera',
    trip: 'meera-europe',
    before: async () => {
      // Going to another trip and back makes the second selection use the saved copy. The screen
      // then has to ask for details and vouchers itself, where the test above expects none.
      await rootStore.itineraries.selectItinerary('meera-bangkok');
      await rootStore.itineraries.selectItinerary('meera-europe');
      sandbox.requests.length = 0;
    },
  });
  await waitFor(() => expect(requestsTo('mobile/itineraryDetails')).toHaveLength(1));
  await waitFor(() => expect(requestsTo('mobile/voucher')).toHaveLength(1));
});

describe('questions about what was booked', () => {
  const answers = () => requestsTo('mobile/questions').map(({ body }) => body);

  /** Opens the feed and resolves to the texts of its questions. */
  async function findQuestions() {
    await openFeed('meera-europe');
    await screen.findByText('Yey!');
    return readQuestions();
  }

  // Reads the questions from the store, in the feed's order. It throws where the feed has no such
  // widget, which fails the test.
  function readQuestions() {
    const swiper = rootStore.tripFeedStore.widgets.find(({ type }) => type === 'FEEDBACK_SWIPER');
    return (swiper?.data as FeedbackSwiperData).elements.map(({ text }) => text);
  }

  async function answer(text: string) {
    fireEvent.press(screen.getByText('Yey!'));
    fireEvent.press(await screen.findByText('Done'));
    // The first press on Done comes with an empty field and has to be refused. The comparison
    // covers the whole list of toasts, so this helper works once in a test and before any other
    // toast.
    expect(shownToasts).toEqual(['Please input your feedback']);
    fireEvent.changeText(screen.getByLabelText('Your feedback'), text);
    fireEvent.press(screen.getByText('Done'));
  }

  test('an answered one leaves by itself', async () => {
    const [first = ''] = await findQuestions();
    await answer('Great');
    await waitFor(() => expect(screen.queryByText(first)).not.toBeOnTheScreen());
    expect(shownToasts.at(-1)).toBe('Thanks for the feedback!');
    expect(answers()).toEqual([{ itineraryId: 'meera-europe', review: 'Great', responseType: 'POSITIVE' }]);
  });

  // An answer can be lost in two ways, by a request that fails or by a reply that reports an
  // error, and both must end the same.
  test.each(['fail', { status: 'ERROR' }] as const)(
    'one stays when its answer is lost, and so do the words: %j',
    async (reply) => {
      const [first = ''] = await findQuestions();
      sandbox.nextAnswer('mobile/questions/:question', reply);
      await answer('Great');
      await waitFor(() => expect(shownToasts.at(-1)).toMatch(/^Unable to collect feedback/));
      // The form closes although the answer was lost; the question stays behind it.
      await waitFor(() => expect(screen.queryByText('Done')).not.toBeOnTheScreen());
      expect(screen.getByText(first)).toBeOnTheScreen();

      // Opening the form again shows that the words were kept outside it.
      fireEvent.press(screen.getByText('Yey!'));
      expect(await screen.findByLabelText('Your feedback')).toHaveDisplayValue('Great');
    },
  );

  test('the words for one are kept when the traveller comes back to a feed that has changed', async () => {
    await findQuestions();
    fireEvent.press(screen.getByText('Yey!'));
    fireEvent.changeText(await screen.findByLabelText('Your feedback'), 'Great');
    const asked = requestsTo('mobile/feeds').length;
    // The reload on return brings an empty feed, which takes the question's widget away while its
    // form is open.
    sandbox.nextAnswer('mobile/feeds', { status: 'SUCCESS', data: [] });
    await leaveApp();
    await returnToApp();
    await waitFor(() => expect(requestsTo('mobile/feeds')).toHaveLength(asked + 1));
    await waitFor(() => expect(rootStore.tripFeedStore.widgets).toEqual([]));

    // The form has outlived its widget, and what was typed before the reload is still sent.
    fireEvent.press(screen.getByText('Done'));
    await waitFor(() => expect(answers()).toMatchObject([{ review: 'Great' }]));
    await waitFor(() => expect(screen.queryByText('Coming up')).toBeNull());
  });

  test('one is swiped away, also when the feed comes anew, and takes no other along', async () => {
    const [first = ''] = await findQuestions();
    // Twenty points are too few to dismiss the card. The single answer expected below shows that
    // just the long swipe to the left counted.
    swipe(first, 20);
    swipe(first, -400);
    await waitFor(() => expect(screen.queryByText(first)).not.toBeOnTheScreen());
    expect(answers()).toEqual([{ itineraryId: 'meera-europe', review: '', responseType: 'DISMISSED' }]);

    // A feed loaded anew mustn't bring the dismissed question back, and the next one must still be
    // on the screen.
    await act(() => rootStore.tripFeedStore.generateTripFeed());
    expect(screen.queryByText(first)).toBeNull();
    expect(screen.getByText(readQuestions()[0]!)).toBeOnTheScreen();
  });
});

// Each row has a trip, the texts that must show and the texts that mustn't.
test.each([
  ['meera-paris', ['Your vacation has been cancelled. ', 'Raise a ticket', 'Refer now'], []],
  ['meera-some-day', ['Vacation Essentials', 'Hi there!'], ['Start packing', 'Refer now']],
])('the feed of %s shows %j and not %j', async (trip, shown, hidden) => {
  await openFeed(trip);
  for (const text of shown) expect(await screen.findByText(text)).toBeOnTheScreen();
  // Comes after the expected texts were found, because on a screen that isn't drawn yet a missing
  // text would prove nothing.
  for (const text of hidden) expect(screen.queryByText(text)).toBeNull();
});

test('a trip that could not be loaded at the start comes when the traveller pulls the feed down', async () => {
  // Set before the route opens, so that the first request for the details is the one that fails
  // and the one after the pull succeeds.
  sandbox.nextAnswer('mobile/itineraryDetails', 'fail');
  await openRoute('TripFeedHome', {
    as: 'meera',
    before: rootStore.yourBookingsStore.getUpcomingItineraries,
  });
  await screen.findByText('Try again');
  expect(screen.queryByText('Coming up')).toBeNull();

  // Fires the refresh event on the component itself, in place of the pull.
  fireEvent(screen.UNSAFE_getByType(PullToRefresh), 'refresh');
  expect(await screen.findByText('Coming up')).toBeOnTheScreen();
});

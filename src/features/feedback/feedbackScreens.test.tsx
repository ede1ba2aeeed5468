/*
 * Drives the feedback screens against a sandboxed back end and compares what the user sees with
 * what was sent. It goes from rating an agent, through the answers about one day, to the prompt
 * behind the footer. Where the timing or the outcome of a request matters, a test queues it with
 * nextAnswer or holdAnswer before the step that sends, as a reply can't be changed afterwards. The
 * bodies collected by bodiesSentTo include those of failed tries, so their number also shows
 * whether something went out twice.
 */
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

import { followTripLink } from '#/foundation/links/followTripLink';
import { navigationDispatcher } from '#/foundation/navigation/navigationService';
import { wait } from '#/foundation/utils/wait';
import type { FeedbackType } from '#/stores/records/TripOwner';
import { rootStore } from '#/stores/rootStore';
import { staff } from '#sandbox/world/staff';
import { press } from '#tests/controls';
import { shownDialogs } from '#tests/device/dialog';
import { shownToasts } from '#tests/device/toast';
import { changeUser, currentRoute, goBack, goTo, openRoute, openRouteNames } from '#tests/openRoute';
import { bodiesSentTo, makeItEvening, sandbox } from '#tests/sandboxFetch';

/**
 * Looks at the newest dialog only and compares just the given fields. It polls, since a dialog
 * that follows a reply may open after the press has resolved.
 */
const dialogShows = (text: object) => waitFor(() => expect(shownDialogs.at(-1)).toMatchObject(text));
const asMeera = { as: 'meera', trip: 'meera-europe' } as const;

describe('rating an agent', () => {
  /** Loads the sales owner last, so that the store holds another agent than the one being rated. */
  async function openRating(fbType: FeedbackType, stars: number) {
    await openRoute('AgentFeedback', { ...asMeera, params: { fbType } });
    fireEvent.press(await screen.findByLabelText(`${stars} stars`));
    // The form's own two requests have to be out before the store is loaded with the sales owner.
    // Without this wait the order of the two loads would be left to chance.
    await waitFor(() => expect(sandbox.requests.filter(({ path }) => path === 'feedback')).toHaveLength(2));
    await act(() => rootStore.soFeedbackStore.loadSODetails(asMeera.trip));
  }
  const review = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('Write review'), text);

  test('needs a review, and keeps it when it can’t be sent', async () => {
    await openRating('ON_TRIP_SUPPORT', 3);
    // Spaces alone count as no review, so this press sends nothing: the two bodies expected at the
    // end come from the later presses.
    review('  ');
    await press('Submit');
    await screen.findByText('Please Provide feedback to continue');

    review('Lovely');
    // Queued only after openRating, so that the failure meets the submit and not a request that
    // loads the form.
    sandbox.nextAnswer('feedback', 'fail');
    await press('Submit');
    await dialogShows({ message: 'Unable to submit feedback!' });
    // React Native reports Android's back button under this event name. The failed review is still
    // unsent, so the screen has to ask before it leaves.
    act(() => void DeviceEventEmitter.emit('hardwareBackPress'));
    await dialogShows({ title: 'Sure you want to go back?' });

    await press('Submit');
    await screen.findByText(/We’re glad you liked/);
    const { ownerId } = staff.ON_TRIP_SUPPORT;
    const feedback = { ownerId, notes: 'Lovely', rating: 3, feedbackType: 'ON_TRIP_SUPPORT' };
    // Both tries carry the same body, which shows that the words and the stars survived the
    // failure without being entered again.
    expect(bodiesSentTo('feedback')).toEqual([feedback, feedback]);
    expect(openRouteNames()).not.toContain('AgentFeedback');
  });

  test('two forms, one above the other, each show and send their own agent', async () => {
    await openRating('POST_BOOKING_SUPPORT', 4);
    screen.getByText(staff.POST_BOOKING_SUPPORT.name);
    review('Kind');

    // A push adds a second form even though the same route is already open, so the first one stays
    // mounted below with its review.
    await act(async () =>
      navigationDispatcher(StackActions.push('AgentFeedback', { fbType: 'ON_TRIP_SUPPORT' })),
    );
    await screen.findByText(staff.ON_TRIP_SUPPORT.name);
    await goBack();
    screen.getByText(staff.POST_BOOKING_SUPPORT.name);
    await press('Submit');
    await screen.findByText(/We’re glad you liked/);
    const { ownerId } = staff.POST_BOOKING_SUPPORT;
    // The second form has loaded its own agent by now, so a form that took the owner from shared
    // state at submit time would send the wrong ownerId here.
    expect(bodiesSentTo('feedback')).toMatchObject([{ ownerId, feedbackType: 'POST_BOOKING_SUPPORT' }]);
  });

  test.each([
    ['of the same trip', asMeera.trip],
    ['about another trip', 'meera-bangkok'],
  ])('is sent once, and for its own agent, when a message %s covers it meanwhile', async (_, itineraryId) => {
    // These two failures are used up by the two requests that openRating waits for, which leaves
    // the held answer below for the submit.
    sandbox.nextAnswer('feedback', 'fail');
    sandbox.nextAnswer('feedback', 'fail');
    await openRating('ON_TRIP_SUPPORT', 4);
    review('Kind');
    const answer = sandbox.holdAnswer('feedback');
    await press('Submit');

    await act(() => followTripLink({ link: 'PackingChecklist', itineraryId }));
    await waitFor(() => expect(currentRoute().name).toBe('PackingChecklist'));
    // Puts the sales owner into the store again while the rating is still on its way, so that a
    // repeated send would have the chance to pick up the wrong agent.
    await act(() => rootStore.soFeedbackStore.loadSODetails(itineraryId));
    answer();
    // Gives the reply time to be handled while the other screen still covers the form; only then
    // does the test go back to it.
    await act(() => wait(100));
    await goBack();
    await screen.findByText(/We’re glad you liked/);
    const { ownerId } = staff.ON_TRIP_SUPPORT;
    expect(bodiesSentTo('feedback')).toMatchObject([{ ownerId, feedbackType: 'ON_TRIP_SUPPORT' }]);
  });

  test('takes no touches while it is sent', async () => {
    await openRating('VISA_OWNER', 2);
    review('Slow');
    // The request never completes during the test, so the press on 5 stars surely falls into the
    // time of sending, and 2 stars has to stay checked.
    sandbox.nextAnswer('feedback', 'hang');
    await press('Submit');
    fireEvent.press(screen.getByLabelText('5 stars'));
    expect(screen.getByLabelText('2 stars')).toBeChecked();
  });

  test('the visa expert is rated without an owner', async () => {
    await openRating('VISA_OWNER', 2);
    review('Slow');
    await press('Submit');
    await screen.findByText(/it gets better from now!/);
    // Compares with toEqual, as toMatchObject would let a body with an additional ownerId pass.
    expect(bodiesSentTo('feedback')).toEqual([{ rating: 2, feedbackType: 'VISA_OWNER', notes: 'Slow' }]);
  });
});

const DAY_PATH = 'mobile/v2/feedback';
const aboutTheDay = { identifier: 'DAY_1', itineraryId: 'meera-europe' };

/**
 * Opens the day as already liked, through isUserLiked. The day then needs only a comment to be
 * complete, while the boat needs both a thumb and a comment.
 */
function openDay() {
  const options = [
    { identifier: 'DAYREVIEW', text: 'The day' },
    { identifier: 'ACTIVITY_1', text: 'Boat' },
  ];
  const data = [
    { ...aboutTheDay, title: '', endTime: 0, url: '', items: [{ title: '', desc: '', options }] },
  ];
  const question = { data, date: '12 Mar 2026', footerDetails: aboutTheDay };
  return openRoute('OnTripDailyFeedBack', {
    ...asMeera,
    params: { isUserLiked: true, isUserDisliked: false, ...question },
  });
}

test('the second half of a day’s answers never goes out for whoever signs in meanwhile', async () => {
  await openDay();
  fireEvent.changeText(await screen.findByLabelText('Comment on the day'), 'Sunny');
  fireEvent.press(screen.getByLabelText('Dislike Boat'));
  fireEvent.changeText(screen.getByLabelText('Comment on Boat'), 'Late');
  // The likes go out first and the dislikes wait for their reply. Holding that reply lets the
  // change of user fall exactly between the two.
  const answer = sandbox.holdAnswer(DAY_PATH);
  await press('Submit');
  await changeUser('kabir');
  answer();
  await act(() => wait(100));
  // The dislike of the boat is missing on purpose: once the reply is in, the logout is noticed and
  // the second list is skipped. No dialog appears for the new user either.
  expect(bodiesSentTo(DAY_PATH)).toMatchObject([{ userId: 'meera', responseType: 'Yay!' }]);
  expect(shownDialogs).toEqual([]);
});

test('a day isn’t left with its words unasked, is sent once complete, and the next try sends only what was refused', async () => {
  await openDay();
  fireEvent.changeText(await screen.findByLabelText('Comment on the day'), 'Sunny');
  fireEvent.press(screen.getByLabelText('Like Boat'));
  // The boat has a thumb but no comment yet, so nothing is sent. The bodies compared at the end
  // would show an extra request.
  await press('Submit');
  fireEvent.changeText(screen.getByLabelText('Comment on Boat'), 'Late');
  // Switches the boat straight from like to dislike, which moves it from the first list to the
  // second and leaves only the day among the likes.
  fireEvent.press(screen.getByLabelText('Dislike Boat'));
  await press('Back');
  await dialogShows({ title: 'Sure you want to go back?' });
  expect(currentRoute().name).toBe('OnTripDailyFeedBack');

  // The outcomes are used in the order of sending: the first lets the likes through, the second
  // refuses the dislikes.
  sandbox.nextAnswer(DAY_PATH, Promise.resolve());
  sandbox.nextAnswer(DAY_PATH, 'fail');
  await press('Submit');
  await dialogShows({ title: 'error occurred' });
  expect(screen.getByDisplayValue('Late')).toBeOnTheScreen();
  await press('Submit');
  await waitFor(() => expect(currentRoute().name).toBe('Splash'));
  expect(shownToasts).toEqual(['Thanks for your feedback!']);

  const dislikes = {
    ...aboutTheDay,
    userId: 'meera',
    responseType: 'Meh.',
    reviews: { ACTIVITY_1: 'Late' },
  };
  // Three bodies for two tries: likes and dislikes in the first, then the dislikes alone, because
  // the accepted answer about the day is remembered and left out.
  expect(bodiesSentTo(DAY_PATH)).toEqual([
    { ...dislikes, responseType: 'Yay!', reviews: { DAYREVIEW: 'Sunny' } },
    dislikes,
    dislikes,
  ]);
});

describe('the prompt behind the footer', () => {
  const { feedbackPrompt } = rootStore;

  /** Resolves to a function that returns the answers sent so far. */
  async function openPrompt() {
    makeItEvening();
    await openRoute('About', { ...asMeera, withOverlays: true });
    await act(async () => {
      await feedbackPrompt.fetchFeedBackData();
      feedbackPrompt.trackScreen('TripFeedHome');
    });
    // The returned function keeps this url, so it goes on counting the same requests whatever the
    // store holds later.
    const { url = '' } = feedbackPrompt.feedbackOptions;
    await press('Yay!');
    await screen.findByText('What did you like most?');
    return () => bodiesSentTo(url);
  }

  // Presses the option first, because its text field exists only while that option is being
  // written.
  async function write(text: string) {
    await press('The day as a whole');
    fireEvent.changeText(screen.getByPlaceholderText('Tell us more...'), text);
  }

  test('takes no option without words, and sends once', async () => {
    const answers = await openPrompt();
    await write(' ');
    await press('Done');
    // Without words SUBMIT shows up only after the options have finished appearing, hence the long
    // timeout. Further down, the written words bring it up at once.
    fireEvent.press(await screen.findByText('SUBMIT', {}, { timeout: 10_000 }));
    expect(shownToasts.at(-1)).toBe('Please add your feedback before submitting');

    await write(' The lake ');
    await press('Done');
    await press('SUBMIT');
    await waitFor(() => expect(shownToasts.at(-1)).toBe('Thanks for your feedback!'));
    // The spaces around the words are gone in what is sent: ' The lake ' arrives as 'The lake'.
    expect(answers()).toMatchObject([{ responseType: 'Yay!', reviews: { DAYREVIEW: 'The lake' } }]);
    expect(currentRoute().name).toBe('About');
    expect(feedbackPrompt.isFeedbackPanelVisible).toBe(false);
  });

  test('keeps the words of a failed try for the same answer, until they are removed', async () => {
    const answers = await openPrompt();
    const { url = '' } = feedbackPrompt.feedbackOptions;
    await write('The lake');
    await press('Done');
    sandbox.nextAnswer(url, 'fail');
    await press('SUBMIT');
    await waitFor(() => expect(shownToasts.at(-1)).toBe('Unable to record feedback.'));

    // The saved words belong to the other answer, so opening and leaving this one sends nothing
    // and the count stays at the one failed try.
    await press('Meh.');
    await goBack();
    expect(answers()).toHaveLength(1);

    await press('Yay!');
    fireEvent.press(await screen.findByText('The day as a whole'));
    expect(screen.getByDisplayValue('The lake')).toBeOnTheScreen();
    // Removing the option also drops the saved words. Leaving afterwards sends nothing, and the
    // field is empty when the prompt opens again.
    fireEvent.press(screen.getByLabelText('Remove The day as a whole'));
    await goBack();

    await press('Yay!');
    fireEvent.press(await screen.findByText('The day as a whole'));
    expect(screen.queryByDisplayValue('The lake')).toBeNull();
    expect(answers()).toHaveLength(1);
  });

  test('the footer takes no second answer while the first is being sent', async () => {
    await openPrompt();
    const reply = sandbox.holdAnswer(feedbackPrompt.feedbackOptions.url!);
    await write('The lake');
    // Leaving the prompt is what sends here, without Done or SUBMIT. The reply is held, so the
    // footer stays in its sending state until reply() is called.
    await goBack();
    await screen.findByLabelText('Sending');
    expect(screen.queryByText('Meh.')).toBeNull();
    reply();
    await waitFor(() => expect(screen.queryByLabelText('Sending')).not.toBeOnTheScreen());
  });

  test('sends what was being written when something else closes it', async () => {
    const answers = await openPrompt();
    await write('The lake');
    // Neither Done, SUBMIT nor the prompt's own way of closing is used, so the words have to go
    // out as the screen goes away.
    await goTo('About');
    await waitFor(() => expect(answers()).toMatchObject([{ reviews: { DAYREVIEW: 'The lake' } }]));
  });

  test('the backdrop ends the writing first, and closes a panel without words', async () => {
    const answers = await openPrompt();
    await write(' ');
    // The same button works in two steps: the first press only ends the writing, the second closes
    // the panel, without a question since blank text doesn't count as words.
    fireEvent.press(screen.getByLabelText('Close'));
    expect(currentRoute().name).toBe('FeedbackPrompt');
    fireEvent.press(screen.getByLabelText('Close'));
    await waitFor(() => expect(currentRoute().name).toBe('About'));
    expect(answers()).toEqual([]);
  });

  test('sends nothing for a question that has been replaced meanwhile', async () => {
    const answers = await openPrompt();
    await write('The lake');
    // Gives the store's records another identifier while the prompt is open, so the words now
    // belong to a question that is no longer asked and must not be sent under the new one.
    act(() => {
      feedbackPrompt.feedbackData = feedbackPrompt.feedbackData.map((day) => ({
        ...day,
        identifier: 'next',
      }));
    });
    await goBack();
    await act(() => feedbackPrompt.fetchFeedBackData());
    expect(answers()).toEqual([]);
  });
});

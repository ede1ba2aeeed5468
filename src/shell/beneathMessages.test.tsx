// What goes on beneath the page that a message has opened, about the same trip or another one.
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { followTripLink } from '#/foundation/links/followTripLink';
import { wait } from '#/foundation/utils/wait';
import { rootStore } from '#/stores/rootStore';
import { enter, press, pressButton } from '#tests/controls';
import { shownDialogs } from '#tests/device/dialog';
import { devicePhotos } from '#tests/device/photos';
import { arriveAt, currentRoute, goBack, goTo, openRoute, openRouteNames } from '#tests/openRoute';
import { bodiesSentTo, makeItEvening, requestsTo, sandbox } from '#tests/sandboxFetch';

const { journalStore, feedbackPrompt, infoStore } = rootStore;
const OWN = 'meera-europe';
const OTHER = 'meera-alps';
const inEurope = { as: 'meera', trip: OWN } as const;

async function openMessage(link: string, itineraryId: string) {
  await act(() => followTripLink({ link, itineraryId }));
  await arriveAt(link);
}

function holdAnswer(path: string) {
  const answer = sandbox.holdAnswer(path);
  return async () => {
    await act(async () => answer());
    await act(() => wait(200));
  };
}

describe.each(['meera-bangkok', OTHER])('beneath a message about %s', (itineraryId) => {
  const inBangkok = { as: 'meera', trip: 'meera-bangkok' } as const;

  test('a ticket that was created, and a visa that was begun, aren’t offered again', async () => {
    await openRoute('Visa', inBangkok);
    const answerVisa = holdAnswer('mobile/visa/initialize');
    await press("Let's get started");
    await openMessage('PackingChecklist', itineraryId);
    await answerVisa();
    await goBack();
    await arriveAt('VisaStatus');

    await goTo('ContactUs', { type: 'Others', subject: 'Cake' });
    await enter('Type your message here...', 'With candles, please');
    const answerTicket = holdAnswer('mobile/ticket/msg');
    await press('Send');
    await openMessage('PackingChecklist', itineraryId);
    await answerTicket();
    await goBack();
    await waitFor(() => expect(openRouteNames()).toEqual(['Splash', 'VisaStatus']));
  });

  test('bank details that were saved are shown, and their form is closed', async () => {
    const params = { accNumber: '42', accName: 'Meera', ifscCode: 'SAND01', accountType: 'CURRENT' };
    await openRoute('EditBankDetailsScreen', { ...inBangkok, params });
    const answer = holdAnswer('mobile/pelmar/bank-details');
    await press('Save');
    await openMessage('PackingChecklist', itineraryId);
    await answer();
    await goBack();
    await arriveAt('BankDetailsScreen');
  });

  test('a trip that was picked opens once the message is closed', async () => {
    await openRoute('YourBookings', inBangkok);
    const answer = holdAnswer('feedback/userState');
    await press('Lakes, peaks and a desert');
    await waitFor(() => expect(requestsTo('feedback/userState')).toHaveLength(1));
    await openMessage('RescheduleRequest', itineraryId);
    await answer();
    expect(currentRoute().name).toBe('RescheduleRequest');
    await goBack();
    await waitFor(() => expect(openRouteNames()).toEqual(['AgentInfo']));
  });
});

test('the button of an alarm closes only the page that it is about', async () => {
  sandbox.nextAnswer('mobile/getCurrency', 'fail');
  await openRoute('CurrencyConverter', inEurope);
  await openMessage('RescheduleRequest', OWN);
  await waitFor(() => expect(infoStore.error.isVisible).toBe(true));
  await act(async () => infoStore.error.action?.());
  expect(currentRoute().name).toBe('RescheduleRequest');

  await goBack();
  await act(async () => infoStore.error.action?.());
  expect(openRouteNames()).toEqual(['Splash']);
});

test('a photo is deleted from its own trip, also above a message about another one', async () => {
  await openRoute('JournalHome', inEurope);
  await screen.findByText('The tower said good evening');
  const places = journalStore.pages.flatMap(({ pageId, stories = [] }) =>
    stories.map(({ storyId }) => ({ pageId, storyId })),
  );
  const place = places.find((one) => journalStore.getImagesById(one).length > 1)!;
  const count = journalStore.getImagesById(place).length;
  await goTo('JournalImagePicker', { activePage: place.pageId, activeStory: place.storyId });
  fireEvent.press((await screen.findAllByLabelText(/^Delete/))[0]!);
  await waitFor(() => expect(shownDialogs).toHaveLength(1));

  await openMessage('PackingChecklist', OTHER);
  await act(async () => shownDialogs[0]?.buttons[0]?.onPress?.());
  await goBack();
  await waitFor(() => expect(journalStore.getImagesById(place)).toHaveLength(count - 1));
  expect(bodiesSentTo('mobile/journal/image')).toMatchObject([{ itineraryId: OWN }]);
});

test('a photo that is uploaded beneath a message about another trip stays in its story', async () => {
  devicePhotos.reset();
  await openRoute('JournalHome', inEurope);
  await screen.findByText('Add new story');
  const pageId = journalStore.pages[0]?.pageId ?? '';
  await goTo('JournalImagePicker', { activePage: pageId });
  const answer = holdAnswer('mobile/journal/image/signedurl');
  await press('Photo 1', 'Next');
  await arriveAt('JournalTextEditor');
  const { activeStory: storyId = '' } = currentRoute().params as { activeStory?: string };

  await openMessage('PackingChecklist', OTHER);
  await answer();
  await waitFor(() => expect(journalStore.imageUploadQueue).toEqual([]));
  await goBack();
  await waitFor(() => expect(journalStore.getImagesById({ pageId, storyId })).toHaveLength(1));
});

test('what was written about a day is sent for its trip when another one is picked meanwhile', async () => {
  makeItEvening();
  await openRoute('About', { ...inEurope, withOverlays: true });
  await act(async () => {
    await feedbackPrompt.fetchFeedBackData();
    feedbackPrompt.trackScreen('TripFeedHome');
  });
  const { url = '' } = feedbackPrompt.feedbackOptions;
  await press('Yay!', 'The day as a whole');
  await enter('Tell us more...', 'The lake');

  await openMessage('YourBookings', OWN);
  await press('Lakes, peaks and a desert');
  await arriveAt('AgentInfo');
  await waitFor(() =>
    expect(bodiesSentTo(url)).toMatchObject([{ itineraryId: OWN, reviews: { DAYREVIEW: 'The lake' } }]),
  );
});

test('the cities that a screen offers are not offered by the next one', async () => {
  await openRoute('BookedItinerary', { ...inEurope, params: {} });
  await press(/^Paris/);
  await screen.findByText('Your Itinerary');
  await openMessage('BookedItinerary', OTHER);
  await act(() => wait(300));
  expect(screen.queryByText('Your Itinerary')).toBeNull();
});

test('each trip has its own translation', async () => {
  await openRoute('PhraseBook', inEurope);
  await pressButton('Good morning');
  await screen.findByText('Bonjour');
  await openMessage('PhraseBook', 'meera-bangkok');
  await screen.findByLabelText('Language, Thai');
  expect(screen.queryByText('Bonjour')).toBeNull();
  await goBack();
  await screen.findByText('Bonjour');
});

test('the help desk has its tickets and topics, also when a message comes before it has asked for them', async () => {
  await openRoute('SupportCenter', inEurope);
  await openMessage('PackingChecklist', 'meera-dubai');
  await act(() => wait(1200));
  await goBack();
  await screen.findByText('Your Conversations');
  await screen.findByText('Payment Related');
});

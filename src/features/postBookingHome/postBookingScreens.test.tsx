import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { rootStore } from '#/stores/rootStore';
import { shownDialogs } from '#tests/device/dialog';
import { shownToasts } from '#tests/device/toast';
import { currentRoute, goTo, lastNavigation, openRoute } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

/** Resolves once everything about the trip has been requested. */
const tripLoaded = () =>
  waitFor(() =>
    expect(sandbox.requests.findLast(({ path }) => !path.startsWith('device/'))?.path).toBe('feedback'),
  );

const press = (text: string) => fireEvent.press(screen.getByText(text));

describe('the introduction to the app', () => {
  const introData = [{ title: 'Bags out', description: '', image: '' }];

  test('stays until the back end has noted that it was read', async () => {
    await openRoute('PostBookingIntro', {
      as: 'meera',
      trip: 'meera-bangkok',
      params: { introData },
      before: tripLoaded,
    });
    sandbox.nextAnswer('feedback', 'fail');
    press('Next');
    await waitFor(() =>
      expect(shownToasts).toEqual(['Please check your internet connection and try again.']),
    );
    expect(currentRoute().name).toBe('PostBookingIntro');

    await waitFor(() => {
      if (screen.queryByText('Next')) press('Next');
      expect(lastNavigation().name).toBe('AgentFeedback');
    });
  });

  test('leads straight home on a staycation', async () => {
    await openRoute('PostBookingIntro', { as: 'meera', trip: 'meera-goa', params: { introData } });
    press('Next');
    await waitFor(() => expect(currentRoute().name).toBe('TripFeedHome'));
    expect(sandbox.requests.some(({ method }) => method === 'PATCH')).toBe(false);
  });
});

test('the introduction to the travel team leads on, or says why it cannot', async () => {
  await openRoute('AgentInfo', {
    as: 'meera',
    trip: 'meera-alps',
    params: { pocCardData: [] },
    before: tripLoaded,
  });
  sandbox.nextAnswer('feedback', 'fail');
  press('View your trip details');
  await waitFor(() => expect(shownDialogs.at(-1)?.message).toBe('Unable to load data from our server'));
  press('View your trip details');
  await waitFor(() => expect(currentRoute().name).toBe('TripFeedHome'));
});

test('the tools are those that the trip needs', async () => {
  await openRoute('Tools', { as: 'meera', trip: 'meera-europe' });
  press('Lucerne');
  const { cityId } = rootStore.itineraries.cities[1]!.cityObject;
  expect(lastNavigation()).toEqual({ name: 'Places', params: { city: cityId, target: 'ToolNearBy' } });
  await goTo('Tools');
  press('Weather Forecast');
  expect(lastNavigation().name).toBe('Tools');
  press('Currency Calculator');
  expect(lastNavigation().name).toBe('CurrencyConverter');
  screen.unmount();

  await openRoute('Tools', { as: 'meera', trip: 'meera-goa' });
  expect(screen.queryByText('Currency Calculator')).toBeNull();
  expect(screen.getByText('Checklist')).toBeOnTheScreen();
});

test('support knows the trip, and says when nobody chats', async () => {
  await openRoute('Support', { as: 'meera', trip: 'meera-goa' });
  press('FAQs');
  expect(lastNavigation()).toEqual({ name: 'NotificationFaq', params: { isDomestic: true } });
  await goTo('Support');
  rootStore.chatDetailsStore.isChatActive = false;
  press('Live chat');
  await waitFor(() => expect(shownDialogs.at(-1)?.title).toBe('Try again later'));
});

test.each([
  ['meera-alps', 'VISA EXPERT', ['Completed', 'In Progress', 'Yet to Begin']],
  ['meera-goa', 'YOUR TRIP CUSTODIAN', ['Completed', 'In Progress', 'Yet to Begin']],
  ['meera-europe', 'ON TRIP SUPPORT', ['Completed', 'Completed', 'In Progress']],
])('the phases of %s begin with the one that matters', async (trip, title, states) => {
  await openRoute('ItineraryPhase', { as: 'meera', trip });
  await screen.findByText(title);
  expect(
    screen.getAllByText(/^(Completed|In Progress|Yet to Begin)$/).map((text) => text.props.children),
  ).toEqual(states);
  press('Phase1 - Plan Confirmation');
  press('Phase1 - Plan Confirmation');
  expect(screen.getByText('TRAVEL EXPERT')).toBeOnTheScreen();
  expect(screen.queryByText(title)).toBeNull();
});

test('no phase of a cancelled trip is under way or still to come', async () => {
  await openRoute('ItineraryPhase', { as: 'meera', trip: 'meera-paris' });
  expect(await screen.findAllByText('Cancelled')).toHaveLength(2);
  expect(screen.queryByText(/In Progress|Yet to Begin/)).toBeNull();
});

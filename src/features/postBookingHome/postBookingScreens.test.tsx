import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { updateNavigationService } from '#/foundation/navigation/navigationService';
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { rootStore } from '#/stores/rootStore';
import { shownDialogs } from '#tests/device/dialog';
import { sandbox } from '#tests/sandboxFetch';

import { AgentInfoScreen } from './intros/AgentInfoScreen';
import { PostBookingIntroScreen } from './intros/PostBookingIntroScreen';
import { ItineraryPhaseScreen } from './phases/ItineraryPhaseScreen';
import { SupportTabScreen } from './support/SupportTabScreen';
import { ToolsTabScreen } from './tools/ToolsTabScreen';

jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock.js'),
);

const navigation = { navigate: jest.fn(), goBack: jest.fn(), addListener: () => () => undefined };
const dispatch = jest.fn();
const openedRoute = () => dispatch.mock.lastCall?.[0].payload.routes[0].name;

const open = (Screen: unknown, params: object = {}) => {
  const AnyScreen = Screen as ComponentType<object>;
  render(<AnyScreen {...{ navigation, route: { params } }} />);
};

/** Completes once everything about the trip was asked for. */
async function selectTrip(itineraryId: string) {
  await rootStore.itineraries.selectItinerary(itineraryId);
  await waitFor(() => expect(sandbox.requests.at(-1)?.path).toBe('feedback'));
}

const press = (text: string) => fireEvent.press(screen.getByText(text));

beforeAll(async () => {
  updateStoreService(rootStore);
  updateNavigationService({ current: { dispatch, navigate: jest.fn(), goBack: jest.fn() } });
  await registerTokenV2(sandbox.world.people.meera.token);
});

beforeEach(() => {
  jest.clearAllMocks();
  sandbox.reset();
  shownDialogs.length = 0;
});

describe('the introduction to the app', () => {
  const introData = [{ title: 'Bags out', description: '' }];

  test('stays until the back end has noted that it was read', async () => {
    await selectTrip('meera-bangkok');
    open(PostBookingIntroScreen, { introData });
    sandbox.nextAnswer('feedback', 'fail');
    press('Next');
    await waitFor(() => expect(sandbox.requests.at(-1)?.method).toBe('PATCH'));
    expect(dispatch).not.toHaveBeenCalled();

    await waitFor(() => {
      press('Next');
      expect(openedRoute()).toBe('AgentFeedback');
    });
  });

  test('leads straight home on a staycation', async () => {
    await rootStore.itineraries.selectItinerary('meera-goa');
    open(PostBookingIntroScreen, { introData });
    press('Next');
    await waitFor(() => expect(openedRoute()).toBe('BookedItineraryTabs'));
    expect(sandbox.requests.some(({ method }) => method === 'PATCH')).toBe(false);
  });
});

test('the introduction to the travel team leads on, or says why it cannot', async () => {
  await selectTrip('meera-alps');
  open(AgentInfoScreen, { pocCardData: [] });
  sandbox.nextAnswer('feedback', 'fail');
  press('View your trip details');
  await waitFor(() => expect(shownDialogs.at(-1)?.message).toBe('Unable to load data from our server'));
  press('View your trip details');
  await waitFor(() => expect(openedRoute()).toBe('BookedItineraryTabs'));
});

test('the tools are those that the trip needs', async () => {
  await rootStore.itineraries.selectItinerary('meera-europe');
  open(ToolsTabScreen);
  press('Lucerne');
  const { cityId } = rootStore.itineraries.cities[1]!.cityObject;
  expect(navigation.navigate).toHaveBeenLastCalledWith('Places', { city: cityId, target: 'ToolNearBy' });
  press('Weather Forecast');
  expect(navigation.navigate).toHaveBeenCalledTimes(1);
  press('Currency Calculator');
  expect(navigation.navigate).toHaveBeenLastCalledWith('CurrencyConverter');
  screen.unmount();

  await rootStore.itineraries.selectItinerary('meera-goa');
  open(ToolsTabScreen);
  expect(screen.queryByText('Currency Calculator')).toBeNull();
  expect(screen.getByText('Checklist')).toBeOnTheScreen();
});

test('support knows the trip, and says when nobody chats', async () => {
  await rootStore.itineraries.selectItinerary('meera-goa');
  open(SupportTabScreen);
  press('FAQs');
  expect(navigation.navigate).toHaveBeenLastCalledWith('NotificationFaq', { isDomestic: true });
  rootStore.chatDetailsStore.isChatActive = false;
  press('Live chat');
  await waitFor(() => expect(shownDialogs.at(-1)?.title).toBe('Try again later'));
});

test.each([
  ['meera-alps', 'VISA EXPERT', ['Completed', 'In Progress', 'Yet to Begin']],
  ['meera-goa', 'YOUR TRIP CUSTODIAN', ['Completed', 'In Progress', 'Yet to Begin']],
  ['meera-europe', 'ON TRIP SUPPORT', ['Completed', 'Completed', 'In Progress']],
])('the phases of %s begin with the one that matters', async (trip, title, states) => {
  await rootStore.itineraries.selectItinerary(trip);
  open(ItineraryPhaseScreen);
  await screen.findByText(title);
  expect(
    screen.getAllByText(/^(Completed|In Progress|Yet to Begin)$/).map((text) => text.props.children),
  ).toEqual(states);
  press('Phase1 - Plan Confirmation');
  press('Phase1 - Plan Confirmation');
  expect(screen.getByText('TRAVEL EXPERT')).toBeOnTheScreen();
  expect(screen.queryByText(title)).toBeNull();
});

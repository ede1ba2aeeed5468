/*
 * Walks through the travel questions as a user would, from a route opened in the test app to the
 * records kept by the sandbox server. Each test opens a route, presses what is on screen, then
 * checks the open routes and the stored profile and welcome state. Since the screens send their
 * patches without awaiting them, checks on the welcome state wait until the values arrive. Failed
 * and delayed answers are queued on the sandbox before the requests they are meant for.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { CONSTANT_userProfileInfo } from '#/foundation/constants/endpoints';
import { rootStore } from '#/stores/rootStore';
import { CONSTANT_qlmHappyInsignia } from '#/ui/tokens/images';
import { press } from '#tests/controls';
import { shownDialogs } from '#tests/device/dialog';
import { currentRoute, openRoute, openRouteNames } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

/**
 * Waits for the checkbox, since choices may still be loading. A second tick of the same name
 * clears it.
 */
const tick = async (name: string) => fireEvent.press(await screen.findByRole('checkbox', { name }));

// The locale lives in the shared root store, so it is set again before each test.
beforeEach(() => rootStore.deviceLocaleStore.updateDeviceLocale('in'));

test('a guest answers every question and is asked to sign in', async () => {
  await openRoute('TravelProfileWelcome');
  // The same object is compared at the end, so it shows what the sandbox has stored by then.
  const guest = sandbox.world.people.everybody.find(({ isGuest }) => isGuest);

  await press('Sure, let’s do this');
  await press('Yes :)');
  await tick('Kerala');
  await tick('Goa');
  await tick('Maldives');
  // The second press takes Kerala off again, leaving Goa and Maldives: hence "2 Selected" below,
  // and only 'goa' and country 1 in the profile.
  await tick('Kerala');
  await press('2 Selected');
  await press('FAMILY');
  await press('Continue');
  // Done must not be offered until a companion is ticked.
  expect(screen.queryByText('Done')).toBeNull();
  await tick('Parents');
  await tick('Children');
  await press('Done');
  // Replaces the preselected LAID_BACK, so the stored MODERATE proves that the press counted.
  // Likewise "Indulgent" is stored as FLEXIBLE, not as its label.
  await press('Moderate');
  await press('Continue');
  await press('Indulgent');
  await press('Continue');

  // The budget screen checks the login asynchronously before it navigates, so the route changes
  // some time after the press.
  await waitFor(() =>
    expect(currentRoute()).toMatchObject({
      name: 'AppLogin',
      params: { launchSource: 'PRETRIP_WELCOME_FLOW' },
    }),
  );
  await waitFor(() =>
    expect(guest).toMatchObject({
      travelProfile: {
        firstTimeTraveller: true,
        wishlistCountries: [1],
        travelledCountries: [],
        regionCode: ['goa'],
        maritalStatus: 'FAMILY',
        travellingWith: ['Children', 'Parents'],
        tripIntensity: 'MODERATE',
        tripBudget: 'FLEXIBLE',
      },
      welcomeState: {
        seenWelcomeScreen: true,
        seenTravelCountryPicker: true,
        seenMaritalStatus: true,
        seenTripIntensity: true,
        seenBudgetPreferences: true,
      },
    }),
  );
});

test('a user changes an answer, skips the rest, and can’t come back to the questions', async () => {
  const { arjun } = sandbox.world.people;
  await openRoute('TravelProfileWelcome', { as: 'arjun' });

  await press('Sure, let’s do this');
  await press('Yes :)');
  // Going back and answering again must overwrite the first answer: firstTimeTraveller ends up
  // false.
  await press('Back');
  await press('No');
  await screen.findByText('Tell us where you’ve travelled before');
  await tick('Dubai');
  // The odd space is deliberate in effect: the search text no longer fits Dubai, whose row
  // disappears, and clearing the text must bring it back still ticked.
  fireEvent.changeText(screen.getByLabelText('Type destination name'), 'mal dives');
  expect(screen.queryByRole('checkbox', { name: 'Dubai' })).toBeNull();
  fireEvent.changeText(screen.getByLabelText('Type destination name'), '');
  // Counts the tick images inside a row, which tells a ticked row from an unticked one.
  const tickMarks = (name: string) =>
    screen.getByRole('checkbox', { name }).findAllByProps({ source: CONSTANT_qlmHappyInsignia() });
  expect(tickMarks('Dubai')).not.toHaveLength(0);
  expect(tickMarks('Maldives')).toHaveLength(0);
  await press('1 Selected');
  await press('SOLO');
  await press('Back');
  await press('Continue');
  // Each page has a Skip of its own, so the title is awaited first; otherwise the press could hit
  // the page being left.
  for (const question of ['Who are you travelling with?', 'How do you like your holidays?']) {
    await screen.findByText(question);
    await press('Skip');
  }
  await screen.findByText('What’s your budget preference?');
  await press('Skip');

  // A single open route means the stack was reset, leaving no question to go back to.
  await waitFor(() => expect(openRouteNames()).toEqual(['PreTripHomeTabs']));
  expect(arjun.travelProfile).toMatchObject({ firstTimeTraveller: false, travelledCountries: [2] });
  // The budget screen preselects a value, but skipping must not save it.
  expect(arjun.travelProfile).not.toHaveProperty('tripBudget');
  // Three questions were skipped in turn; each overwrites skippedAt, so the last one remains.
  await waitFor(() => expect(arjun.welcomeState.skippedAt).toBe('BudgetPreferences'));
});

test('who skips the first question is done', async () => {
  const { arjun } = sandbox.world.people;
  await openRoute('TravelProfileWelcome', { as: 'arjun' });
  await press('Skip');
  // Needs no waiting, unlike the budget question: this skip resets the navigation without checking
  // the login first.
  expect(openRouteNames()).toEqual(['PreTripHomeTabs']);
  await waitFor(() => expect(arjun.welcomeState).toEqual({ skippedAt: 'TravelProfileWelcome' }));
});

test('what can’t be loaded is told once, and what comes late is offered all the same', async () => {
  // Holds the country list back, so Goa must appear while Dubai's data is still on its way.
  const answer = sandbox.holdAnswer('data/country');
  sandbox.nextAnswer('userprofile/userprofileinfo', 'fail');
  sandbox.nextAnswer('mobile/content', 'fail');
  await openRoute('TravelProfileWelcome');
  await press('Sure, let’s do this');
  await press('No');
  await screen.findByRole('checkbox', { name: 'Goa' });
  answer();
  await screen.findByRole('checkbox', { name: 'Dubai' });
  // Two requests failed, yet one dialog is expected. It can appear only after the held answer is
  // released, because the screen waits for all its loads before alerting.
  await waitFor(() => expect(shownDialogs).toMatchObject([{ title: 'Something went wrong' }]));
});

test('a question whose choices are missing takes no answer, and loads them at another try', async () => {
  // Opens the question directly, without the welcome screen's loads, and makes the profile options
  // fail before it mounts.
  await openRoute('TripIntensity', { before: () => sandbox.nextAnswer(CONSTANT_userProfileInfo, 'fail') });
  await screen.findByText('Try again');
  expect(screen.queryByText('Continue')).toBeNull();
  await press('Try again');
  await screen.findByText('Moderate');
  expect(screen.getByText('Continue')).toBeOnTheScreen();
});

/*
 * Runs the trip form and its pickers through real routes, checking what reaches `onSubmit`. The
 * market set before opening decides between airports and a nationality. Further cases cover
 * parameters of the wrong type, as a link can bring them, the limits on rooms and guests, and a
 * form opened above an itinerary.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { deepLinkRouter } from '#/foundation/links/deepLinkRouter';
import { rootStore } from '#/stores/rootStore';
import { press } from '#tests/controls';
import { openItinerary } from '#tests/openItinerary';
import { currentRoute, openRoute } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

/**
 * Returns a function, so the market is set when `openRoute` runs `before` and not while the
 * options are built.
 */
const inMarket = (country: string) => () => rootStore.deviceLocaleStore.updateDeviceLocale(country);
/**
 * `room(2, 1, 5)` is two adults with children aged 1 and 5.
 */
const room = (adultCount: number, ...childAges: number[]) => ({ adultCount, childAges });
const tomorrow = dayjs().add(1, 'day').format('DD/MMM/YYYY');

test('in India the form marks what is missing, and hands over what the pickers brought', async () => {
  const onSubmit = jest.fn();
  await openRoute('GCM', { params: { onSubmit }, before: inMarket('in') });
  await press('View updated cost');
  // Departure, trip type and rooms are not the point here, only that three fields are marked and
  // nothing is sent.
  expect(screen.getAllByLabelText(/required$/)).toHaveLength(3);

  // Fails the first load only, so that "Try again" brings the cities.
  sandbox.nextAnswer('location/indianCities', 'fail');
  await press('Departing from');
  await press('Try again');
  // Finds "New Delhi" only if the search ignores both capitals and spaces.
  fireEvent.changeText(screen.getByPlaceholderText('Search for places'), 'ewd el');
  await press('New Delhi, IN (DEL)');

  await press('Trip type');
  await press(/Couple/);
  // A couple needs no choice of rooms; the field returns with "Family" below.
  expect(screen.queryByText('ROOM DETAILS')).toBeNull();
  await press(/Couple/);
  await press(/Family/);
  await press('1 room - 2 adults');
  await press('Add child');
  await press('Add child');
  // Both children start at age 1. Changing the second gives the ages 1 and 5 expected below.
  await press('Child 2, age 1');
  await press('5 year');
  // The new room starts with one adult, which makes 2 + 1 = 3 in the summary.
  await press('+ Add new room');
  await press('Save room details');
  await screen.findByText('2 rooms - 3 adults - 2 children');
  // Saving the rooms only fills the form; submitting takes its own press.
  expect(onSubmit).not.toHaveBeenCalled();

  await press('View updated cost');
  // Comparing all calls also proves that there was exactly one, in spite of the earlier press on
  // the incomplete form.
  expect(onSubmit.mock.calls).toEqual([
    [
      {
        arrivalAirport: 'DEL',
        departureAirport: 'DEL',
        departureDate: tomorrow,
        hotelGuestRoomConfigurations: [room(2, 1, 5), room(1)],
        tripType: 'FAMILY',
      },
    ],
  ]);
  expect(currentRoute().name).toBe('Splash');
});

// A departure in the future is kept, while one in the past gives way to tomorrow.
test.each([
  ['12/Mar/2040', '12/Mar/2040'],
  ['12/Mar/2020', tomorrow],
])('a costing for %s fills the form, for %s', async (departureDate, submittedDate) => {
  const onSubmit = jest.fn();
  const trip = {
    departureAirport: 'MAA',
    tripType: 'SOLO',
    hotelGuestRoomConfigurations: [room(2)],
  } as const;
  await openRoute('GCM', {
    params: { costingConfig: { ...trip, departureDate }, onSubmit },
    before: inMarket('in'),
  });
  // The costing holds only the code MAA, so the city's name appears once the cities have loaded.
  await screen.findByText('Chennai, IN');

  await press('View updated cost');
  expect(onSubmit).toHaveBeenCalledWith({ ...trip, arrivalAirport: 'MAA', departureDate: submittedDate });
});

// The expected call has no arrival airport, and a fixed text in place of the departure.
test('outside India the nationality stands in for the airports', async () => {
  const onSubmit = jest.fn();
  const trip = { tripType: 'FRIENDS', hotelGuestRoomConfigurations: [room(3)] } as const;
  await openRoute('GCM', { params: { costingConfig: trip, onSubmit }, before: inMarket('ae') });
  await press('Nationality');
  // Matches by code, as the name "United Kingdom" doesn't contain "gb".
  fireEvent.changeText(await screen.findByPlaceholderText('Search nationality'), 'gb');
  await press('United Kingdom (GB)');

  await press('View updated cost');
  expect(onSubmit).toHaveBeenCalledWith({
    ...trip,
    departureAirport: '$$$',
    nationality: 'GB',
    departureDate: tomorrow,
  });
});

test('a link with texts for handlers and lists opens a form that can be completed', async () => {
  // Typed as a plain object so that texts can stand where a function and a list belong.
  const params: object = {
    onSubmit: 'run',
    costingConfig: { departureAirport: 'MAA', hotelGuestRoomConfigurations: 'two' },
  };
  await openRoute('GCM', { params, before: inMarket('in') });
  await screen.findByText('Chennai, IN');
  await press('Trip type');
  await press(/Solo/);
  await press('View updated cost');
  expect(currentRoute().name).toBe('Splash');
});

describe('the rooms', () => {
  // The columns after the parameters are the limit named on screen, whether a guest fits and
  // whether a room fits. Four adults and two children fill a room with 6; 3 and 6 guests fill a
  // trip with 9.
  test.each([
    ['a full room', { roomConfig: [room(4, 3, 5)] }, 'room', false, true],
    ['a full trip', { roomConfig: [room(3), room(5, 2)] }, 'trip', false, false],
    ['as many rooms as allowed', { roomConfig: [room(1), room(1)], maxRoom: 2 }, 'room', true, false],
    ['texts from a link', { roomConfig: 'two', onSelect: 'run' }, 'room', true, true],
  ])('with %s', async (_, params: object, limit, takesGuest, takesRoom) => {
    await openRoute('GCMRoomConfig', { params });
    await screen.findByText(new RegExp(`people in a ${limit}$`));

    // A missing button and a disabled one both count as not offered.
    const isOffered = (name: string) => screen.queryByRole('button', { name, disabled: false }) !== null;
    expect(['Add adult', 'Add child', '+ Add new room'].map(isOffered)).toEqual([
      takesGuest,
      takesGuest,
      takesRoom,
    ]);
  });

  test('after a deletion the next room is selected, or the last, and a single one stays', async () => {
    await openRoute('GCMRoomConfig', { params: { roomConfig: [room(1), room(2), room(3)] } });
    await press('Room 2');
    // The room with three adults moves up to second place and is selected. Deleting that one too
    // leaves the room with one adult, which offers no deletion.
    await press('Delete Room 2');
    expect(screen.getByText('3 Adults')).toBeOnTheScreen();
    await press('Delete Room 2');
    expect(screen.getByText('1 Adult')).toBeOnTheScreen();
    expect(screen.queryByLabelText(/^Delete/)).toBeNull();
  });
});

test('a link opens the form, not the wizard, also above an itinerary', async () => {
  await openItinerary();
  await act(async () => deepLinkRouter('GCM', { title: 'Paris for two' }));

  await screen.findByText('Enter trip details');
  // Going back has to reveal the itinerary, which shows that the link put the form on top and
  // didn't replace it.
  await press('BACK');
  expect(currentRoute().name).toBe('Itinerary');
});

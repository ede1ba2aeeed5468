/*
 * Opens the real route against the sandbox back end and checks three cases: a trip abroad with
 * partial data, a trip within India, and a failed load.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';

import type { NextAnswer } from '#sandbox/frame/nextAnswers';
import { openRoute } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

/** The selection of the trip asks for the contacts, and so does the screen. */
function openWith(answer: NextAnswer) {
  // Queued once for each of the two requests; with a single answer, the second request would not
  // get the one under test.
  sandbox.nextAnswer('mobile/city/contacts/emergency', answer);
  sandbox.nextAnswer('mobile/city/contacts/emergency', answer);
  return openRoute('EmergencyContacts', { as: 'meera', trip: 'meera-europe' });
}

test('only what is known of a city is offered, and a number is dialled with one tap', async () => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const { people, trips } = sandbox.world;
  // The answer is keyed by city id, so the id is read from the sandbox's own trip.
  const paris = trips.one(people.meera, 'meera-europe').plan.stops[0]!.cityId;
  await openWith({ status: 'SUCCESS', data: { [paris]: { policeNumber: 17 } } });

  fireEvent.press(await screen.findByText('Police'));
  // Dialling is asynchronous, so the call may come after the press has returned.
  await waitFor(() => expect(open).toHaveBeenCalledWith('tel:17'));
  expect(screen.getAllByRole('tab')).toEqual([screen.getByRole('tab', { name: 'PARIS' })]);
  expect(screen.queryByText('Fire Department')).toBeNull();
  expect(screen.getByRole('button', { name: 'Directions' })).toBeDisabled();
  expect(screen.getByRole('button', { name: 'Contact' })).toBeDisabled();
});

test('a trip within India shows the national numbers', async () => {
  // No answer is queued here; 102 is the ambulance number of the built-in Indian list.
  await openRoute('EmergencyContacts', { as: 'meera', trip: 'meera-goa' });
  await screen.findByText('102');
  expect(screen.queryByText('Indian Embassy')).toBeNull();
  expect(screen.queryByRole('tab')).toBeNull();
});

test('contacts that did not load can be tried again', async () => {
  // Both queued answers fail, so the retry is the first request to get the sandbox's usual data.
  await openWith('fail');
  fireEvent.press(await screen.findByText('Try again'));
  await screen.findByText('Indian Embassy');
});

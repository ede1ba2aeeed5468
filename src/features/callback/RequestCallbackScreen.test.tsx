import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { rootStore } from '#/stores/rootStore';
import { shownDialogs } from '#tests/device/dialog';
import { shownToasts } from '#tests/device/toast';
import { currentRoute, openRoute } from '#tests/openRoute';
import { bodiesSentTo, sandbox } from '#tests/sandboxFetch';

const PATH = 'itinerary/requestcallbackuser';

const type = (placeholder: string, text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(placeholder), text);

async function request() {
  const button = await screen.findByText('Request call back');
  await act(async () => fireEvent.press(button));
}

test('a logged-in user asks with the profile, and can try again after a failure and a refusal', async () => {
  await openRoute('RequestCallback', { as: 'meera', params: { slug: 'bali', prodType: 'PACKAGES' } });
  fireEvent.press(await screen.findByText('9am to 11am (Peak hours)'));
  fireEvent.press(await screen.findByText('Call me anytime'));
  expect(screen.getByPlaceholderText('Name')).toBeDisabled();

  sandbox.nextAnswer(PATH, 'fail');
  await request();
  await waitFor(() => expect(shownDialogs.at(-1)?.message).toBe('Unable to submit form details.'));
  sandbox.nextAnswer(PATH, { status: 'ERROR', message: 'We have your request already' });
  await request();
  await waitFor(() => expect(shownDialogs.at(-1)?.message).toBe('We have your request already'));
  await request();
  await waitFor(() => expect(currentRoute().name).toBe('Splash'));

  expect(bodiesSentTo(PATH).at(-1)).toEqual({
    name: sandbox.world.people.meera.name,
    email: 'meera@example.com',
    countryPhoneCode: '+91',
    mobileNumber: sandbox.world.people.meera.mobileNumber,
    canSendWhatsAppMessages: true,
    preferredTime: 5,
    preferredLanguage: { key: '', name: '', codec: '' },
    pageUrl: 'bali',
    leadSource: expect.objectContaining({ prodType: 'PACKAGES' }),
    otp: '',
    id: '',
  });
});

test('what the profile lacks can be typed, and nothing is sent without it', async () => {
  const before = () => {
    rootStore.userStore.userDisplayDetails = { userId: 'meera', email: 'meera@example.com' };
  };
  await openRoute('RequestCallback', { as: 'meera', before });
  await request();
  type('Name', 'Meera');
  type('Mobile number', '+91 98765 43210');
  await request();

  await waitFor(() => expect(currentRoute().name).toBe('Splash'));
  expect(bodiesSentTo(PATH)).toMatchObject([{ name: 'Meera', mobileNumber: '9876543210' }]);
});

test('a guest is told of one mistake at a time, and goes on to prove the number', async () => {
  await openRoute('RequestCallback', { params: { itineraryId: 'draft-1' } });
  for (const [message, field, text] of [
    ['Username cannot be empty!', 'Name', 'Asha'],
    ['Enter valid mobile number', 'Mobile number', '9876543210'],
    ['Enter valid email', 'Email address', 'asha@example.com '],
  ] as const) {
    await request();
    await waitFor(() => expect(shownToasts.at(-1)).toBe(message));
    type(field, text);
  }
  await request();

  await waitFor(() => expect(currentRoute().name).toBe(' RequestCallbackOtp'));
  expect(currentRoute().params).toMatchObject({
    email: 'asha@example.com',
    itineraryId: 'draft-1',
    leadSource: { prodType: 'CBR' },
  });
  expect(bodiesSentTo(PATH)).toEqual([]);
});

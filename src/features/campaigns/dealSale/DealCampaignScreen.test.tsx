import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { RouteParams } from '#/foundation/navigation/RouteParams';
import { wait } from '#/foundation/utils/wait';
import { press } from '#tests/controls';
import { shownDialogs } from '#tests/device/dialog';
import { currentRoute, goBack, openRoute } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

const ENTERED = 'You’ve successfully entered the waitlist';

const waitlist = () => sandbox.world.campaignEntries.of('app_deal_campaign');
const isMarked = (label: string) => screen.getByLabelText(label).props['aria-invalid'];

async function fillIn(fields: Record<string, string> = {}) {
  fireEvent.press(await screen.findByRole('button', { name: 'Booking stage' }));
  await press('Just browsing');
  Object.entries(fields).forEach(([label, text]) => fireEvent.changeText(screen.getByLabelText(label), text));
}

afterEach(() => jest.restoreAllMocks());

test('a user is told of their place only once the back end has it, and the countdown follows the clock', async () => {
  sandbox.world.settings.dealSale = 'OPEN';
  await openRoute('DealCampaign', { as: 'kabir' });
  await press('Join the Waitlist');
  await fillIn();

  sandbox.nextAnswer('data/page', 'fail');
  await press('Submit');
  await waitFor(() => expect(shownDialogs).toHaveLength(1));
  expect(screen.queryByText(ENTERED)).toBeNull();

  await press('Submit');
  await screen.findByText(ENTERED);
  expect(waitlist()).toMatchObject([{ phoneNumber: '+919000000003' }]);
  await waitFor(() =>
    expect(sandbox.requests.filter(({ path }) => path === 'itinerary/requestcallbackuser')).toMatchObject([
      { body: { leadSource: { prodType: 'app_deal_campaign', bookingStage: 'Just browsing' } } },
    ]),
  );

  const [{ durationInMilliSec: joinedAt }] = waitlist() as [{ durationInMilliSec: number }];
  await act(async () => void jest.spyOn(Date, 'now').mockReturnValue(joinedAt + 14_500));
  await screen.findByLabelText('00 hrs 00 min 05 sec');
});

test('who has left the form before the answer stays where they are', async () => {
  sandbox.world.settings.dealSale = 'OPEN';
  await openRoute('DealCampaign', { as: 'kabir' });
  const { name } = currentRoute();
  await press('Join the Waitlist');
  await fillIn();
  const answer = sandbox.holdAnswer('data/page');
  await press('Submit');
  await goBack();
  await act(async () => answer());
  await waitFor(() => expect(waitlist()).toHaveLength(1));
  await act(() => wait(100));
  expect(currentRoute().name).toBe(name);
});

test('invalid fields are marked together, and cleared as they are corrected', async () => {
  await openRoute('DealCampaign');
  await press('Join the Waitlist');
  await press('Submit');
  expect(['Name', 'Phone number', 'Email ID'].map(isMarked)).toEqual([true, true, true]);
  fireEvent.changeText(screen.getByLabelText('Phone number'), '+91 98765 00011');
  expect(['Name', 'Phone number', 'Email ID'].map(isMarked)).toEqual([true, false, true]);
  expect(waitlist()).toEqual([]);
});

test.each([
  ['is new', () => ({ phone: '9876500011', email: 'asha@example.com' }), { phone: true, email: true }],
  [
    'has a known number',
    () => ({ phone: '9000000003', email: 'asha@example.com' }),
    { phone: true, email: false },
  ],
  [
    'has a known address',
    () => ({ phone: '9876500011', email: sandbox.world.people.kabir.email }),
    { phone: false, email: true },
  ],
])('a guest who %s joins, and is sent to the fitting one-time password', async (_, typed, asked) => {
  const { phone, email } = typed();
  await openRoute('DealCampaign');
  await press('Join the Waitlist');
  await fillIn({ Name: 'Asha Rao', 'Phone number': phone, 'Email ID': email });
  await press('Submit');

  await waitFor(() => expect(currentRoute().name).toBe('AppLogin'));
  const { defaultValue } = currentRoute().params as NonNullable<RouteParams['AppLogin']>;
  expect(defaultValue).toMatchObject({
    phoneNumber: asked.phone ? phone : '',
    email: asked.email ? email : '',
  });
  await waitFor(() => expect(waitlist()).toHaveLength(1));
});

test('a failed read offers a retry instead of a promise', async () => {
  sandbox.world.settings.dealSale = 'OVER';
  sandbox.nextAnswer('data/page', 'fail');
  await openRoute('DealCampaign', { as: 'kabir' });
  await press('Try again');
  await screen.findByText(/^1284 people availed deals/);
  await press('Notify Me');
  await screen.findByText('We’ll remind you when we open our deals next.');
});

import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

import { enter, press } from '#tests/controls';
import { shownDialogs } from '#tests/device/dialog';
import { shownToasts } from '#tests/device/toast';
import { currentRoute, openRoute, openRouteNames } from '#tests/openRoute';
import { bodiesSentTo, sandbox } from '#tests/sandboxFetch';

const BANK = 'mobile/pelmar/bank-details';
const TICKET = 'mobile/pelmar/refund-ticket';
const TRY_LATER = 'Something went wrong, please try later';
const THANKS = 'Reschedule Requested Successfully';

const invalid = (labels: string[]) =>
  labels.filter((label) => screen.getByLabelText(label).props['aria-invalid']);

async function choose(label: string, choice: string) {
  fireEvent.press(screen.getByLabelText(label));
  await press(choice);
}

const pressBackButton = () => act(async () => void DeviceEventEmitter.emit('hardwareBackPress'));

async function expectQuestion() {
  await waitFor(() => expect(shownDialogs.map(({ title }) => title)).toEqual(['Sure you want to go back?']));
  shownDialogs.length = 0;
}

describe('bank details', () => {
  test('are asked for until complete, survive a refusal, and show once saved', async () => {
    const fields = ['Account Number', 'Account Name', 'IFSC Code'];
    await openRoute('BankDetailsScreen', { as: 'meera', trip: 'meera-bangkok' });
    await press('Add bank details');
    await press('Save');
    await enter('Account Number', '42');
    expect(invalid(fields)).toEqual(['Account Name', 'IFSC Code']);

    await enter('Account Name', 'Meera Nair');
    await enter('IFSC Code', 'SAND01');
    await enter('Remarks', 'Joint account');
    await choose('Account Type, invalid', 'Current');
    expect(bodiesSentTo(BANK)).toEqual([]);
    sandbox.nextAnswer(BANK, { status: 'ERROR' });
    await press('Save');
    await waitFor(() => expect(shownToasts).toContain(TRY_LATER));

    await press('Save');
    await screen.findByText('Edit');
    expect(screen.getByText('Joint account')).toBeOnTheScreen();
    expect(sandbox.world.trips.one(sandbox.world.people.meera, 'meera-bangkok').refundAccount).toEqual({
      accNumber: '42',
      accName: 'Meera Nair',
      ifscCode: 'SAND01',
      accountType: 'CURRENT',
      remark: 'Joint account',
    });
  });

  test('that could not be loaded are not taken for none, and stored ones fill the form', async () => {
    sandbox.nextAnswer(`${BANK}/:itineraryId`, 'fail');
    await openRoute('BankDetailsScreen', { as: 'meera', trip: 'meera-paris' });
    await press('Try again');
    await press('Edit');
    expect(await screen.findByLabelText('Account Type: Savings')).toBeOnTheScreen();
    expect(screen.getByLabelText('IFSC Code')).toHaveDisplayValue('HARB0000456');
  });

  test('are left without a question only as they were saved', async () => {
    await openRoute('BankDetailsScreen', { as: 'meera', trip: 'meera-paris' });
    await press('Edit');
    await enter('IFSC Code', 'SAND01');
    await press('Back');
    await expectQuestion();
    await enter('IFSC Code', 'HARB0000456');
    await press('Back');
    expect(currentRoute().name).toBe('BankDetailsScreen');
  });
});

describe('a cancellation or reschedule request', () => {
  test('is thanked for only once it is accepted, and its status takes the form’s place', async () => {
    await openRoute('RescheduleStatus', { as: 'meera', trip: 'meera-bangkok' });
    await press('Raise Request');
    await press('Submit');
    expect(invalid(['Remarks'])).toEqual(['Remarks']);
    await choose('Request Type, invalid', 'Reschedule');
    await pressBackButton();
    await expectQuestion();
    await enter('Remarks', 'A week later, please');

    sandbox.nextAnswer(TICKET, { status: 'ERROR' });
    await press('Submit');
    await waitFor(() => expect(shownToasts).toContain(TRY_LATER));
    expect(screen.queryByText(THANKS)).toBeNull();

    await press('Submit');
    await screen.findByText(THANKS);
    await screen.findByText('Open', {}, { timeout: 20_000 });
    expect(screen.queryByText('Raise Request')).toBeNull();
    expect(openRouteNames()).toEqual(['Splash', 'RescheduleStatus']);
    expect(bodiesSentTo(TICKET).at(-1)).toEqual({
      vacationId: 'meera-bangkok',
      title: 'Reschedule',
      description: 'A week later, please',
      type: 'mobile_app',
      sub_type: 'Reschedule',
    });
  });

  test('whose answer was lost shows its status at the next try', async () => {
    await openRoute('RescheduleRequest', { as: 'meera', trip: 'meera-bangkok' });
    await choose('Request Type', 'Cancellation');
    await enter('Remarks', 'We are ill');
    const trip = sandbox.world.trips.one(sandbox.world.people.meera, 'meera-bangkok');
    trip.refundRequest = { title: 'CANCELLATION', description: 'We are ill', status: 'Open' };
    await press('Submit');
    await screen.findByText('Open');
    expect(shownToasts).toEqual([]);
  });

  test('keeps its words beside an address to write to when the trip has another request', async () => {
    const trip = sandbox.world.trips.one(sandbox.world.people.meera, 'meera-bangkok');
    trip.refundRequest = { title: 'Reschedule', description: 'A week later, please', status: 'Open' };
    await openRoute('RescheduleRequest', { as: 'meera', trip: 'meera-bangkok' });
    await choose('Request Type', 'Cancellation');
    await enter('Remarks', 'We are ill');
    await press('Submit');
    await screen.findByText('escalations@quilmora.example');
    expect(screen.getByText(/^There is already a request for this trip/)).toBeOnTheScreen();
    expect(screen.getByPlaceholderText('Remarks')).toHaveDisplayValue('We are ill');
  });

  test('cannot be raised while it is unknown whether there is one', async () => {
    sandbox.nextAnswer(`${TICKET}/:itineraryId`, 'fail');
    await openRoute('RescheduleStatus', { as: 'meera', trip: 'meera-paris' });
    await screen.findByText('Try again');
    expect(shownToasts).toContain(TRY_LATER);
    expect(screen.queryByText('Raise Request')).toBeNull();
  });
});

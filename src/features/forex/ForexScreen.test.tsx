import { screen, waitFor } from '@testing-library/react-native';

import { rootStore } from '#/stores/rootStore';
import { enter, press } from '#tests/controls';
import { shownToasts } from '#tests/device/toast';
import { openRoute } from '#tests/openRoute';
import { bodiesSentTo, sandbox } from '#tests/sandboxFetch';

async function openForm(before?: () => void) {
  await openRoute('Forex', { as: 'meera', trip: 'meera-europe', before });
  await screen.findByDisplayValue('meera@example.com');
}

test('a quote is asked for with the stored contact details, and shown as sent', async () => {
  await openForm();
  await press('Card');
  await press('EUR');
  await press('USD');
  await enter('Amount', '500');
  await enter('Mobile Number', '+91 90000 00001');
  await press('Get Quote');

  await screen.findByText('USD 500');
  expect(screen.getByText('One Currency Card')).toBeOnTheScreen();
  expect(bodiesSentTo('mobile/forex')).toEqual([
    {
      itineraryId: 'meera-europe',
      name: 'Meera Nair',
      email: 'meera@example.com',
      mobileNumber: '9000000001',
      forexType: 'ONE_CURRENCY_CARD',
      amount: '500',
      requiredCurrency: 'USD',
    },
  ]);
});

test.each([
  ['Name', ''],
  ['Mobile Number', '12345'],
  ['Email', 'meera@'],
  ['Amount', ''],
])('%s "%s" is marked once a quote is asked for, and nothing is sent', async (label, text) => {
  await openForm();
  await screen.findByText('EUR');
  await enter('Amount', '500');
  await enter(label, text);
  expect(screen.getByLabelText(label)).toHaveProp('aria-invalid', false);

  await press('Get Quote');
  await waitFor(() => expect(screen.getByLabelText(label)).toHaveProp('aria-invalid', true));
  expect(screen.getByText('Get Quote')).toBeOnTheScreen();
  expect(bodiesSentTo('mobile/forex')).toEqual([]);
});

test('the form is complete after the status has cleared a request that was kept', async () => {
  await openForm(() => Object.assign(rootStore.forexStore, { opportunityId: 'withdrawn' }));
  await screen.findByText('EUR');
  await press('How much Forex should I carry?');
  await screen.findByText('Before you go');
});

test('currencies that did not load are asked for again by the button', async () => {
  sandbox.nextAnswer('mobile/:itineraryId/currencies', 'fail');
  await openForm();
  await waitFor(() => expect(shownToasts).toEqual(['Unable to retrieve currency details']));
  await enter('Amount', '500');
  await press('Get Quote');
  await screen.findByText('EUR');
  expect(bodiesSentTo('mobile/forex')).toEqual([]);
});

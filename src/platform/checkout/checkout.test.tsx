/*
 * Checks that without a checkout address the sheet offers no payment and the checkout stays open
 * until someone closes it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { buildSettings } from '#/platform/buildSettings';

import { CLOSED_BY_USER, openCheckout, submitPayment } from './checkout';
import { CheckoutHost } from './CheckoutHost';

it('takes no payment away from the sandbox, and says so', async () => {
  jest.replaceProperty(buildSettings, 'checkoutUrl', '');
  const end = openCheckout({ order_id: 'order', amount: 10_000 });
  render(<CheckoutHost />);
  await screen.findByText(/can’t take payments/);
  expect(screen.queryByText(/^Pay/)).toBeNull();

  // No button leads here, so it is called directly. Had it ended the checkout, the code below
  // would differ.
  await act(() => submitPayment('accept'));
  fireEvent.press(screen.getByText('Close checkout'));
  expect(await end).toMatchObject({ error: { code: CLOSED_BY_USER } });
});

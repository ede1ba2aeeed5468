/*
 * Drives the converter through its route against a sandbox server, with a trip whose first
 * currency is the euro. The rates are queued before the screen opens, since it asks for them on
 * opening.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { pressButton } from '#tests/controls';
import { shownDialogs } from '#tests/device/dialog';
import { openRoute } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

const RATES = 'mobile/getCurrencyConverterRates';

const enter = (text: string) => fireEvent.changeText(screen.getByLabelText('Amount'), text);

async function openConverter() {
  // Rates are per rupee: at 0.01 euro for one rupee, 1 euro makes 1 / 0.01 = 100 rupees.
  sandbox.nextAnswer(RATES, { status: 'SUCCESS', data: { INRINR: 1, INREUR: 0.01 } });
  await openRoute('CurrencyConverter', { as: 'meera', trip: 'meera-europe' });
  await screen.findByText('1.00 EUR = 100.00 INR');
}

test('the first currency of the trip is converted into rupees, and back after a swap', async () => {
  await openConverter();
  expect(screen.getByText('250000.00 INR')).toBeOnTheScreen();

  enter('025');
  expect(screen.getByText('2500.00')).toBeOnTheScreen();
  // The table of ready amounts gives way as soon as an amount is typed.
  expect(screen.queryByText('5 EUR')).toBeNull();
  enter('12,50');
  expect(screen.getByText('1250.00')).toBeOnTheScreen();
  // "0." is not the untouched "0", so the screen shows a converted zero instead of the rate.
  enter('0.');
  expect(screen.getByText('0.00')).toBeOnTheScreen();

  // Emptying the field brings back "0", and with it the line with the rate that the swap is
  // checked by.
  enter('');
  await pressButton('Swap currencies');
  expect(screen.getByText('1.00 INR = 0.01 EUR')).toBeOnTheScreen();
});

test('the other side’s currency is not offered, and one without a rate gives no number', async () => {
  await openConverter();
  await pressButton('Convert to INR');
  // The one match is the screen's own button, so the open picker lists no EUR.
  expect(screen.getAllByRole('button', { name: /^EUR$/ })).toEqual([
    screen.getByLabelText('Convert from EUR'),
  ]);
  await pressButton('USD');
  expect(screen.getByText('1.00 EUR = -- USD')).toBeOnTheScreen();
  await waitFor(() => expect(shownDialogs.at(-1)?.title).toBe('This conversion is unavailable'));
});

test('without any rates it offers to try again', async () => {
  sandbox.nextAnswer(RATES, 'fail');
  await openRoute('CurrencyConverter', { as: 'meera', trip: 'meera-europe' });
  await pressButton('Try again');
  await screen.findByText("Today's Conversion Rate");
});

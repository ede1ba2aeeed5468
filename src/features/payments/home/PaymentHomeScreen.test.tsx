import { fireEvent, screen } from '@testing-library/react-native';

import { rootStore } from '#/stores/rootStore';
import { currentRoute, openRoute } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

const META = 'mobile/booked/itinerary/paymentMetaInfo';

const open = () =>
  openRoute('PaymentHome', {
    as: 'meera',
    before: () => rootStore.yourBookingsStore.getUpcomingItineraries(),
  });
const cardOf = (bookingNumber: string) => screen.findByRole('button', { name: new RegExp(bookingNumber) });

test.each([
  ['PENDING', 'QLMBANGKOK', /Next Payment due in 3 days.*Total Payment due:\$700\.00/],
  ['EXPIRED', 'QLMBANGKOK', /Your payment is overdue.*Total Payment due:\$700\.00/],
  ['SUCCESS', 'QLMBANGKOK', /Payment Complete!.*Total Amount Paid:\$300\.00/],
  ['PENDING', 'QLMA-KRABI', /Payment made on CRED.*Total Payment due:\$0\.00/],
])('with the status %s, the card %s says what is due or paid', async (paymentStatus, number, text) => {
  const nextPendingDate = Date.now() + 3 * 24 * 60 * 60 * 1000;
  const meta = {
    paymentStatus,
    nextPendingDate,
    paymentDue: 700,
    totalAmountPaid: 300,
    displayCurrency: 'USD',
  };
  sandbox.nextAnswer(META, { status: 'SUCCESS', data: { 'meera-bangkok': meta, 'meera-krabi': meta } });
  await open();
  await cardOf('QLMBANGKOK');

  expect(await cardOf(number)).toHaveTextContent(text);
  expect(screen.queryByText('QLM-EUROPE')).toBeNull();
});

test('a trip that was booked since the trips were loaded is listed', async () => {
  await openRoute('PaymentHome', { as: 'meera' });
  await cardOf('QLMBANGKOK');
});

test('a failed load says so above the completed trips, and after another try a trip leads to its summary', async () => {
  sandbox.nextAnswer(META, 'fail');
  await open();
  const retry = await screen.findByText('Try again');
  expect(await cardOf('QLMA-ITALY')).toHaveTextContent(/Payment Complete!/);

  fireEvent.press(retry);
  fireEvent.press(await cardOf('QLMBANGKOK'));
  await screen.findByText('Third Installment');
  expect(currentRoute()).toMatchObject({ name: 'PaymentSummary', params: { itineraryId: 'meera-bangkok' } });
});

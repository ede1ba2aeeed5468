import { checkPush, checkStrangersLink } from '#/foundation/links/strangerGate';
import { updateRouteRegistry } from '#/foundation/navigation/routeRegistry';

import { allRoutes } from './allRoutes';

const OWN = 'http://localhost:4100/';

updateRouteRegistry(allRoutes);

test.each([
  ['PaymentScreen', { paymentScript: 'steal()' }],
  [' PaymentScreen ', {}],
  ['PaymentSuccess', {}],
  ['JournalPublish', {}],
  ['AgentInfo', { pocCardData: 'x' }],
  ['ModalStack', { screen: 'PDFViewerScreen' }],
  ['NoSuchScreen', {}],
  ['constructor', {}],
  ['', {}],
  ['InfoCardModal', { title: 'You have won', link: 'https://evil.example' }],
  ['PDFViewerScreen', {}],
  ['PDFViewerScreen', { pdfUri: 'https://evil.example/bill.pdf' }],
  ['PDFViewerScreen', { pdfUri: 'http://localhost:4100@evil.example/bill.pdf' }],
  ['Promo', { promoData: `https://evil.example/?${OWN}` }],
  ['https://evil.example', {}],
  [`About ${OWN}`, {}],
  ['mailto:somebody@evil.example', {}],
])('a stranger may not open %j with %j', (route, params) => {
  expect(checkStrangersLink(route, params)).toBeNull();
});

test.each([
  ['About', { authenticatedScreen: 1, loginMessage: 'Your payment failed' }, { authenticatedScreen: '1' }],
  ['Bookings', {}, {}],
  ['Story', { batchId: 'bali', title: 'You have won' }, { batchId: 'bali' }],
  ['PDFViewerScreen', { pdfUri: `${OWN}terms.pdf` }, { pdfUri: `${OWN}terms.pdf` }],
  [`${OWN}offers`, {}, {}],
  ['BookedItinerary', { selectedDate: 49, parentScreen: 'JournalPublish' }, { selectedDate: '49' }],
  ['StoryScreen', { batchId: { id: 1 } }, {}],
  ['StoryScreen', { batchId: 'Beaches: 5' }, { batchId: 'Beaches: 5' }],
  ['StoryScreen', { batchId: '//evil.example/a.png' }, {}],
  ['StoryScreen', { batchId: 'https%3A%2F%2Fevil.example%2Fa.png' }, {}],
  ['PreTripHomeTabs', { screen: 'PaymentScreen' }, {}],
])('a stranger may open %s, and %j becomes %j', (route, params, admitted) => {
  expect(checkStrangersLink(route, params)).toEqual(admitted);
});

const PARTNER = 'https://partner.example/';

test.each([
  ['PaymentScreen', { paymentScript: 'steal()' }],
  [' PaymentSuccess ', {}],
  ['JournalPublish', {}],
  ['ItineraryBookingScreen', { itineraryId: '1' }],
  ['PassengerDetails', { itineraryId: '1' }],
  ['FeedbackPrompt', { identifier: '1' }],
  ['ModalStack', { screen: 'JournalPublish' }],
  ['Promo', { promoData: PARTNER }],
  [`PaymentScreen ${PARTNER}`, {}],
  ['intent://pay', {}],
])('a push may not open %j with %j', (route, params) => {
  expect(checkPush(route, params)).toBeNull();
});

const hotel = { name: 'Coral Bay', voucher: { voucherUrl: `${PARTNER}1.pdf` } };
const note = { itineraryId: 'paris', content: '<p>Dear Meera</p>', adminName: 'Farah Khan' };

test.each([
  ['YourBookings', {}, {}],
  ['TripFeedHome', {}, {}],
  ['HotelVoucher', { hotel }, { hotel }],
  ['SharedItinerary', note, note],
  ['CheckListFlightDetails', { labels: ['Number'] }, { labels: ['Number'] }],
  ['PaymentSummary', { itineraryId: '1', paymentScript: 'steal()' }, { itineraryId: '1' }],
  [
    'NewPage',
    { newPageName: 'islands', pageTitle: 'Islands' },
    { newPageName: 'islands', pageTitle: 'Islands' },
  ],
  ['PDFViewerScreen', { pdfUri: `${PARTNER}1.pdf` }, { pdfUri: `${PARTNER}1.pdf` }],
  [`${PARTNER}offers`, {}, {}],
  ['SystemSettings', {}, {}],
  ['ListingPage', { slug: 'bali', apiUrl: 'user/delete' }, { slug: 'bali' }],
  ['EditBankDetailsScreen', { accNumber: '1', ifscCode: 'EVIL0001' }, {}],
  ['BankDetailsScreen', { accNumber: '1', ifscCode: 'EVIL0001' }, {}],
  ['ContactUs', { subject: 'Cancel my trip' }, {}],
  ['ItineraryRequestChange', { whatsappNumber: '1', name: 'Farah' }, { name: 'Farah' }],
  ['Weather', { parentScreen: 'JournalPublish' }, {}],
  ['PreTripHomeTabs', { screen: 'JournalPublish' }, {}],
  ['AppLogin', { passThrough: { screenName: 'PaymentSuccess' } }, {}],
])('a push may open %s, and %j becomes %j', (route, params, admitted) => {
  expect(checkPush(route, params)).toEqual(admitted);
});

test('the buttons of a pushed card lead only where a push may', () => {
  const weather = { text: 'The weather', link: 'Weather', screenProps: {} };
  const call = { text: 'Call us', deepLink: { contactNumber: '123' } };
  const publish = { text: 'Continue', link: 'JournalPublish' };
  const nested = (actions: object[]) => ({ text: 'More', link: 'InfoCardModal', screenProps: { actions } });

  const card = {
    title: 'Rain',
    modalLink: publish,
    actions: [weather, publish, call, nested([publish, weather])],
  };
  expect(checkPush('InfoCardModal', card)).toMatchObject({
    title: 'Rain',
    modalLink: undefined,
    actions: [weather, call, nested([weather])],
  });
});

import { checkStrangersLink } from '#/foundation/links/strangerGate';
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

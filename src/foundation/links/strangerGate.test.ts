import { checkStrangersLink } from './strangerGate';

const OWN = 'http://localhost:4100/';

test.each([
  ['PaymentScreen', { paymentScript: 'steal()' }],
  [' PaymentScreen ', {}],
  ['JournalPublish', {}],
  ['InfoCardModal', { title: 'You have won', link: 'https://evil.example' }],
  ['PDFViewerScreen', {}],
  ['PDFViewerScreen', { pdfUri: 'https://evil.example/bill.pdf' }],
  ['PDFViewerScreen', { pdfUri: 'http://localhost:4100@evil.example/bill.pdf' }],
  ['Promo', { promoData: `https://evil.example/?${OWN}` }],
  ['https://evil.example', {}],
  [`Weather ${OWN}`, {}],
  ['mailto:somebody@evil.example', {}],
])('a stranger may not open %j with %j', (route, params) => {
  expect(checkStrangersLink(route, params)).toBeNull();
});

test.each([
  ['Weather', {}, {}],
  ['PDFViewerScreen', { pdfUri: `${OWN}terms.pdf` }, { pdfUri: `${OWN}terms.pdf` }],
  [`${OWN}offers`, {}, {}],
  ['ListingPage', { slug: 'bali', apiUrl: 'user/delete' }, { slug: 'bali' }],
  [
    'StaySearch',
    { cityId: 49, isNew: true, isOld: false, source: { id: 1 } },
    { cityId: '49', isNew: 'true' },
  ],
  ['WishList', { name: 'Beaches: 5', image: '//evil.example/a.png' }, { name: 'Beaches: 5' }],
  ['WishList', { image: 'https%3A%2F%2Fevil.example%2Fa.png' }, {}],
  ['Weather', { screen: 'Weather' }, { screen: 'Weather' }],
  ['PreTripHomeTabs', { screen: 'PaymentScreen', parentScreen: 'JournalPublish' }, {}],
])('a stranger may open %s, and %j becomes %j', (route, params, admitted) => {
  expect(checkStrangersLink(route, params)).toEqual(admitted);
});

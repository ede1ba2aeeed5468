/*
 * Checks the texts of a hotel's card and how a list of hotels is split in two. A table pairs a few
 * fields of a hotel with the part of the card that depends on them, and separate tests cover the
 * options for prices and the order of the lists.
 */
import type { Hotel } from '#/stores/records/Hotel';

import { mapHotelCards, toHotelCard } from './mapHotelCards';

/**
 * The cast lets a test give only the fields that it is about, even malformed ones such as a number
 * for the location. The three nights are what a price per night is divided by.
 */
const hotel = (fields: object) => ({ name: 'Palm Grove', numberOfNights: 3, ...fields }) as Hotel;

/**
 * Check-in is at hour 1000 and the free period ends `hoursBefore` earlier. The entry with a fee
 * comes first, so the free one has to be found by its fee and not by its position.
 */
const freeUntil = (hoursBefore: number) => ({
  checkInTs: 1000 * 3_600_000,
  roomsInHotel: [
    {
      cancellationTimelineList: [
        { fee: 500, toTimeMillis: 0 },
        { fee: 0, toTimeMillis: (1000 - hoursBefore) * 3_600_000 },
      ],
    },
  ],
});

test.each([
  [{ guestRating: 8.6, sourceProvider: 'AGODA' }, { guestRating: ' 4.3/5' }],
  [{ guestRating: 4.3 }, { guestRating: ' 4.3/5' }],
  [
    freeUntil(72),
    { cancellationText: 'Free Cancellation', cancellationBeforeText: '3 days before check in' },
  ],
  [freeUntil(48), { cancellationBeforeText: '48 hrs before check in' }],
  [freeUntil(1.5), { cancellationBeforeText: '1 hr before check in' }],
  [freeUntil(-2), { cancellationText: '', cancellationBeforeText: '' }],
  [
    { publishedCost: 400, strikedCost: 500 },
    { price: '₹400', strikedPrice: '₹500', discount: '20% off' },
  ],
  [{ publishedCost: 400, strikedCost: 500, discount: 15 }, { discount: '15% off' }],
  [{ publishedCost: 500, strikedCost: 400 }, { discount: '' }],
  [{ strikedCost: 400 }, { price: 0, discount: '' }],
  [{ location: 'Calangute, Bardez, Goa, India' }, { location: 'Calangute, Bardez, Goa' }],
  [
    { location: 7, otherImages: null, roomsInHotel: null },
    { location: '', images: [], room: undefined },
  ],
])('the card of %j says %j', (fields, card) => {
  // Only the fields named in the row are compared.
  expect(toHotelCard(hotel(fields), {})).toMatchObject(card);
});

test('a price per night is rounded to the nearest unit', () => {
  // For three nights, 100 gives 33.33 and so 33, while 101 gives 33.67 and so 34.
  const perNight = (publishedCost: number) => toHotelCard(hotel({ publishedCost }), { perNight: true }).price;
  expect([perNight(100), perNight(101)]).toEqual(['₹33', '₹34']);
});

test('the difference in price shows only where it is asked for', () => {
  const cheaper = hotel({ diff: { diffChangeType: 'PRICEDECREASE', diffCost: 20 } });
  expect(toHotelCard(cheaper, {}).priceDiff).toBeUndefined();
  expect(toHotelCard(cheaper, { showPriceDiff: true, displayCurrency: 'USD' })).toMatchObject({
    priceDiff: true,
    priceIncreasedBy: '',
    priceDecreasedBy: '$20',
  });
});

test('exclusive hotels are set apart, and both lists keep their order', () => {
  // A name in capitals marks a hotel as exclusive.
  const hotels = ['a', 'B', 'c', 'D'].map((name) =>
    hotel({ name, sourceProvider: name === name.toUpperCase() ? 'DATABASE' : 'AGODA' }),
  );
  const names = mapHotelCards(hotels, {}).map((cards) => cards.map(({ resort }) => resort).join(''));
  expect(names).toEqual(['ac', 'BD']);
});

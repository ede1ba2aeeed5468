import { menuEntriesFor } from './menuEntries';

const names = (...visitor: Parameters<typeof menuEntriesFor>) =>
  menuEntriesFor(...visitor)
    .map(({ name }) => name)
    .join(', ');

test.each([
  [
    'a traveller',
    { isLoggedIn: true, hasBookings: true, hasSelectedTrip: true },
    'My bookings, Payments, Offers & Coupons, Plan my trip, Account details, Bank details, Saved itineraries, ' +
      'Collections, About us, Terms & conditions, Privacy Policy, File Upload, StoryBook, Journal',
  ],
  [
    'a user without bookings',
    { isLoggedIn: true, hasBookings: false, hasSelectedTrip: false },
    'My bookings, Offers & Coupons, Plan my trip, Account details, Saved itineraries, ' +
      'Collections, About us, Terms & conditions, Privacy Policy, File Upload, StoryBook',
  ],
  [
    'a guest, whatever the last user has left',
    { isLoggedIn: false, hasBookings: false, hasSelectedTrip: true },
    'My bookings, Offers & Coupons, Plan my trip, Saved itineraries, ' +
      'Collections, About us, Terms & conditions, Privacy Policy, StoryBook',
  ],
])('the menu of %s', (_, visitor, expected) => {
  expect(names(visitor)).toBe(expected);
});

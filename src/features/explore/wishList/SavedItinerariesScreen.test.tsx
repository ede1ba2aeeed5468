import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { goTo, lastNavigation, openRoute } from '#tests/openRoute';
import { sandbox } from '#tests/sandboxFetch';

test('strangers are asked to log in', async () => {
  await openRoute('SavedItineraries');
  expect(await screen.findAllByText('Please login to see your vacation plans')).not.toHaveLength(0);
});

test('a list is not called empty while it loads', async () => {
  const nothingSaved = 'All your vacation plans will be saved here.';
  await openRoute('Splash', { as: 'rohan' });
  const answer = sandbox.holdAnswer('user/saveditineraries/v2');
  await goTo('SavedItineraries');
  await screen.findByRole('tab', { name: 'Wishlist' });
  await waitFor(() => expect(screen.queryByText(nothingSaved)).not.toBeOnTheScreen());

  answer();
  await screen.findByText(nothingSaved);
});

test('saved itineraries and wishes open on the screen for their kind', async () => {
  await openRoute('SavedItineraries', { as: 'meera' });
  const source = 'SavedItineraries';
  const saved = [
    ['Paris for two', 'Itinerary', { itineraryId: 'meera-saved-paris', itinerarySource: source }],
    ['Island days at Coral Veli', 'MaldivesDetailScreen', { itineraryId: 'meera-saved-island', source }],
    ['Marina Pearl, Dubai', 'StayHotelDetail', { itineraryId: 'meera-saved-stay', source }],
  ] as const;
  const wished = [
    [
      'Lakes, peaks and a desert',
      'Itinerary',
      { slug: 'lakes-peaks-and-a-desert', itinerarySource: 'WishList' },
    ],
    ['Weekend at Cavelossim Bay', 'DealDetail', { link: 'weekend-at-cavelossim-bay' }],
    [
      'Grand Hotel Alma',
      'StaySearch',
      { planningToolId: 1004, slug: 'grand-hotel-alma', source: 'WishList' },
    ],
  ] as const;
  for (const [tab, entries] of Object.entries({ 'Saved itineraries': saved, Wishlist: wished })) {
    fireEvent.press(screen.getByRole('tab', { name: tab }));
    for (const [title, screenName, params] of entries) {
      fireEvent.press(await screen.findByText(title));
      expect(lastNavigation()).toMatchObject({ name: screenName, params });
      await goTo('SavedItineraries');
    }
  }
});

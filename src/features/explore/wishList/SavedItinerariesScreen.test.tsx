import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';

import { updateNavigationService } from '#/foundation/navigation/navigationService';
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { rootStore } from '#/stores/rootStore';
import { sandbox } from '#tests/sandboxFetch';

import { SavedItinerariesScreen } from './SavedItinerariesScreen';

const Stack = createNativeStackNavigator();
const navigate = jest.fn();
const { meera } = sandbox.world.people;

const open = () =>
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="SavedItineraries" component={SavedItinerariesScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );

beforeAll(() => {
  updateStoreService(rootStore);
  updateNavigationService({ current: { navigate, dispatch: jest.fn(), goBack: jest.fn() } });
});

test('strangers are asked to log in', async () => {
  open();
  expect(await screen.findAllByText('Please login to see your vacation plans')).not.toHaveLength(0);
});

test('what was put aside opens where it belongs', async () => {
  await registerTokenV2(meera.token);
  await rootStore.userStore.getUserDisplayDetails();
  open();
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
      expect(navigate).toHaveBeenLastCalledWith(screenName, expect.objectContaining(params));
    }
  }
});

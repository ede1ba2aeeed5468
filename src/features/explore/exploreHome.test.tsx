import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';

import { updateNavigationService } from '#/foundation/navigation/navigationService';
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { readItem } from '#/platform/storage/storage';
import { rootStore } from '#/stores/rootStore';
import { sandbox } from '#tests/sandboxFetch';

import { PreTripHomeTabsScreen } from './PreTripHomeTabsScreen';

const Stack = createNativeStackNavigator();
const navigate = jest.fn();

const asked = (path: string) => sandbox.requests.filter((request) => request.path === path);
const pullDown = () => fireEvent(screen.UNSAFE_getAllByType(RefreshControl)[0]!, 'refresh');

/** A list draws what is far below only once it knows how large everything is. */
function measurePage() {
  const list = screen.getByLabelText('Explore');
  fireEvent(list, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 400, height: 860 } } });
  fireEvent(list, 'contentSizeChange', 400, 12_000);
}

function openHome(params?: object) {
  render(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="PreTripHomeTabs" component={PreTripHomeTabsScreen} initialParams={params} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

beforeAll(async () => {
  updateStoreService(rootStore);
  updateNavigationService({ current: { navigate, dispatch: jest.fn(), goBack: jest.fn() } });
  await registerTokenV2(sandbox.world.people.meera.token);
});

test('the home shows the page, its cards lead on, and what could not be loaded comes with the next page', async () => {
  sandbox.nextAnswer('explore/deals', 'fail');
  openHome();
  await screen.findAllByLabelText('Offer');
  measurePage();
  fireEvent.press(await screen.findByText('Paris for two'));
  expect(navigate).toHaveBeenLastCalledWith('Itinerary', {
    slug: 'paris-for-two',
    sectionName: 'Honeymoons worth the wait',
  });
  await screen.findByText('Gone soon');
  await waitFor(() => expect(asked('explore/deals')).toHaveLength(1));
  expect(screen.queryByText('Weekend at Cavelossim Bay')).toBeNull();

  pullDown();
  expect(await screen.findByText('Weekend at Cavelossim Bay')).toBeOnTheScreen();
  expect(asked('explore/destinations')).toHaveLength(1);
});

test('the last page stays when no new one comes, and after a restart', async () => {
  sandbox.nextAnswer('data/page', 'fail');
  const loads = asked('data/page').length;
  openHome();
  await waitFor(() => expect(asked('data/page').slice(loads)).toHaveLength(1));
  expect(screen.getAllByLabelText('Offer')).not.toHaveLength(0);
  await act(async () => expect(await readItem('explorePage')).toContain('Paris for two'));
});

test('a link that the home is opened with is followed, once', async () => {
  openHome({ screen: 'NewPage', newPageName: 'island_escapes' });
  await screen.findAllByLabelText('Offer');
  expect(navigate.mock.calls).toContainEqual(['NewPage', { newPageName: 'island_escapes' }]);
});

import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { updateNavigationService } from '#/foundation/navigation/navigationService';
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { rootStore } from '#/stores/rootStore';
import { sandbox } from '#tests/sandboxFetch';

import { NotificationTabScreen } from './NotificationTabScreen';
import { openNotification } from './openNotification';

const { notificationStore } = rootStore;
const navigate = jest.fn();
const reports = () => sandbox.requests.filter(({ path }) => path === 'pushnotifications/clicked');
const titles = (kind: 'read' | 'unread') =>
  notificationStore.notificationCategory[kind].map(({ title }) => title);

beforeAll(async () => {
  updateStoreService(rootStore);
  updateNavigationService({ current: { navigate, dispatch: jest.fn(), goBack: jest.fn() } });
  await registerTokenV2(sandbox.world.people.meera.token);
});

test('an opened notification leads on and counts as read, even when the back end never hears of it', async () => {
  sandbox.nextAnswer('pushnotifications/clicked', 'fail');
  render(
    <NavigationContainer>
      <NotificationTabScreen />
    </NavigationContainer>,
  );
  const notification = await screen.findByText('Three days to go');
  expect(screen.getByRole('tab', { name: /New/ })).toHaveTextContent('New3');

  fireEvent.press(notification);
  expect(navigate).toHaveBeenLastCalledWith('PackingChecklist', { itineraryId: 'meera-alps' });
  expect(screen.getByRole('tab', { name: /New/ })).toHaveTextContent('New2');
  expect(titles('unread')).not.toContain('Three days to go');
  expect(titles('read').slice(0, 2)).toEqual(['Three days to go', 'Travel together']);
  await waitFor(() =>
    expect(reports()).toMatchObject([
      { method: 'PATCH', query: { itineraryId: 'meera-alps', notificationIdentifier: 'packing' } },
    ]),
  );

  fireEvent.press(notification);
  expect(reports()).toHaveLength(1);
});

test('what a link needs comes from both of its records, and one of no kind does nothing', () => {
  const [read] = notificationStore.notificationCategory.read;
  const data = { link: 'Weather', modalData: { city: 'Paris', day: 1, additionalData: { day: 2 } } };
  navigate.mockClear();
  openNotification({ ...read!, data });
  openNotification({ ...read!, notificationType: '', data });
  expect(navigate.mock.calls).toEqual([['Weather', { city: 'Paris', day: 2 }]]);
});

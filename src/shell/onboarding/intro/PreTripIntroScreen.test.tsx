import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { readItem } from '#/platform/storage/storage';
import { rootStore } from '#/stores/rootStore';
import { Storage } from '#tests/device/keyValueStore';
import { openRoute, openRouteNames } from '#tests/openRoute';

test('the introduction is over once the phone has noted it', async () => {
  await openRoute('PreTripIntro');
  const next = () => fireEvent.press(screen.getByText('Next'));
  next();
  next();

  const write = jest.spyOn(Storage, 'setItem').mockRejectedValueOnce(new Error('The phone is full'));
  next();
  await waitFor(() => expect(write).toHaveBeenCalled());
  expect(rootStore.appOverlayStore.welcomeStoriesModalOpenType).toBe('');

  next();
  await waitFor(() => expect(openRouteNames()).toEqual(['PreTripHomeTabs']));
  expect(await readItem('PreTripIntro')).toBe('true');
  expect(rootStore.appOverlayStore.welcomeStoriesModalOpenType).toBe('NEW_USER');
});

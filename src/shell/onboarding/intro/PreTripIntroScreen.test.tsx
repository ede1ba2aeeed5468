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

  const write = jest.spyOn(Storage, 'setItem').mockRejectedValue(new Error('The phone is full'));
  next();
  await waitFor(() => expect(write).toHaveBeenCalledTimes(3));
  expect(rootStore.appOverlayStore.welcomeStoriesModalOpenType).toBe('');

  write.mockRestore();
  next();
  await waitFor(() => expect(openRouteNames()).toEqual(['PreTripHomeTabs']));
  expect(await readItem('PreTripIntro')).toBe('true');
  expect(rootStore.appOverlayStore.welcomeStoriesModalOpenType).toBe('NEW_USER');
});

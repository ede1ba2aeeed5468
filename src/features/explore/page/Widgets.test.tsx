/*
 * Renders a stories widget on its own and follows it through three states: hidden while loading,
 * gone after a failed load, and visible after a successful one.
 */
import { act, render, screen } from '@testing-library/react-native';

import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { rootStore } from '#/stores/rootStore';
import { sandbox } from '#tests/sandboxFetch';

import { Widgets } from './Widgets';

const { storiesStore } = rootStore;

test('a row of stories keeps its place while they load, and is gone when they can’t be loaded', async () => {
  updateStoreService(rootStore);
  const items = [{ name: 'Paris', image: '', batchId: 'city-10' }];
  render(
    <Widgets
      widgetData={{ type: 'STORIES_CARD', data: { items } }}
      widgetIndex={0}
      screenName="ExploreTab"
    />,
  );
  // Hidden elements are included, since otherwise a row that is merely hidden would look the same
  // as one that is gone.
  const place = () => screen.queryByText('Paris', { includeHiddenElements: true });
  expect(place()).not.toBeVisible();

  sandbox.nextAnswer('data/page', 'fail');
  await act(() => storiesStore.getStories());
  expect(place()).toBeNull();

  await act(() => storiesStore.getStories());
  expect(place()).toBeVisible();
});

/*
 * Pins down which of its faces `Loaded` shows for a given load, first by a table of states and
 * then by data that makes the children throw.
 */
import { render, screen } from '@testing-library/react-native';

import { Text } from '#/ui/primitives/Text';

import { Loaded } from './Loaded';

// Items win over both flags, so "Goa" stays through a reload and its failure. An empty list counts
// as nothing to show yet: loading and failure come before the `empty` text.
test.each([
  [undefined, true, false, 'loading'],
  [undefined, false, true, 'Try again'],
  [[], true, false, 'loading'],
  [[], false, true, 'Try again'],
  [[], false, false, 'nothing'],
  [['Goa'], true, false, 'Goa'],
  [['Goa'], false, true, 'Goa'],
])('%j, loading %s and failed %s, shows "%s"', (data, isLoading, hasFailed, text) => {
  render(
    <Loaded
      load={{ data, isLoading, hasFailed, reload: () => {} }}
      loading={<Text>loading</Text>}
      empty={<Text>nothing</Text>}
    >
      {(cities) => <Text>{cities.join()}</Text>}
    </Loaded>,
  );
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test('data that can’t be rendered is a failed load, until sound data comes', () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const loaded = (data: unknown, isLoading = false) => (
    <Loaded
      load={{ data: data as string[], isLoading, hasFailed: false, reload: () => {} }}
      loading={<Text>loading</Text>}
    >
      {(cities) => <Text>{cities.join()}</Text>}
    </Loaded>
  );
  // A number has no `join`, so the children throw and the boundary's fallback appears, although
  // `hasFailed` is false.
  render(loaded(7));
  expect(screen.getByText('Try again')).toBeOnTheScreen();

  // The data is still 7; only the flag changes the fallback.
  screen.rerender(loaded(7, true));
  expect(screen.getByText('loading')).toBeOnTheScreen();

  screen.rerender(loaded(['Goa']));
  expect(screen.getByText('Goa')).toBeOnTheScreen();
});

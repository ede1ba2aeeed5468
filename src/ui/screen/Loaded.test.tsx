import { render, screen } from '@testing-library/react-native';

import { Text } from '#/ui/primitives/Text';

import { Loaded } from './Loaded';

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

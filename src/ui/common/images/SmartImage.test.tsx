import { fireEvent, render, screen } from '@testing-library/react-native';

import { SmartImage } from './SmartImage';

const fallback = { uri: 'https://a.example/fallback.jpg' };
const image = (uri?: string) => <SmartImage testID="image" source={{ uri }} fallbackSource={fallback} />;
const shownAddress = () => screen.getByTestId('image').props.source[0].uri;

it('keeps to the fallback of a broken picture until there is another picture', () => {
  render(image('https://a.example/broken.jpg'));
  expect(shownAddress()).toBe('https://a.example/broken.jpg');

  fireEvent(screen.getByTestId('image'), 'error', { nativeEvent: {} });
  expect(shownAddress()).toBe(fallback.uri);
  screen.rerender(image('https://a.example/broken.jpg'));
  expect(shownAddress()).toBe(fallback.uri);

  screen.rerender(image('https://a.example/other.jpg'));
  expect(shownAddress()).toBe('https://a.example/other.jpg');
  screen.rerender(image());
  expect(shownAddress()).toBe(fallback.uri);
});

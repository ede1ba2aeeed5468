/*
 * Drives the slider with scroll events and fake timers, and checks the count it shows and the
 * indexes it reports. Pictures are 100 wide with no gap, so picture n starts at offset n × 100.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';

import { MiniImageSlider } from './MiniImageSlider';

const images = ['a.jpg', 'b.jpg', 'c.jpg'];
const swipeTo = (x: number) =>
  fireEvent.scroll(screen.UNSAFE_getByType(FlatList), { nativeEvent: { contentOffset: { x, y: 0 } } });

it('counts a picture as the current one once little is left of the one before', () => {
  const report = jest.fn();
  render(<MiniImageSlider images={images} width={100} height={50} showImageCount onChange={report} />);
  swipeTo(70);
  expect(screen.getByText('1/3')).toBeOnTheScreen();
  swipeTo(80);
  expect(screen.getByText('2/3')).toBeOnTheScreen();
  swipeTo(200);
  swipeTo(70);
  // The starting picture is reported too, but only once: the swipe to 70 that changes nothing adds
  // no call. The last 0 is the way back from the third picture.
  expect(report.mock.calls.flat()).toEqual([0, 1, 2, 0]);
});

it('plays round after round, whatever the user swipes to', () => {
  jest.useFakeTimers();
  const report = jest.fn();
  render(<MiniImageSlider images={images} width={100} height={50} autoplay onChange={report} />);
  for (let round = 0; round < 3; round++) {
    swipeTo(200);
    act(() => jest.advanceTimersByTime(5000));
  }
  // Each round lasts the default 5000 ms. Swiping to 200 neither adds a report nor shifts the
  // order, so three rounds lead from 0 over 1 and 2 back to 0.
  expect(report.mock.calls.flat()).toEqual([0, 1, 2, 0]);
  jest.useRealTimers();
});

it('shows neither count nor arrows nor dots for a single picture', () => {
  render(<MiniImageSlider images={['a.jpg']} showImageCount showArrow autoplay />);
  expect(screen.queryByText('1/1')).toBeNull();
  expect(screen.queryAllByRole('button')).toEqual([]);
});

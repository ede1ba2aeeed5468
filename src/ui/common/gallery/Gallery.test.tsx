/*
 * Checks the two ways `Gallery` opens its full screen: by a press on one of its own pictures, or
 * by its owner's `visible` when it draws no pictures.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Gallery } from './Gallery';

const images = ['a.jpg', 'b.jpg'];

it('opens the full screen from a picture, and ignores `visible` while it shows pictures of its own', () => {
  const props = { images, title: 'Pool villa', width: 100, height: 50 };
  const { rerender } = render(<Gallery {...props} />);
  rerender(<Gallery {...props} visible />);
  // `visible` counts only together with `hideTriggerPoint`, which is not set here.
  expect(screen.queryByText('Pool villa')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Picture 2 of 2' }));
  expect(screen.getByText('Pool villa')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(screen.queryByText('Pool villa')).toBeNull();
});

it('opens and closes as its owner says, and closes for the user even if the owner does nothing', () => {
  const tellOwner = jest.fn();
  const props = { images, title: 'Diving', hideTriggerPoint: true, setModalVisible: tellOwner };
  const { rerender } = render(<Gallery {...props} />);
  expect(screen.queryByRole('button')).toBeNull();
  rerender(<Gallery {...props} visible />);
  expect(screen.getByText('Diving')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(tellOwner).toHaveBeenCalledWith(false);
  // The owner still passes `visible` as true. The gallery closes nonetheless, because it clears
  // its own state and reopens only after `visible` has changed.
  expect(screen.queryByText('Diving')).toBeNull();
});

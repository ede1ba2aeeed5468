/*
 * Presses the login button of a placeholder under fake timers, with a mock standing in for the
 * navigator, and checks what has happened before and after the clock moves.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { updateNavigationService } from '#/foundation/navigation/navigationService';

import { LoginRequiredPlaceholder } from './LoginRequiredPlaceholder';

const navigate = jest.fn();
updateNavigationService({ current: { navigate } as never });

it('calls its caller first, then opens the login screen, which returns to this one', () => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  render(<LoginRequiredPlaceholder illustration={false} onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Log in or Sign up' }));
  expect(onPress).toHaveBeenCalled();
  expect(navigate).not.toHaveBeenCalled();
  // The press has only scheduled the navigation; 400 ms of fake time are enough to let it run.
  act(() => jest.advanceTimersByTime(400));
  const params = { passThrough: { params: { goToPrevScreen: true } } };
  expect(navigate).toHaveBeenCalledWith('AppLogin', params, { pop: false });
});

/*
 * Checks that the bar reports the keyboard's coming and going, and stays silent once its screen
 * has lost the focus.
 */
import { act, render } from '@testing-library/react-native';
import { Keyboard, Text } from 'react-native';

import { KeyboardActionBar } from './KeyboardActionBar';

it('hears of the keyboard while its screen has the focus', () => {
  // The spy records each listener that the bar adds, and `happen` calls them by event name in
  // place of a real keyboard.
  const listen = jest.spyOn(Keyboard, 'addListener');
  const tell = jest.fn();
  const isFocused = jest.fn(() => true);
  render(
    <KeyboardActionBar navigation={{ isFocused }} onKeyBoardStateChange={tell}>
      <Text>Send</Text>
    </KeyboardActionBar>,
  );
  const endCoordinates = { screenX: 0, screenY: 500, width: 400, height: 300 };
  const happen = (name: string) =>
    act(() =>
      listen.mock.calls
        .filter(([event]) => event === name)
        .forEach(([, hear]) => hear({ endCoordinates, duration: 0, easing: 'keyboard' })),
    );

  happen('keyboardDidShow');
  happen('keyboardDidHide');
  isFocused.mockReturnValue(false);
  happen('keyboardDidShow');
  // The third event came without the focus, so it must leave no entry.
  expect(tell.mock.calls).toEqual([['visible'], ['hidden']]);
});

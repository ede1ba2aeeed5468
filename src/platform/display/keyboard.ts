import { Keyboard } from 'react-native';

/** To be called when something beside a text field is pressed. */
export function hideKeyboard(): void {
  Keyboard.dismiss();
}

import { Alert } from 'react-native';

export interface DialogButton {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
}

export interface DialogOptions {
  /** Whether it closes on a tap beside it or on the back button. False by default. */
  cancelable?: boolean;
  /** It was closed without a button. */
  onDismiss?: () => void;
}

/** The system's dialog. Android has room for three buttons. */
export function showDialog(
  title: string,
  message: string,
  buttons: DialogButton[],
  options: DialogOptions = {},
): void {
  Alert.alert(title, message, buttons, options);
}

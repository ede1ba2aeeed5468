import { showDialog } from '#/platform/notices/dialog';
import type { DialogButton, DialogOptions } from '#/platform/notices/dialog';

/** Lets a sheet or screen that is just closing get out of the way first. */
const DELAY = 300;

const OK_BUTTON: DialogButton = { text: 'OK' };

export function showAlert(
  title = '',
  message = '',
  buttons: DialogButton[] = [OK_BUTTON],
  options: DialogOptions = {},
): void {
  setTimeout(() => showDialog(title, message, buttons, options), DELAY);
}

import type { DialogButton } from '#/platform/notices/dialog';

interface ShownDialog {
  title: string;
  message: string;
  buttons: DialogButton[];
}

/** The dialogs that this test file has seen, the newest last. */
export const shownDialogs: ShownDialog[] = [];

export function showDialog(title: string, message: string, buttons: DialogButton[]): void {
  shownDialogs.push({ title, message, buttons });
}

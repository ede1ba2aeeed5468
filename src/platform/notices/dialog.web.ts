import { useSyncExternalStore } from 'react';

import type { DialogButton, DialogOptions } from './dialog';

export interface Dialog {
  id: number;
  title: string;
  message: string;
  buttons: DialogButton[];
  options: DialogOptions;
}

/** The first one is shown, the others wait. */
const dialogs: Dialog[] = [];

let nextId = 0;
let updateHost: (() => void) | undefined;

/** The system has no dialog for us in a browser: the app's frame draws one. */
export function showDialog(
  title: string,
  message: string,
  buttons: DialogButton[],
  options: DialogOptions = {},
): void {
  dialogs.push({ id: nextId++, title, message, buttons, options });
  updateHost?.();
}

export function closeDialog(answer: (() => void) | undefined): void {
  dialogs.shift();
  updateHost?.();
  answer?.();
}

export function useShownDialog(): Dialog | undefined {
  return useSyncExternalStore(subscribe, () => dialogs[0]);
}

function subscribe(update: () => void): () => void {
  updateHost = update;
  return () => {
    updateHost = undefined;
  };
}

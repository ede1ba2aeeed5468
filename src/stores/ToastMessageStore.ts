import type { ReactElement } from 'react';

import { defineStore } from './machinery/defineStore';

/** The one message of the app's own toast. */
export class ToastMessageStore {
  /** A text or a ready-made view; an empty text shows nothing. */
  toastMessage: string | ReactElement = '';

  constructor() {
    defineStore(this);
  }

  setToastMessage(message: string | ReactElement) {
    this.toastMessage = message;
  }
}

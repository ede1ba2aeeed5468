import type { ImageSourcePropType } from 'react-native';

import { defineStore } from './machinery/defineStore';

export interface InfoDialogState {
  /** A picture, or the name of a glyph. Without one the dialog shows its own. */
  readonly icon?: ImageSourcePropType | string;
  readonly title: string;
  readonly message: string;
  /** Text of the button, "Okay!" when it is empty. */
  readonly actionText: string;
  /** Runs when the dialog is closed. */
  readonly action?: () => void;
  readonly isVisible: boolean;
}

type DialogContent = Pick<InfoDialogState, 'title' | 'message'> & Partial<InfoDialogState>;
type Dialog = 'info' | 'error' | 'success';

const CLOSED: InfoDialogState = { title: '', message: '', actionText: '', isVisible: false };

/** A dialog opens only after the one before it, or a menu, has had time to close. */
const OPENING_DELAY = 300;

/** The three dialogs that any code can raise above every screen. */
export class InfoStore {
  info = CLOSED;
  error = CLOSED;
  success = CLOSED;

  constructor() {
    defineStore(this);
  }

  setInfo(content: DialogContent) {
    this.openLater('info', content);
  }

  setError(content: DialogContent) {
    this.openLater('error', content);
  }

  setSuccess(content: DialogContent) {
    this.openLater('success', content);
  }

  resetInfo() {
    this.info = CLOSED;
  }

  resetError() {
    this.error = CLOSED;
  }

  resetSuccess() {
    this.success = CLOSED;
  }

  private openLater(dialog: Dialog, content: DialogContent) {
    setTimeout(() => {
      this[dialog] = { ...CLOSED, ...content, isVisible: true };
    }, OPENING_DELAY);
  }
}

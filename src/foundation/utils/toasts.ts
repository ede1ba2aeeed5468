/*
 * Shows brief notices through the platform's toast, with one option preset per function.
 * `toastShort` sets none, leaving place and duration to `showToast`.
 */
import { showToast } from '#/platform/notices/toast';

export const toastBottom = (text: string) => showToast(text, { position: 'bottom' });
export const toastCenter = (text: string) => showToast(text, { position: 'centre' });
export const toastTop = (text: string) => showToast(text, { position: 'top' });
export const toastLong = (text: string) => showToast(text, { isLong: true });
export const toastShort = (text: string) => showToast(text);

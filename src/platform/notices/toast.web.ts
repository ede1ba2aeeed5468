/*
 * Draws toasts in a status region of the page. Calls are chained on one promise, so each toast
 * starts when the one before has faded and been removed.
 */
import { isRepeatedToast } from './isRepeatedToast';
import { addStatusRegion } from './statusRegion.web';
import type { ToastOptions } from './toast';

const SHORT = 2000;
const LONG = 3500;

const PLACE = { top: 'flex-start', centre: 'center', bottom: 'flex-end' };

const region = addStatusRegion('inset: 0; z-index: 10000; justify-content: center; padding: 64px 24px');
let lastToast = Promise.resolve();

/** Toasts are shown one after the other, as on the phone. */
export function showToast(text: string, options: ToastOptions = {}): void {
  // Repeats are dropped before they join the queue, so the quiet time counts from the call, not
  // from the showing.
  if (isRepeatedToast(text)) return;
  lastToast = lastToast.then(() => present(text, options));
}

async function present(text: string, { isLong = false, position = 'bottom' }: ToastOptions): Promise<void> {
  // All toasts share the region, so its alignment may change only when their turn comes.
  region.style.alignItems = PLACE[position];

  const toast = document.createElement('div');
  toast.textContent = text;
  toast.style.cssText = `
    max-width: 320px; padding: 12px 18px; border-radius: 22px; color: #fff; background: rgba(31, 42, 39, 0.94);
    box-shadow: 0 0 0 1px rgba(255, 255, 255, 0.4), 0 4px 16px rgba(0, 0, 0, 0.2); white-space: pre-line;
    font: 15px/20px SourceSansPro-Regular, sans-serif;`;
  region.append(toast);

  const hidden = { opacity: 0, transform: 'translateY(8px)' };
  const duration = isLong ? LONG : SHORT;
  const shown = { opacity: 1, transform: 'none' };
  // Offsets are shares of the duration: a short toast is fully visible from 0.075 to 0.875, which
  // is 150 ms to fade in and 250 ms to fade out.
  await toast.animate(
    [hidden, { ...shown, offset: 150 / duration }, { ...shown, offset: 1 - 250 / duration }, hidden],
    duration,
  ).finished;
  toast.remove();
}

/*
 * Shows messages as banners at the top of the page, stacked in one status region. A banner leaves
 * by a tap, which runs its callback, or by itself after six seconds in which the count starts only
 * once the page is visible.
 */
import { addStatusRegion } from '#/platform/notices/statusRegion.web';

interface Banner {
  title: string;
  body: string;
  onPress: () => void;
}

const SHOWN_MS = 6000;

const HIDDEN = { opacity: 0, transform: 'translateY(-16px)' };

/**
 * Its layer is one above that of the toasts, 10001 against 10000. The region ignores the pointer,
 * so each banner turns `pointer-events` on again for itself.
 */
const region = addStatusRegion(`
  inset: 0 0 auto; z-index: 10001; flex-direction: column; gap: 8px; align-items: center; padding: 12px;`);

/** Slides in at the top of the page, as a phone shows its notifications. It waits while nobody looks. */
export function showBanner({ title, body, onPress }: Banner): void {
  const banner = document.createElement('button');
  banner.style.cssText = `
    display: block; width: 100%; max-width: 400px; padding: 12px 16px; border: 0; border-radius: 16px;
    background: #fff; box-shadow: 0 8px 28px rgba(0, 0, 0, 0.22); text-align: start; cursor: pointer;
    font: 15px/20px SourceSansPro-Regular, sans-serif; color: #55605d; pointer-events: auto;`;
  banner.append(line('Quilmora', 'font-size: 12px; color: #00774f'));
  banner.append(
    line(title, 'font-family: SourceSansPro-SemiBold; color: #1f2a27'),
    line(body, 'white-space: pre-line'),
  );
  banner.onclick = () => {
    banner.remove();
    onPress();
  };

  region.append(banner);
  banner.animate([HIDDEN, {}], { duration: 220, easing: 'ease-out' });
  whenSeen(() => setTimeout(() => hide(banner), SHOWN_MS));
}

/**
 * Sets the text as `textContent`, so markup in a message appears as plain characters.
 */
function line(text: string, style: string): HTMLElement {
  const element = document.createElement('div');
  element.textContent = text;
  element.style.cssText = style;
  return element;
}

/**
 * In a hidden page the next visibility change can only be its becoming visible, so one event is
 * enough.
 */
function whenSeen(action: () => void): void {
  if (!document.hidden) action();
  else document.addEventListener('visibilitychange', action, { once: true });
}

/**
 * The banner is removed only after the animation has finished, or it would vanish without sliding
 * out.
 */
async function hide(banner: HTMLElement): Promise<void> {
  await banner.animate([{}, HIDDEN], { duration: 180, easing: 'ease-in' }).finished;
  banner.remove();
}

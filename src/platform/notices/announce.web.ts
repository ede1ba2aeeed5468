import { addStatusRegion } from './statusRegion.web';

const region = addStatusRegion('width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)');
let timer: ReturnType<typeof setTimeout> | undefined;

export function announce(text: string): void {
  // The same text counts as news only after an empty moment.
  region.textContent = '';
  clearTimeout(timer);
  timer = setTimeout(() => {
    region.textContent = text;
    // Otherwise it could still be read at the end of every later page.
    timer = setTimeout(() => (region.textContent = ''), 5000);
  }, 100);
}

import { addStatusRegion } from './statusRegion.web';

const region = addStatusRegion('width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)');

export function announce(text: string): void {
  // The same text counts as news only after an empty moment.
  region.textContent = '';
  setTimeout(() => (region.textContent = text), 100);
}

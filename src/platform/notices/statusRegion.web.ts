/** A layer over the page. Screen readers only speak what is added to a region that they already know. */
export function addStatusRegion(style: string): HTMLElement {
  const region = document.createElement('div');
  region.role = 'status';
  region.ariaLive = 'polite';
  region.style.cssText = `position: fixed; display: flex; pointer-events: none; ${style}`;
  document.body.append(region);
  return region;
}

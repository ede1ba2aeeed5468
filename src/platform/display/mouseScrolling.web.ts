import { ignoreClickAfterDrag } from './clickAfterDrag.web';

/** How far a mouse may move in a click. */
const CLICK_RADIUS = 6;

const scrollsSideways = (element: Element) =>
  element.scrollWidth > element.clientWidth && /auto|scroll/.test(getComputedStyle(element).overflowX);

function findRow(target: EventTarget | null): HTMLElement | undefined {
  let element = target instanceof Element && !target.closest('input, textarea') ? target : null;
  while (element && !scrollsSideways(element)) element = element.parentElement;
  return element instanceof HTMLElement ? element : undefined;
}

/** Lets a mouse drag rows sideways, as a finger does: many laptops have no other way to scroll them. */
export function followMouse(press: PointerEvent): void {
  const row = press.pointerType === 'mouse' && press.button === 0 ? findRow(press.target) : undefined;
  if (!row) return;
  const { scrollLeft } = row;
  const released = new AbortController();
  const options = { signal: released.signal };
  let isDragged = false;

  const move = ({ clientX }: PointerEvent) => {
    const distance = clientX - press.clientX;
    isDragged ||= Math.abs(distance) > CLICK_RADIUS;
    if (!isDragged) return;
    row.style.scrollSnapType = 'none';
    row.scrollLeft = scrollLeft - distance;
  };
  const release = () => {
    released.abort();
    row.style.scrollSnapType = '';
    if (isDragged) ignoreClickAfterDrag();
  };
  const prevent = (event: Event) => event.preventDefault();

  window.addEventListener('pointermove', move, options);
  window.addEventListener('pointerup', release, options);
  window.addEventListener('pointercancel', release, options);
  // Otherwise the browser drags the picture away, or marks the text.
  window.addEventListener('dragstart', prevent, options);
  window.addEventListener('selectstart', prevent, options);
}

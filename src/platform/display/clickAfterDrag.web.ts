/** A browser takes a mouse that is let go over the button on which it was pressed for a click, dragged or not. */
export function ignoreClickAfterDrag(): void {
  const ignore = (event: Event) => event.stopPropagation();
  window.addEventListener('click', ignore, { capture: true });
  setTimeout(() => window.removeEventListener('click', ignore, { capture: true }));
}

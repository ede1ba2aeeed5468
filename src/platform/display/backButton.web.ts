import type { BackNavigation } from './backButton';

const listeners: (() => boolean)[] = [];

export function onBackButton(listener: () => boolean): () => void {
  listeners.push(listener);
  return () => {
    const index = listeners.lastIndexOf(listener);
    if (index >= 0) listeners.splice(index, 1);
  };
}

/**
 * Makes the browser's back button the phone's. The page lies in the browser's history as often as there are screens
 * to go back to, and once more for what may be open above them. None of these entries has an address of its own.
 */
export function connectBackButton({ countSteps, goBack }: BackNavigation): () => void {
  const entry = () => (history.state as { entry?: number } | null)?.entry ?? 0;
  let isTrimming = false;
  let ownLength = history.length;

  function align() {
    if (isTrimming) return;
    const wanted = countSteps() + 1;
    // A frame that has changed its page has left entries behind, each of which would swallow a press.
    const kept = history.length > ownLength ? Math.min(wanted, Math.max(entry() - 1, 0)) : wanted;
    isTrimming = entry() > kept;
    if (isTrimming) goBackBy(entry() - kept);
    while (!isTrimming && entry() < wanted) history.pushState({ entry: entry() + 1 }, '');
    ownLength = history.length;
  }

  window.addEventListener('popstate', () => {
    const wasPressed = !isTrimming && entry() <= countSteps();
    isTrimming = false;
    if (wasPressed && !closeModal() && !listeners.toReversed().some((listener) => listener())) {
      if (countSteps() === 0) {
        history.back();
        return;
      }
      goBack();
    }
    align();
  });

  align();
  return align;
}

interface PageHistory {
  currentEntry: { index: number };
  entries: () => { key: string }[];
  traverseTo: (key: string) => void;
}

/** `history.go` also counts the entries of frames. The Navigation API, where there is one, doesn't. */
function goBackBy(count: number): void {
  const { navigation } = window as unknown as { navigation?: PageHistory };
  const target = navigation?.entries()[navigation.currentEntry.index - count];
  if (target) navigation.traverseTo(target.key);
  else history.go(-count);
}

/** Asks the topmost modal to close, as the Escape key does. One that is still opening or closing goes on. */
function closeModal(): boolean {
  if (!document.querySelector('[aria-modal=true]')) return false;
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  return true;
}

import type { ReactNode } from 'react';

/** A phone draws dialogs itself. */
export function DialogHost(): ReactNode {
  return null;
}

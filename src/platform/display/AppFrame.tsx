import type { PropsWithChildren } from 'react';

/** On a phone the app fills the window. */
export function AppFrame({ children }: PropsWithChildren) {
  return children;
}

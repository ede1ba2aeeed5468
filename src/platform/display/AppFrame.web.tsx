import { useEffect, type PropsWithChildren } from 'react';

import { followMouse } from './mouseScrolling.web';
import { FRAME_WIDTH } from './window.web';

/**
 * The page itself is the frame: with a transform it becomes what "fixed" elements are placed in, so modals, which
 * are drawn beside the app and not inside it, keep to the frame too.
 */
const PAGE_STYLE = `
  html {
    max-width: ${FRAME_WIDTH}px;
    margin: 0 auto;
    transform: translateX(0);
    background: #e8eeec;
  }
  body {
    background: #fff;
  }
  @media (min-width: ${FRAME_WIDTH + 1}px) {
    body {
      box-shadow: 0 0 32px rgba(9, 78, 55, 0.12);
    }
  }
`;

/**
 * Covered screens keep their layout and are left undrawn. A stack would take them out of the layout: their lists
 * measure nothing then, take all rows for visible and draw every one. Tabs would go on being drawn beneath the one
 * that is open, with all that moves in them.
 */
const COVERED_SCREENS = `
  [aria-hidden='true'][style*='background-color'][style*='display: none'] {
    display: flex !important;
    content-visibility: hidden;
  }
  [style*='z-index: -1'] > [aria-hidden='true'] {
    content-visibility: hidden;
  }
`;

const APP_STYLE = PAGE_STYLE + COVERED_SCREENS;

/** At most as wide as a phone, in the middle of the browser's window. */
export function AppFrame({ children }: PropsWithChildren) {
  useEffect(() => {
    window.addEventListener('pointerdown', followMouse);
    return () => window.removeEventListener('pointerdown', followMouse);
  }, []);
  return (
    <>
      <style href="app-frame" precedence="default">
        {APP_STYLE}
      </style>
      {children}
    </>
  );
}

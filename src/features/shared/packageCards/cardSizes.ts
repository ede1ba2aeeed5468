import { getWindowSize } from '#/platform/display/window';

/** As the window was when the app opened: cards keep their size when a phone is turned. */
const { width } = getWindowSize();

/** Of most cards in a row, so that the next one looks in from the side. */
export const CARD_WIDTH = Math.round(width * 0.8);

/** Of the place that is kept for cards while they load. */
export const CARD_ROW_HEIGHT = 454;

export const WINDOW_WIDTH = width;

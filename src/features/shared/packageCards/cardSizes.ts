import { getWindowSize } from '#/platform/display/window';

/** The window's width when the app opened. Cards keep their size when a phone is turned. */
const { width } = getWindowSize();

/** The width of most cards in a row, which leaves a part of the next one in sight. */
export const CARD_WIDTH = Math.round(width * 0.8);

/** The height of the place that is kept for cards while they load. */
export const CARD_ROW_HEIGHT = 454;

export const WINDOW_WIDTH = width;

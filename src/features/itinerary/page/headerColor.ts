/** The colour behind the status bar, the title and the tabs. */
export const HEADER_COLOR = 'primary011';

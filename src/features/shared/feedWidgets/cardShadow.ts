/** Lifts white cards off the white page. */
export const CARD_SHADOW = '0 1px 4px rgba(0, 0, 0, 0.2)';

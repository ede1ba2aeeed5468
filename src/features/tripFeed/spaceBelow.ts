/** The space between a card of the feed and the next. */
export const spaceBelow = { marginBottom: 24 };

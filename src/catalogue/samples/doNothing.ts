/**
 * An empty callback that takes no arguments and returns undefined.
 */
export const doNothing = () => {};

/** Words of the back end in a row; those that it left out leave no trace. */
export const joinKnown = (words: readonly (string | number | undefined)[], separator = ' ') =>
  words.filter((word) => word !== undefined && word !== '').join(separator);

/**
 * The props of a button that is on or off. Browsers allow `aria-selected` only on tabs and options, and Android
 * doesn't know `aria-pressed`, so each is told in its own way.
 */
export const toggleState = (isOn: boolean | undefined) => ({
  'aria-pressed': isOn,
  accessibilityState: { selected: isOn },
});

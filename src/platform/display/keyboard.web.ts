/** A browser does it by itself, and tells of presses on the field too. */
export function hideKeyboard(): void {}

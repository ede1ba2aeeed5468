export const FIELD_HEIGHT = 56;

/** The props that make an `Input` a field of the passenger form, which fills its place in a row. */
export const fieldLook = (hasError = false) =>
  ({
    animated: true,
    flex: 1,
    width: 'auto',
    // The same for all: two fields share a row equally only if their paddings are equal.
    paddingRight: 10,
    borderColor: hasError ? 'danger' : 'outline',
    backgroundColor: hasError ? 'red001' : 'surface',
    focusProps: { backgroundColor: 'surface' },
    isInvalid: hasError,
  }) as const;

export const FIELD_HEIGHT = 56;

/** The props that make an `Input` a field of the passenger form, which fills its place in a row. */
export const fieldLook = (hasError = false) =>
  ({
    animated: true,
    flex: 1,
    width: 'auto',
    borderColor: hasError ? 'danger' : 'outline',
    backgroundColor: hasError ? 'red001' : 'surface',
    focusProps: { backgroundColor: 'surface' },
    'aria-invalid': hasError,
  }) as const;

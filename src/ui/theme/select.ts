/*
 * Styles a dropdown in three forms, each under its own key: a popper list for the web, a bottom
 * sheet for mobile, and a drawer with pills. The forms share no values, so a colour or size has to
 * be changed in each.
 */
import type { LookTable } from './Look';

/**
 * A web option is 20 + 2 × 10 = 40 high. The popper's 300 less its own padding of 2 × 8 leaves
 * 284, so seven options fit whole and an eighth is cut off.
 */
export const select = {
  default: {
    webProps: {
      popperProps: { paddingVertical: 8, maxHeight: 300, borderRadius: 8, backgroundColor: 'white' },
      optionProps: {
        width: '100%',
        paddingHorizontal: 16,
        paddingVertical: 10,
        textProps: { fontSize: 13, lineHeight: 20, color: '#555555' },
      },
      hoverProps: { backgroundColor: '#EBE4F6', textProps: { color: '#7E50C3' } },
      activeProps: { textProps: { color: '#7E50C3' } },
    },
    mobileProps: {
      bottomSheetProps: {
        optionProps: {
          width: '100%',
          height: 40,
          paddingHorizontal: 16,
          paddingVertical: 20,
          textProps: { color: 'grey' },
        },
      },
      inputProps: { iconProps: { width: 18, height: 18, fill: 'grey' } },
    },
    drawerProps: {
      headerProps: { flexDirection: 'row-reverse', borderBottomWidth: 1 },
      titleProps: { marginLeft: 0, textProps: { fontSize: 17, fontWeight: '600' } },
      pillWrapperProps: { backgroundColor: 'green' },
      pillProps: {
        borderRadius: 100,
        backgroundColor: 'white',
        textProps: { fontSize: 13, lineHeight: 16, color: 'black' },
        iconProps: { iconProps: { fill: '#D8CAED' } },
      },
    },
  },
} as const satisfies LookTable;

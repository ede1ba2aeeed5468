/*
 * Styles a text input at rest, in focus and in two error states. Both error entries start from the
 * same base object as the default, so a change there reaches them unless they override the field.
 */
import { CONSTANT_primaryRegular } from '#/ui/tokens/fonts';

import type { LookTable } from './Look';

const plain = {
  height: 56,
  width: 280,
  paddingHorizontal: 16,
  borderRadius: 8,
  borderWidth: 1,
  borderColor: '#F2F2F2',
  backgroundColor: '#F2F2F2',
  outlineWidth: 0,
  inputProps: {
    width: '90%',
    fontFamily: CONSTANT_primaryRegular,
    fontSize: 15,
    lineHeight: 19,
    color: '#333333',
    placeholderTextColor: '#555555',
  },
  animatedPlaceholderProps: { top: 16, left: 16, fontSize: 14, lineHeight: 22, color: '#555555' },
  animatedInputProps: { marginTop: 0 },
  focusProps: {
    borderWidth: 1,
    borderColor: '#009E6A',
    animatedPlaceholderProps: { top: 8, left: 16, fontSize: 11, lineHeight: 16, color: '#555555' },
    animatedInputProps: { marginTop: 10 },
  },
} as const;

/**
 * Spreading is shallow: `errors` replaces `focusProps` whole, so its border, placeholder and input
 * values are all restated rather than merged with the base ones.
 */
export const input = {
  default: plain,
  errors: {
    ...plain,
    borderColor: '#EF435D',
    focusProps: {
      borderWidth: 1,
      borderColor: '#EF435D',
      animatedPlaceholderProps: { top: 8, left: 16, fontSize: 13, lineHeight: 16, color: '#555555' },
      animatedInputProps: { marginTop: 16 },
    },
  },
  // Being a getter, it builds a new object on each read, so two reads are never identical by
  // reference.
  get error() {
    return { ...plain, borderWidth: 1, borderColor: 'red015' } as const;
  },
} as const satisfies LookTable;

/*
 * Holds the look of the date picker in two sets under one variant. `mobileProps` carries the
 * colours, fonts and sizes of the parts; `webProps` is much shorter, mostly fixed sizes, and has
 * no entry for months, years or the chosen dates. `MonthGrid`, `YearList` and `RangeDisplay` read
 * parts of these names from the look they are given, so renaming a part here means renaming it
 * there.
 */
import type { Color } from '#/ui/primitives/StyleProps';
import { CONSTANT_primaryRegular, CONSTANT_primarySemiBold } from '#/ui/tokens/fonts';

import type { LookTable } from './Look';

/**
 * `as const` keeps 'underline' a literal type; a plain return would widen it to `string`.
 */
const underlined = (color: Color) =>
  ({ textDecorationLine: 'underline', textDecorationColor: color }) as const;

/**
 * Seven cells must fit in a row. On mobile, 7 × 14.25% is 99.75%, just short of the full width,
 * whereas 14.3% would come to 100.1% and push the seventh day to the next line. On the web, the
 * popper's 350 less 16 of padding on both sides leaves 318, and 7 × 44 is 308. Change a width or
 * the padding only with this sum in mind. The weight '600' picks the semi-bold family in
 * `useTextProps`, which then removes the weight.
 */
export const datePicker = {
  default: {
    mobileProps: {
      bottomSheetProps: { borderRadius: 8 },
      dayProps: { width: '14.25%', height: 44, borderRadius: 8, textProps: { color: '#777777' } },
      dateProps: {
        width: '14.25%',
        height: 44,
        borderRadius: 8,
        textProps: { variant: 'semiBold', fontWeight: '600', color: '#333333' },
        hoverStyle: { backgroundColor: '#E5F9F3' },
      },
      activeProps: { backgroundColor: '#00774F', textProps: { color: '#FFFFFF' } },
      inBetweenDateProps: { backgroundColor: '#E5F9F3' },
      monthProps: { textProps: { variant: 'semiBold', fontWeight: '600', fontSize: 17, color: '#555555' } },
      yearProps: { textProps: { variant: 'semiBold', fontWeight: '600', fontSize: 17, color: '#555555' } },
      headingProps: {
        paddingBottom: 2,
        borderBottomColor: '#555555',
        textProps: { variant: 'semiBold', fontWeight: '600', fontSize: 17, color: '#333333' },
        hoverStyle: underlined('#FFFFFF'),
      },
      iconProps: {
        alignItems: 'center',
        justifyContent: 'center',
        width: 36,
        height: 36,
        borderRadius: 8,
        svgProps: { width: 12, height: 12, fill: '#65656B' },
      },
      borderProps: { borderBottomWidth: 1, borderBottomColor: '#F0F0F0' },
      selectedDateDisplayProps: {
        backgroundColor: '#F2F2F2',
        textProps: {
          fontFamily: CONSTANT_primarySemiBold,
          fontSize: 14,
          lineHeight: 18,
          color: 'primary004',
        },
        placeHolderProps: { color: 'neutral007' },
        separatorProps: {
          marginHorizontal: 4,
          fontFamily: CONSTANT_primaryRegular,
          fontSize: 14,
          lineHeight: 18,
          color: 'neutral006',
        },
      },
      buttonProps: { loadingText: 'Loading' },
      errorProps: {
        backgroundColor: '#FAC7CE',
        textProps: { fontFamily: CONSTANT_primaryRegular, fontSize: 13, lineHeight: 16, color: '#A72F41' },
      },
    },
    webProps: {
      popperProps: { width: 350, padding: 16, borderRadius: 12, backgroundColor: '#FFFFFF' },
      dayProps: { width: 44, height: 44 },
      dateProps: { width: 44, height: 44 },
      activeProps: { width: 44, height: 44 },
      inBetweenDateProps: { width: 44, height: 44 },
      headingProps: { textProps: { color: '#555555' }, hoverStyle: underlined('#000000') },
      iconProps: { width: 36, height: 36, svgProps: { width: 14, height: 14, fill: '#333333' } },
    },
  },
} as const satisfies LookTable;

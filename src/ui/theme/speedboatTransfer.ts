/*
 * Styles a speedboat transfer card in four looks. Shared fragments supply the frame, the text, the
 * inclusion list and the warning strip, and each look spreads or places them and adds its own
 * parts. Since the looks point at the same fragment objects, an edit to a fragment reaches each
 * look that uses it.
 */
import type { LookTable } from './Look';

/**
 * The thin frame of every look but `banner`, which sets the border width to 0 instead.
 */
const card = { borderWidth: 1, borderColor: '#F0F0F0' } as const;

/**
 * Spread, not placed, because each look adds at least an inclusion list beside these fields, and
 * `hotel` and `alternate` add more.
 */
const content = {
  padding: 16,
  titleProps: { variant: 'semiBold', fontWeight: '600', fontSize: 17, lineHeight: 21, color: '#333333' },
  textProps: { color: '#333333' },
} as const;

/**
 * Stacks the items in a column. `alternate` spreads it and sets the direction to `row` afterwards;
 * the override would be lost if it came before the spread.
 */
const inclusions = {
  flexDirection: 'column',
  inclusionItemProps: { inclusionTextProps: { color: '#333333' } },
  inclusionIconProps: { fill: '#AAAAAA' },
} as const;

/**
 * Used whole by `default` and `hotel`. `banner` writes its own green strip without modal styles,
 * and `alternate` has no strip. In the modal list the icon is a 4 by 4 dot whose radius makes it a
 * circle, and `flex-start` holds it at the top when the item's text runs over several lines.
 */
const warningStrip = {
  backgroundColor: '#FFE8D3',
  infoTextProps: { color: '#806519' },
  infoIconProps: { fill: '#806519' },
  infoReadMoreProps: { variant: 'semiBold', color: '#806519' },
  modalProps: {
    headingProps: { headingTextProps: { variant: 'semiBold' } },
    modalTitleProps: { variant: 'semiBold', color: '#333333' },
    modalItemProps: {
      flexWrap: 'wrap',
      modalItemTextProps: { fontSize: 15, lineHeight: 22, color: '#333333' },
      modalItemIconProps: {
        alignSelf: 'flex-start',
        width: 4,
        height: 4,
        borderRadius: 4,
        backgroundColor: '#D4D4D4',
      },
    },
  },
} as const;

/**
 * Shape only. The rise and the fall of a price each bring their own background and text colours,
 * red and green, inside `priceDiffProps`.
 */
const chip = { paddingHorizontal: 8, paddingVertical: 6, borderRadius: 6 } as const;

/**
 * Only `alternate` carries price styles: it sets the price apart with a top line, inset by 16 on
 * both sides to line up with the content's padding of 16.
 */
export const speedboatTransfer = {
  default: {
    ...card,
    imageProps: { height: 148 },
    contentProps: { ...content, inclusionProps: inclusions },
    infoProps: warningStrip,
  },
  banner: {
    borderWidth: 0,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
    imageProps: { height: 240, borderTopLeftRadius: 0, borderTopRightRadius: 0 },
    contentProps: { ...content, inclusionProps: inclusions },
    infoProps: {
      backgroundColor: '#D0F4E5',
      infoTextProps: { color: '#006342' },
      infoIconProps: { fill: '#006342' },
    },
  },
  hotel: {
    ...card,
    imageProps: { height: 148 },
    contentProps: {
      ...content,
      pillProps: {
        alignSelf: 'flex-start',
        backgroundColor: '#E5F9F3',
        pillTextProps: { variant: 'semiBold', color: '#00774F' },
      },
      textListProps: {
        fontSize: 14,
        lineHeight: 18,
        color: '#333333',
        textListSeparatorProps: { color: '#D4D4D4' },
      },
      inclusionProps: inclusions,
    },
    infoProps: warningStrip,
  },
  alternate: {
    ...card,
    imageProps: { height: 148 },
    contentProps: {
      ...content,
      inclusionProps: { ...inclusions, flexDirection: 'row' },
      priceProps: {
        marginHorizontal: 16,
        paddingVertical: 16,
        borderTopWidth: 1,
        borderTopColor: '#F0F0F0',
        leftSectionProps: { leftSectionTextProps: { fontSize: 14, lineHeight: 16, color: '#333333' } },
        priceDiffProps: {
          ...chip,
          priceIncreaseProps: {
            backgroundColor: '#FDECEF',
            priceIncreaseTextProps: { fontSize: 14, lineHeight: 18, color: '#A72F41' },
            priceIncreaseTextBoldProps: { variant: 'semiBold', fontWeight: '600', color: '#A72F41' },
            priceIncreaseIconProps: { width: 14, height: 14, fill: '#A72F41' },
          },
          priceDecreaseProps: {
            backgroundColor: '#E5F9F3',
            priceDecreaseTextProps: { fontSize: 14, lineHeight: 14, color: '#00774F' },
            priceDecreaseTextBoldProps: { variant: 'semiBold', fontWeight: '600', color: '#00774F' },
            priceDecreaseIconProps: { width: 14, height: 18, fill: '#00774F' },
          },
        },
      },
    },
  },
} as const satisfies LookTable;

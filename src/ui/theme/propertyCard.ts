/*
 * Styles a horizontal property card made of an image, a details section and a price section. Both
 * looks are assembled from the same three fragments and add only the image box and the colours of
 * the resort name and the price.
 */
import type { LookTable } from './Look';

/**
 * The height of 220 is repeated by the image of the `dark` look, so change the two together.
 */
const card = {
  height: 220,
  borderRadius: 12,
  backgroundColor: '#FFFFFF',
  shadowOffset: { width: 0, height: 2 },
  shadowRadius: 12,
  shadowColor: 'rgba(31, 38, 61, 0.11)',
} as const;

/**
 * Holds no width or resort style; each look adds those after the spread.
 */
const details = {
  detailsTextProps: { fontSize: 14, lineHeight: 20, color: '#666' },
  dotProps: { width: 4, height: 4, borderRadius: 4 },
  roomTextProps: { fontSize: 14, lineHeight: 20 },
  roomCountProps: { fontSize: 11, lineHeight: 12 },
} as const;

/**
 * The price's own style is left out because its colour differs per look.
 */
const prices = {
  width: '25%',
  borderLeftWidth: 1,
  borderLeftColor: '#F0F0F0',
  cancellationTextProps: { fontSize: 13, lineHeight: 15, color: '#00B277' },
  checkInTextProps: { fontSize: 10, lineHeight: 12, color: '#00B277' },
  discountProps: { width: 64, height: 19, backgroundColor: '#EF435D' },
  strikedTextProps: { fontSize: 15, lineHeight: 19, color: '#777777' },
  paxTextProps: { fontSize: 11, lineHeight: 18 },
  ctaProps: {
    width: 144,
    height: 40,
    borderRadius: 12,
    backgroundColor: '#00C684',
    textProps: { numberOfLines: 1, fontSize: 12, lineHeight: 20, color: '#FFFFFF' },
  },
} as const;

/**
 * The `default` columns take 30% + 45% + 25% = 100% of the row, so widening one means narrowing
 * another. In `dark` the image is 360 wide instead of a percentage.
 */
export const propertyCard = {
  default: {
    ...card,
    imageProps: { width: '30%' },
    detailsSectionProps: {
      ...details,
      width: '45%',
      resortProps: { fontSize: 20, lineHeight: 25, color: '#333333' },
    },
    priceSectionProps: { ...prices, priceProps: { fontSize: 20, lineHeight: 18, color: '#000000' } },
  },
  dark: {
    ...card,
    imageProps: { width: 360, height: 220, borderTopLeftRadius: 12, borderBottomLeftRadius: 12 },
    detailsSectionProps: {
      ...details,
      width: '45%',
      resortProps: { fontSize: 20, lineHeight: 25, color: '#FFFFFF' },
    },
    priceSectionProps: { ...prices, priceProps: { fontSize: 20, lineHeight: 18, color: '#FFFFFF' } },
  },
} as const satisfies LookTable;

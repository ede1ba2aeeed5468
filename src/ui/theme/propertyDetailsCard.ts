/*
 * Styles a property details card in a stacked look and a wide one. Small constants build on each
 * other, from font to heading to whole section, and both looks draw on them, so an edit to a
 * constant usually shows in several places. Where a section needs another colour, it spreads the
 * constant and overrides that one field. The two looks are otherwise separate: values written
 * inline in one have to be changed in the other by hand.
 */
import { CONSTANT_primaryRegular, CONSTANT_primarySemiBold } from '#/ui/tokens/fonts';

import type { LookTable } from './Look';

/**
 * Names the font family as well as the variant and the weight; the headings, resort names and
 * button labels spread all three and then add size and colour.
 */
const semiBold = { variant: 'semiBold', fontFamily: CONSTANT_primarySemiBold, fontWeight: '600' } as const;
/**
 * Sets the family alone, so size, line height and colour must come from the object that spreads
 * it.
 */
const regular = { fontFamily: CONSTANT_primaryRegular } as const;

/**
 * Both looks use this same object, including its fixed width of 350. Items that don't fit in that
 * width wrap onto a new row.
 */
const amenities = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  width: 350,
  amenitiesItemProps: {},
  amenitiesIconProps: { width: 18, height: 18, fill: 'rgba(0, 0, 0, 0.5)' },
  amenitiesTextProps: { ...regular, fontSize: 14, lineHeight: 18, color: '#333333' },
} as const;

/**
 * Text and icon share one colour, so the link reads as a unit; keep the two values equal.
 */
const viewMore = {
  viewMoreTextProps: { ...semiBold, fontSize: 14, lineHeight: 18, color: '#333333' },
  viewMoreIconProps: { width: 14, height: 14, fill: '#333333' },
} as const;

/**
 * The frame of the three inclusion sections in `default`. The `desktop` section doesn't use it:
 * there a green fill and rounded corners take the place of the top line.
 */
const block = { borderTopWidth: 1, borderTopColor: '#F0F0F0', backgroundColor: '#FFFFFF' } as const;
/**
 * The honeymoon section spreads this and swaps the colour for `pink001`; the other sections use it
 * unchanged.
 */
const heading = { ...semiBold, fontSize: 15, lineHeight: 22, color: '#00774F' } as const;
/**
 * The fill equals the heading colour, and the honeymoon section overrides both together to keep
 * them matched.
 */
const tick = { width: 15, height: 15, fill: '#00774F' } as const;
/**
 * The minimum height exceeds one line, so a one-line entry takes 25 rather than 22, while two
 * lines take 2 × 22 = 44 and the minimum no longer matters.
 */
const entry = {
  ...regular,
  maxWidth: 280,
  minHeight: 25,
  fontSize: 14,
  lineHeight: 22,
  color: '#333333',
} as const;
/**
 * The family has to follow the spread, since `entry` already carries the regular one and the last
 * value wins.
 */
const viewMoreEntries = { ...entry, fontFamily: CONSTANT_primarySemiBold } as const;

/**
 * The button of a card that is not yet chosen, in both looks. The active button of `desktop`
 * repeats its 106 by 40 size and radius 8, so choosing a card there doesn't shift the layout; a
 * new size belongs in both places.
 */
const select = {
  width: 106,
  height: 40,
  borderRadius: 8,
  borderWidth: 1,
  borderColor: '#00C684',
  backgroundColor: '#FFFFFF',
  ctaTextProps: { ...semiBold, fontSize: 14, lineHeight: 17, color: '#00C684', textAlign: 'center' },
} as const;

/**
 * Draws a tilted mark with lines above and below only. The borders count towards the height, so 38
 * − 2 × 2.5 = 33 is left inside: enough for one text line of 17, not for two. It has no border
 * colour; the active and sold-out buttons of `default` each add one.
 */
const stamp = {
  width: 76,
  height: 38,
  borderRadius: 0,
  borderTopWidth: 2.5,
  borderBottomWidth: 2.5,
  transform: [{ rotate: '-16deg' }],
} as const;

/**
 * Carries no colour either. Each user sets it to the same value as the stamp's border, so the pair
 * must be changed together.
 */
const stampText = {
  fontFamily: CONSTANT_primarySemiBold,
  fontWeight: '700',
  fontSize: 15,
  lineHeight: 17,
  letterSpacing: 0.03,
  textTransform: 'uppercase',
} as const;

/**
 * In `default` the price row is split 60% to 40% between the price and the button. `desktop` gives
 * no widths there and has a special inclusion section only.
 */
export const propertyDetailsCard = {
  default: {
    width: '100%',
    borderRadius: 12,
    backgroundColor: '#FFFFFF',
    shadowOffset: { width: 3, height: 3 },
    shadowOpacity: 0.2,
    shadowRadius: 12,
    imageSectionProps: {
      imageProps: {
        width: '100%',
        height: 148,
        borderTopLeftRadius: 12,
        borderTopRightRadius: 12,
        imageCountProps: { ...regular, fontSize: 13, lineHeight: 17 },
      },
    },
    detailsSectionProps: {
      paddingHorizontal: 16,
      resortProps: { ...semiBold, paddingTop: 12, fontSize: 17, lineHeight: 25, color: '#333333' },
      amenitiesProps: amenities,
      viewMoreProps: viewMore,
    },
    specialInclusionProps: {
      ...block,
      specialInclusionHeadingProps: heading,
      specialInclusionIconProps: tick,
      specialInclusionTextProps: entry,
      specialInclusionViewMoreTextProps: viewMoreEntries,
    },
    honeymoonInclusionProps: {
      ...block,
      honeymoonInclusionHeadingProps: { ...heading, color: 'pink001' },
      honeymoonInclusionIconProps: { ...tick, fill: 'pink001' },
      honeymoonInclusionTextProps: { ...entry, color: 'neutral007' },
      honeymoonInclusionViewMoreTextProps: { ...viewMoreEntries, color: 'neutral007' },
    },
    standardInclusionProps: {
      ...block,
      standardInclusionHeadingProps: heading,
      standardInclusionIconProps: tick,
      standardInclusionTextProps: entry,
      standardInclusionViewMoreTextProps: viewMoreEntries,
    },
    priceSectionProps: {
      minHeight: 122,
      borderBottomWidth: 1,
      borderBottomColor: '#F0F0F0',
      leftSectionProps: {
        width: '60%',
        priceTextProps: {
          fontFamily: CONSTANT_primarySemiBold,
          fontWeight: '700',
          fontSize: 17,
          lineHeight: 22,
          color: '#333333',
        },
        inclusionTextProps: { ...regular, fontSize: 14, lineHeight: 17, color: '#333333' },
      },
      ctaSectionProps: {
        alignItems: 'flex-end',
        width: '40%',
        ctaProps: select,
        activeCtaProps: {
          ...stamp,
          borderColor: '#00774F',
          activeCtaTextProps: { ...stampText, color: '#00774F' },
        },
        soldOutCtaProps: {
          ...stamp,
          borderColor: '#AAAAAA',
          soldOutCtaTextProps: { ...stampText, color: '#AAAAAA' },
        },
      },
    },
  },
  // The wide layout.
  desktop: {
    minHeight: 236,
    padding: 24,
    borderWidth: 1,
    borderColor: '#F0F0F0',
    borderRadius: 12,
    imageSectionProps: { width: '30%', imageProps: { height: 188, borderRadius: 8 } },
    detailsSectionProps: {
      paddingLeft: 32,
      resortProps: { ...semiBold, fontSize: 20, lineHeight: 25, color: '#333333' },
      amenitiesProps: amenities,
      viewMoreProps: viewMore,
    },
    specialInclusionProps: {
      borderRadius: 12,
      backgroundColor: '#D0F4E5',
      specialInclusionHeadingProps: heading,
      specialInclusionIconProps: tick,
      specialInclusionTextProps: entry,
      specialInclusionViewMoreTextProps: viewMoreEntries,
    },
    priceSectionProps: {
      paddingLeft: 32,
      leftSectionProps: {
        priceTextProps: {
          fontFamily: CONSTANT_primarySemiBold,
          fontWeight: '700',
          fontSize: 17,
          lineHeight: 22,
          color: '#333333',
        },
        inclusionTextProps: { ...regular, fontSize: 14, lineHeight: 17, color: '#333333' },
      },
      ctaSectionProps: {
        ctaProps: select,
        activeCtaProps: {
          width: 106,
          height: 40,
          borderRadius: 8,
          backgroundColor: '#00C684',
          activeCtaTextProps: { fontSize: 14, lineHeight: 17, color: '#FFFFFF' },
        },
      },
    },
  },
} as const satisfies LookTable;

/*
 * Holds the looks of a card in three variants, as nested parts that each style one element inside
 * it. `transfer` and `add` set the shadow's opacity to 0, for which `toBoxShadow` returns no
 * shadow.
 */
import { CONSTANT_primarySemiBold } from '#/ui/tokens/fonts';

import type { LookTable } from './Look';

/**
 * Shared by `default` and `transfer`, so a change here shows in both. `as const` keeps the literal
 * types, which a separate constant would otherwise widen to `string`.
 */
const picture = {
  backgroundColor: 'neutral001',
  pillContainerProps: { pillProps: { textProps: { fontSize: 12, lineHeight: 15, color: '#FFEBD9' } } },
} as const;

/**
 * `satisfies` checks the table but keeps its exact keys, from which `VariantName` can list the
 * variants.
 */
export const activityOverviewCard = {
  default: {
    borderRadius: 12,
    backgroundColor: 'neutral001',
    shadowColor: 'rgba(20, 112, 86, 0.08)',
    imageContainerProps: picture,
    contentProps: {
      backgroundColor: 'neutral001',
      titleProps: { variant: 'semiBold', titleIconProps: { fill: '#777777' } },
    },
  },
  transfer: {
    justifyContent: 'flex-end',
    shadowOpacity: 0,
    imageContainerProps: picture,
    contentProps: {
      titleProps: { variant: 'semiBold', color: '#824D12', titleIconProps: { fill: 'primary004' } },
      contentTextProps: { color: '#875012' },
      contentIconContainerProps: { backgroundColor: '#F8EBCE', contentIconProps: { fill: '#875012' } },
    },
  },
  add: {
    justifyContent: 'flex-end',
    height: 250,
    borderRadius: 12,
    shadowOpacity: 0,
    contentProps: {
      titleProps: { variant: 'semiBold', color: '#824D12' },
      ctaProps: {
        backgroundColor: '#00C684',
        ctaIconProps: { fill: 'neutral001' },
        textProps: { fontFamily: CONSTANT_primarySemiBold, color: 'neutral001' },
      },
    },
  },
} as const satisfies LookTable;

/*
 * Hands useCardLook the resort card theme, the variant and ten part props picked from the card, so
 * that no other card prop reaches it. Each part keeps its name, except strikedTextProps, which is
 * filled from the card's strikedPriceProps.
 */
import { useCardLook } from '#/ui/kit/useCardLook';
import type { VariantName } from '#/ui/primitives/useVariantProps';
import { resortCard } from '#/ui/theme/resortCard';

import type { ResortCardProps } from './ResortCardProps';

/** The variant's box and parts, with the parts that the caller gives laid over them. */
export function useResortCardLook(variant: VariantName<typeof resortCard>, card: ResortCardProps) {
  return useCardLook(resortCard, variant, {
    cancellationTextProps: card.cancellationTextProps,
    datelineProps: card.datelineProps,
    deadlineProps: card.deadlineProps,
    destinationProps: card.destinationProps,
    detailsTextProps: card.detailsTextProps,
    discountProps: card.discountProps,
    priceProps: card.priceProps,
    resortProps: card.resortProps,
    strikedTextProps: card.strikedPriceProps,
    tripAdvisorProps: card.tripAdvisorProps,
  });
}

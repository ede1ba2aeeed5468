/*
 * Gives DealCard a plain cover picture, without the gradient of ResortCardDark, along with the
 * looks for its variant.
 */
import { CoverPicture } from './CoverPicture';
import { DealCard } from './DealCard';
import type { ResortCardProps } from './ResortCardProps';
import { useResortCardLook } from './useResortCardLook';

/** A resort deal in white. */
export function ResortCardLightV1({ variant = 'lightV1', ...deal }: ResortCardProps) {
  const { box, parts } = useResortCardLook(variant, deal);
  return (
    <DealCard
      deal={deal}
      picture={<CoverPicture {...deal} look={parts.imageProps} />}
      box={box}
      looks={parts}
    />
  );
}

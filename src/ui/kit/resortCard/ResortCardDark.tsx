/*
 * Adds a gradient to the cover picture and leaves the rest of the layout to DealCard.
 */
import { StyleSheet } from 'react-native';

import { LinearGradient } from '#/ui/kit/LinearGradient';

import { CoverPicture } from './CoverPicture';
import { DealCard } from './DealCard';
import type { ResortCardProps } from './ResortCardProps';
import { useResortCardLook } from './useResortCardLook';

/** A resort deal whose name lies over its picture. */
export function ResortCardDark({ variant = 'default', ...deal }: ResortCardProps) {
  const { box, parts } = useResortCardLook(variant, deal);
  // The order sets the layers: the gradient darkens the picture, and the texts that DealCard
  // renders afterwards lie above both.
  const picture = (
    <>
      <CoverPicture {...deal} look={parts.imageProps} />
      <LinearGradient {...StyleSheet.absoluteFill} colors={['transparent', '#000000']} />
    </>
  );
  return <DealCard deal={deal} picture={picture} box={box} looks={parts} />;
}

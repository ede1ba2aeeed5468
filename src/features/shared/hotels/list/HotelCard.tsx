import { useState } from 'react';

import { ResortCard } from '#/ui/kit/resortCard/ResortCard';
import { Icon } from '#/ui/primitives/Icon';
import { Text } from '#/ui/primitives/Text';

import type { HotelCardModel } from './mapHotelCards';

interface HotelCardProps {
  card: HotelCardModel;
  /** Makes the card dark, for exclusive hotels. */
  isTop?: boolean;
  /** A text that follows the price, such as "/night". */
  paxDetails?: string;
  /** Shows only one picture, for a card in a row that is swiped itself. */
  isStill?: boolean;
  /** Whether the list is being scrolled. */
  isMoving?: boolean;
  onPress: () => void;
}

export function HotelCard({
  card,
  isTop,
  paxDetails,
  isStill = false,
  isMoving = false,
  onPress,
}: HotelCardProps) {
  const { hotelData, images, location, cancellationBeforeText, ...texts } = card;
  const { sliderKey, onSlide } = useSliderReset(card);
  const hasRested = useHasRested(card, isMoving);
  const pictures = isStill ? images.slice(0, 1) : images;
  const color = isTop ? 'textInverse' : 'textPrimary';
  const stars = hotelData.stars ? (
    <Text key="stars" flexShrink={0} color={color}>
      {hotelData.stars} <Icon name="Star" aria-label="star" width={12} fill={color} /> hotel
    </Text>
  ) : null;

  return (
    <ResortCard
      key={sliderKey}
      variant={isTop ? 'darkV1' : 'lightV3'}
      {...texts}
      images={pictures.map((image) => ({ image, onPress }))}
      imageProps={
        isTop ? undefined : { showImageCount: false, isStill: isStill || !hasRested, onChange: onSlide }
      }
      detailsText={[stars, location]}
      checkIn={cancellationBeforeText}
      paxDetails={paxDetails}
      onPress={onPress}
    />
  );
}

/**
 * Whether the list has stood still since the card was shown. Mounting a slider for a card that only flies by
 * would cost the list frames.
 */
function useHasRested(card: HotelCardModel, isMoving: boolean) {
  const [rested, setRested] = useState<HotelCardModel>();
  if (!isMoving && rested !== card) setRested(card);
  return rested === card;
}

/**
 * Gives the slider a new key when the list reuses the card for another hotel, if its pictures were swiped.
 */
function useSliderReset(card: HotelCardModel) {
  const [{ sliderKey, swiped }, setSlider] = useState<{ sliderKey: number; swiped?: HotelCardModel }>({
    sliderKey: 0,
  });
  if (swiped && swiped !== card) setSlider({ sliderKey: sliderKey + 1 });
  const onSlide = (index: number) => {
    if (index > 0 && !swiped) setSlider({ sliderKey, swiped: card });
  };
  return { sliderKey, onSlide };
}

import { useState } from 'react';

import { ResortCard } from '#/ui/kit/resortCard/ResortCard';
import { Icon } from '#/ui/primitives/Icon';
import { Text } from '#/ui/primitives/Text';

import type { HotelCardModel } from './mapHotelCards';

interface HotelCardProps {
  card: HotelCardModel;
  /** Exclusive hotels have a dark card. */
  isTop?: boolean;
  /** Follows the price, as "/night". */
  paxDetails?: string;
  /** Shows one picture, as in a rail, which is swiped itself. */
  isStill?: boolean;
  /** Its list is being scrolled. */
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
      {hotelData.stars} <Icon name="Star" width={12} fill={color} /> hotel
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

/** False for a card that has only flown by so far. Mounting a slider for it would cost the list frames. */
function useHasRested(card: HotelCardModel, isMoving: boolean) {
  const [rested, setRested] = useState<HotelCardModel>();
  if (!isMoving && rested !== card) setRested(card);
  return rested === card;
}

/** The list reuses a card for other hotels. One whose pictures were swiped has to start afresh then. */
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

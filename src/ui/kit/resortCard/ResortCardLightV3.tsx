/*
 * Places an image slider with badges above the words and the price of a hotel. The shared
 * HotelText and HotelPrice sit in a pressable box below the slider, so swiping through the
 * pictures doesn't compete with a press on the card.
 */
import { MiniImageSlider } from '#/ui/kit/MiniImageSlider';
import { PressableBox } from '#/ui/kit/PressableBox';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';

import { HotelBadges } from './HotelBadges';
import { HotelPrice } from './HotelPrice';
import { HotelText } from './HotelText';
import type { ResortCardProps } from './ResortCardProps';
import { useResortCardLook } from './useResortCardLook';

/** A hotel with pictures to swipe through. */
export function ResortCardLightV3({ variant = 'lightV3', ...hotel }: ResortCardProps) {
  const { box, parts } = useResortCardLook(variant, hotel);
  // For the slider later props win: the defaults here give way to the theme, and the theme to the
  // hotel's own imageProps. That is how HotelCardWrapper turns off the image count with
  // showImageCount false. overflow follows box, so the corners of the slider are clipped to the
  // card whatever the look says.
  return (
    <Column {...box} overflow="hidden">
      <Box>
        <MiniImageSlider
          images={hotel.images}
          borderRadius={0}
          backgroundColor="divider"
          showArrow
          showImageCount
          scrollEnabled={hotel.scrollEnabled}
          rightArrowProps={{ top: '41%', backgroundColor: 'transparent' }}
          {...parts.imageProps}
          {...hotel.imageProps}
        />
        <HotelBadges {...hotel} looks={parts} />
      </Box>
      <PressableBox flexGrow={1} onPress={hotel.onPress}>
        <Column flexGrow={1} marginBottom={12} {...parts.dealCardProps}>
          <HotelText hotel={hotel} looks={parts} nameLines={1} />
        </Column>
        <Box {...parts.dividerProps} />
        <HotelPrice hotel={hotel} looks={parts} />
      </PressableBox>
    </Column>
  );
}

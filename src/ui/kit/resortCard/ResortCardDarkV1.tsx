/*
 * Builds a hotel card from a shaded cover picture, with badges and the hotel's words on it, and a
 * price row below. useResortCardLook supplies the style of the picture box and of the parts, which
 * the shared components HotelBadges, HotelText and HotelPrice then receive.
 */
import { StyleSheet } from 'react-native';

import { LinearGradient } from '#/ui/kit/LinearGradient';
import { pickStyle } from '#/ui/kit/pickStyle';
import { PressableBox } from '#/ui/kit/PressableBox';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';

import { CoverPicture } from './CoverPicture';
import { HotelBadges } from './HotelBadges';
import { HotelPrice } from './HotelPrice';
import { HotelText } from './HotelText';
import type { ResortCardProps } from './ResortCardProps';
import { useResortCardLook } from './useResortCardLook';

/** Dark from where the name begins, which has to be readable on a bright sky too. */
const SHADE = {
  colors: ['rgba(17, 33, 46, 0)', 'rgba(17, 33, 46, 0.7)', '#11212E'],
  locations: [0.2, 0.55, 1],
} as const;

/** A hotel that stands out: its name lies over its picture. */
export function ResortCardDarkV1({ variant = 'darkV1', onPress, ...hotel }: ResortCardProps) {
  const { box, parts } = useResortCardLook(variant, hotel);
  // The whole card is one pressable, footer included, which is why onPress is taken out of the
  // hotel's props. Badges and words are children of the gradient, so the shade lies behind them
  // and not over them.
  return (
    <PressableBox {...pickStyle(hotel)} onPress={onPress}>
      <Box {...box}>
        <CoverPicture {...hotel} look={parts.imageProps} />
        <LinearGradient {...StyleSheet.absoluteFill} {...SHADE}>
          <HotelBadges {...hotel} looks={parts} />
          <Column position="absolute" {...parts.dealCardProps}>
            <HotelText hotel={hotel} looks={parts} nameLines={2} />
          </Column>
        </LinearGradient>
      </Box>
      <HotelPrice hotel={hotel} looks={parts} />
    </PressableBox>
  );
}

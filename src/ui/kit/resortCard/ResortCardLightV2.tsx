/*
 * Shows a hotel as a pressable cover picture with name, facts, room and amenities over it, and a
 * footer with the cancellation text and the price per night. It arranges these itself instead of
 * using HotelText and HotelPrice, and shares CoverPicture and PriceBefore with other cards. The
 * footer lies outside the pressable part, so a press there doesn't call onPress.
 */
import { DotSeparated } from '#/ui/kit/DotSeparated';
import { pickStyle } from '#/ui/kit/pickStyle';
import { PressableBox } from '#/ui/kit/PressableBox';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { IconLabel } from '#/ui/primitives/IconLabel';
import { Pill } from '#/ui/primitives/Pill';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import { CoverPicture } from './CoverPicture';
import { PriceBefore } from './PriceBefore';
import type { ResortCardProps } from './ResortCardProps';
import { useResortCardLook } from './useResortCardLook';

/** A hotel with what it offers. */
export function ResortCardLightV2({ variant = 'lightV2', onPress, ...hotel }: ResortCardProps) {
  const { box, parts } = useResortCardLook(variant, hotel);
  // Defaults to an empty list, as both its length and its items are read below.
  const { aminities = [], starCount, tripAdvisorReview } = hotel;
  // The words sit 35 above the lower edge with up to three amenities and 10 with four or more;
  // bottom follows the spread so that the theme can't replace it. The text of an amenity is also
  // its key, so it has to be unique within a hotel. The amenity's Icon is renamed so as not to
  // shadow the imported Icon. "/night" is fixed here and doesn't come from paxDetails.
  return (
    <Column {...pickStyle(hotel)}>
      <PressableBox {...box} onPress={onPress}>
        <CoverPicture {...hotel} look={parts.imageProps} />
        <Column position="absolute" {...parts.dealCardProps} bottom={aminities.length > 3 ? 10 : 35}>
          <Text numberOfLines={1} {...parts.resortProps}>
            {hotel.resort}
          </Text>
          <DotSeparated
            gap={6}
            items={[
              tripAdvisorReview ? (
                <Pill
                  icon="TripAdvisor"
                  iconProps={parts.tripAdvisorIconProps}
                  text={tripAdvisorReview}
                  textProps={parts.tripAdvisorTextProps}
                  {...parts.tripAdvisorProps}
                />
              ) : null,
              hotel.location,
              starCount ? (
                <Text {...parts.detailsTextProps}>
                  {starCount} <Icon name="Star" aria-label="star" {...parts.detailsIconProps} /> hotel
                </Text>
              ) : null,
            ]}
            textProps={{ numberOfLines: 1, ...parts.detailsTextProps }}
            dotProps={parts.dotProps}
          />
          <Text numberOfLines={1} marginTop={10} {...parts.roomTextProps}>
            {hotel.room}
          </Text>
          <Row columnGap={12} rowGap={4} marginTop={6} {...parts.amenitiesProps}>
            {aminities.map(({ Icon: icon, text }) => (
              <IconLabel
                key={text}
                icon={icon}
                label={text}
                iconProps={parts.amenitiesIconProps}
                labelProps={parts.amenitiesTextProps}
                {...parts.amenitiesItemProps}
              />
            ))}
          </Row>
        </Column>
      </PressableBox>
      <Box {...parts.footerProps}>
        <Box {...parts.dividerProps} />
        <Row alignItems="center" gap={8} margin={15} {...parts.dealContentProps} width="auto">
          <Box flexShrink={1} justifyContent="center" paddingHorizontal={12} {...parts.cancellationProps}>
            <Text textAlign="center" {...parts.cancellationTextProps}>
              {hotel.cancellationText}
            </Text>
          </Box>
          <Column alignItems="flex-end" gap={4}>
            <PriceBefore {...hotel} looks={parts} />
            <Text {...parts.priceProps}>
              {hotel.price || ''}
              <Text {...parts.nightProps}>/night</Text>
            </Text>
          </Column>
        </Row>
      </Box>
    </Column>
  );
}

/*
 * Writes the name of a hotel, a dotted line of details, and a row with the room on the left and
 * the cancellation texts on the right. It returns a fragment, so the column around it in
 * ResortCardDarkV1 or ResortCardLightV3 sets position and padding.
 */
import { DotSeparated } from '#/ui/kit/DotSeparated';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import type { ResortCardLooks, ResortCardProps } from './ResortCardProps';

interface HotelTextProps {
  hotel: ResortCardProps;
  looks: ResortCardLooks;
  /**
   * After how many lines the name is cut off: 2 in ResortCardDarkV1, 1 in ResortCardLightV3.
   */
  nameLines: number;
}

/** The hotel and its room, in words. */
export function HotelText({ hotel, looks, nameLines }: HotelTextProps) {
  const { resort, detailsText = [], room, roomTypeNumber, cancellationText, checkIn } = hotel;
  // The left column takes the width that the boxes on the right leave over, and a long room name
  // is cut to one line. A roomTypeNumber of 0 shows nothing, while 3 reads "+3 more room types".
  return (
    <>
      <Text numberOfLines={nameLines} {...looks.resortProps}>
        {resort}
      </Text>
      <DotSeparated
        items={detailsText}
        textProps={looks.detailsTextProps}
        dotProps={looks.dotProps}
        {...looks.detailsProps}
      />
      <Row alignItems="center" justifyContent="space-between" gap={4} marginTop={10}>
        <Column flex={1}>
          <Text numberOfLines={1} {...looks.roomTextProps}>
            {room}
          </Text>
          {roomTypeNumber ? (
            <Text {...looks.roomTypeTextProps}>{`+${roomTypeNumber} more room types`}</Text>
          ) : null}
        </Column>
        <Column alignItems="flex-end" gap={2}>
          {cancellationText ? (
            <Box {...looks.cancellationProps}>
              <Text {...looks.cancellationTextProps}>{cancellationText}</Text>
            </Box>
          ) : null}
          {checkIn ? (
            <Box {...looks.checkInProps}>
              <Text {...looks.checkInTextProps}>{checkIn}</Text>
            </Box>
          ) : null}
        </Column>
      </Row>
    </>
  );
}

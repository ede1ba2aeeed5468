/*
 * Stacks up to two badges, the rooms left and the stars, in the corner of whatever positioned box
 * holds it. ResortCardDarkV1 and ResortCardLightV3 place it over their pictures.
 */
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import type { ResortCardLooks, ResortCardProps } from './ResortCardProps';

interface HotelBadgesProps extends Pick<ResortCardProps, 'roomLeft' | 'starCount'> {
  looks: ResortCardLooks;
}

/** Lies over the upper right corner of the picture. */
export function HotelBadges({ roomLeft, starCount, looks }: HotelBadgesProps) {
  // pointerEvents lets touches through to the picture or slider below. A count of 0 gives no
  // badge, and the ternaries turn it into null, since React Native can't render a bare 0 outside a
  // Text.
  return (
    <Column position="absolute" top={10} right={12} alignItems="flex-end" gap={6} pointerEvents="none">
      {roomLeft ? (
        <Box {...looks.roomLeftProps}>
          <Text {...looks.roomLeftTextProps}>{roomLeft} rooms left</Text>
        </Box>
      ) : null}
      {starCount ? (
        <Row alignItems="center" gap={2} {...looks.tripAdvisorProps}>
          <Text {...looks.tripAdvisorTextProps}>{starCount}</Text>
          <Icon name="Star" aria-label="star" {...looks.tripAdvisorIconProps} />
          <Text {...looks.tripAdvisorTextProps}>hotel</Text>
        </Row>
      ) : null}
    </Column>
  );
}

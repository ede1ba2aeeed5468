/*
 * Forms the bottom row of ResortCardDarkV1 and ResortCardLightV3, with the guest rating on the
 * left and the price block on the right. From top to bottom that block holds the struck price and
 * discount, the current price with its suffix, and the price change, each shown if there is
 * something to show.
 */
import { PriceChange } from '#/ui/kit/PriceChange';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import { PriceBefore } from './PriceBefore';
import type { ResortCardLooks, ResortCardProps } from './ResortCardProps';

/** The foot of a hotel's card: how guests rate it, and what it costs. */
export function HotelPrice({ hotel, looks }: { hotel: ResortCardProps; looks: ResortCardLooks }) {
  const { guestRating, guestRatingTitle = 'Rated', price, paxDetails } = hotel;
  // The price column takes the remaining width, so it stays on the right even without a rating.
  // With a price of 0, paxDetails still appears by itself. priceDiff merely switches the change
  // on; the amounts come from priceIncreasedBy and priceDecreasedBy.
  return (
    <Row alignItems="flex-end" gap={8} paddingHorizontal={15} {...looks.footerProps}>
      {guestRating ? (
        <Box padding={6} borderRadius={8} backgroundColor="#C2EDDF" {...looks.guestRatingProps}>
          <Text fontSize={12} lineHeight={16} {...looks.guestRatingTitleProps}>
            {guestRatingTitle} <Text {...looks.guestRatingTextProps}>{guestRating}</Text>
          </Text>
        </Box>
      ) : null}
      <Column flex={1} alignItems="flex-end" gap={4}>
        <PriceBefore {...hotel} looks={looks} />
        {price || paxDetails ? (
          <Text textAlign="right" {...looks.priceProps}>
            {price || ''}
            <Text {...looks.nightProps}> {paxDetails}</Text>
          </Text>
        ) : null}
        {hotel.priceDiff ? (
          <PriceChange increasedBy={hotel.priceIncreasedBy} decreasedBy={hotel.priceDecreasedBy} />
        ) : null}
      </Column>
    </Row>
  );
}

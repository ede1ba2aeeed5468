/*
 * Draws the summary of one place that lies over the map: picture, name, stars and price. The
 * prices that the opener of the map passes take precedence over the place's own, and a struck
 * price appears only beside a price that it isn't known to be lower than or equal to.
 */
import { getCurrencySign } from '#/foundation/utils/getCurrencySign';
import { getGlobalPriceWithoutSymbol } from '#/foundation/utils/getGlobalPriceWithoutSymbol';
import { Divider } from '#/ui/common/layout/Divider';
import { Image } from '#/ui/kit/Image';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import type { HotelMapParams, MapPlace } from './MapPlace';

interface HotelMapCardProps extends Pick<HotelMapParams, 'cost' | 'strikedCost' | 'displayCurrency'> {
  place: MapPlace;
}

export function HotelMapCard({ place, cost, strikedCost, displayCurrency = 'INR' }: HotelMapCardProps) {
  // With `||`, a cost of 0 or an empty text also falls back to the place's own price.
  const price = cost || place.publishedCost;
  // This may be a formatted text such as "7,000", which `Number` turns into NaN. Comparisons with
  // NaN are false, so the negated `<=` below keeps such a price, where a plain `>` would hide it.
  const struck = strikedCost || place.strikedCost;
  // When the user has chosen a dearer room, its price can exceed the hotel's struck price.
  const isReduced = Boolean(struck) && !(Number(struck) <= Number(price));
  const format = (amount: number | string) =>
    `${getCurrencySign(displayCurrency) ?? displayCurrency} ${
      typeof amount === 'number' ? getGlobalPriceWithoutSymbol({ amount }) : amount
    }`;

  return (
    <Row borderRadius={12} overflow="hidden" borderWidth={1} borderColor="outline" backgroundColor="surface">
      <Image
        source={{ image: place.imageURL || place.otherImages?.[0] }}
        width={104}
        backgroundColor="divider"
      />
      <Column flex={1} gap={6} padding={14}>
        <Text variant="bodyStrong" numberOfLines={1} color="textPrimary">
          {place.name}
        </Text>
        {place.stars ? <Text variant="small" color="textMuted">{`${place.stars}-star hotel`}</Text> : null}
        <Divider />
        {price ? (
          <Text variant="title" numberOfLines={1} color="textPrimary">
            {`${format(price)} `}
            {struck && isReduced ? (
              <Text variant="default" textDecorationLine="line-through" color="textMuted">
                {format(struck)}
              </Text>
            ) : null}
          </Text>
        ) : null}
      </Column>
    </Row>
  );
}

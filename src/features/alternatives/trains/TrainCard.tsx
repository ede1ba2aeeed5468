/*
 * Renders a train as a card to tap, with the journey on top and the ticket type, stops and price
 * in a row below. `Price` picks one of three texts: the change in price, else the published cost,
 * else "SAME PRICE".
 */
import { toPriceChange } from '#/features/alternatives/toPriceChange';
import { formatPrice } from '#/foundation/utils/formatPrice';
import type { CostedTrain } from '#/stores/records/Transfer';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { PriceChange } from '#/ui/kit/PriceChange';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import { describeTrainStops } from './describeTrainStops';
import { TrainJourney } from './TrainJourney';

interface PriceProps {
  train: CostedTrain;
  displayCurrency: string;
}

/**
 * A missing ticket type is dropped before the join, so a train without one and without stops reads
 * "Direct", with no comma in front.
 */
export function TrainCard({ train, displayCurrency, onPress }: PriceProps & { onPress: () => void }) {
  return (
    <Touchable gap={12} padding={16} borderRadius={12} backgroundColor="surface" onPress={onPress}>
      <TrainJourney train={train} />
      <Row
        alignItems="center"
        justifyContent="space-between"
        gap={8}
        paddingTop={12}
        borderTopWidth={1}
        borderColor="divider"
      >
        <Text flex={1} color="textPrimary">
          {[train.ticketType, describeTrainStops(train.stops)].filter(Boolean).join(', ')}
        </Text>
        <Price train={train} displayCurrency={displayCurrency} />
      </Row>
    </Touchable>
  );
}

function Price({ train: { diff, publishedCost }, displayCurrency }: PriceProps) {
  const change = toPriceChange(diff, displayCurrency);
  // `change` holds either `increasedBy` or `decreasedBy`, never both, so it can be spread as it
  // is.
  if (change) return <PriceChange {...change} />;

  // Reached when there is neither a rise nor a fall to show, as with a `diffCost` of 0.
  return publishedCost ? (
    <Text variant="subheading" color="textPrimary">
      {formatPrice(publishedCost, displayCurrency)}
    </Text>
  ) : (
    <Text variant="captionStrong" color="primary004">
      SAME PRICE
    </Text>
  );
}

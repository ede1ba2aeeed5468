import type { CostedTrain } from '#/stores/records/Transfer';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import { Chip } from './Chip';
import { getTrainDates } from './trainTimes';

const dashes = <Box flex={1} height={0} borderTopWidth={1} borderStyle="dashed" borderColor="outline" />;

/** The times, days and stations of both ends, side by side. */
export function TrainJourney({ train }: { train: CostedTrain }) {
  const { departureDate, arrivalDate } = getTrainDates(train);

  return (
    <Column gap={8}>
      <Row alignItems="center" gap={6}>
        <Text variant="title" flexShrink={0} color="textPrimary">
          {train.departureTime}
        </Text>
        <Icon name="BulletTrain" width={14} fill="textMuted" />
        {dashes}
        <Chip text={train.duration} />
        {dashes}
        <Icon name="Location" width={14} fill="textMuted" />
        <Text variant="title" flexShrink={0} color="textPrimary">
          {train.arrivalTime}
        </Text>
      </Row>
      <Row justifyContent="space-between">
        <Chip text={departureDate} />
        <Chip text={arrivalDate} />
      </Row>
      <Row gap={16}>
        <Text flex={1} color="textSecondary">
          {train.fromCity}
        </Text>
        <Text flex={1} textAlign="right" color="textSecondary">
          {train.toCity}
        </Text>
      </Row>
    </Column>
  );
}

/*
 * Draws a train's journey as two rows: departure time, duration and arrival time on a dashed line,
 * then the stations under their ends. The caller can put content between the rows, and the times
 * are printed exactly as they are given.
 */
import type { ReactNode } from 'react';

import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import { Chip } from './Chip';

interface TrainEndsProps {
  train: { departureTime?: string; arrivalTime?: string; duration?: string };
  from?: string;
  to?: string;
  /** Stand between the times and the stations. */
  children?: ReactNode;
}

/**
 * One element is used on both sides of the duration. Equal flex lets the two share the free width
 * evenly, and with no height only the top border is seen. Without a duration the chip is absent,
 * and the two lines take up its room.
 */
const dashes = <Box flex={1} height={0} borderTopWidth={1} borderStyle="dashed" borderColor="outline" />;

/** The times and stations of a train's two ends, side by side. */
export function TrainEnds({ train, from, to, children }: TrainEndsProps) {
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
      {children}
      <Row gap={16}>
        <Text flex={1} color="textSecondary">
          {from}
        </Text>
        <Text flex={1} textAlign="right" color="textSecondary">
          {to}
        </Text>
      </Row>
    </Column>
  );
}

/*
 * Draws one rail segment as a piece of a vertical timeline: the interchange before it if there is
 * one, the origin with details of the train, and after the last segment the destination. `Station`
 * lays out each of these in three columns, for the time, the marker with its line, and the name.
 * The line leads down to whatever is drawn next, so the segments must be rendered in travel order,
 * and only the last may add the destination.
 */
import type { ReactNode } from 'react';

import { Chip } from '#/features/shared/trains/Chip';
import { formatTime } from '#/foundation/utils/formatTime';
import { joinKnown } from '#/foundation/utils/joinKnown';
import type { RailSegment } from '#/stores/records/Transfer';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import type { IconName } from '#/ui/primitives/iconNames';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

interface TrainRouteProps {
  segment: RailSegment;
  isFirstRoute: boolean;
  isLastRoute: boolean;
}

/**
 * `as const` keeps the literal types, without which the spread values would be plain strings to
 * `Text`.
 */
const note = { variant: 'small', color: 'textMuted' } as const;

/** One train of a journey, after the change that leads to it. The last one ends with the destination. */
export function TrainRoute({ segment, isFirstRoute, isLastRoute }: TrainRouteProps) {
  const { originStation, departure, connectionTime, cabinClass, comfortCategory } = segment;

  // A segment with a connection time names its origin twice, first with a dashed line for the wait
  // and then with a solid one for the ride. Two segments with one change thus make four rows:
  // origin, interchange, second departure and destination. The optional parts end in `null`,
  // because an empty text left over from `&&` would sit outside a `Text`, where React Native
  // doesn't accept it.
  return (
    <>
      {connectionTime ? (
        <Station time={departure} name={originStation} marker="Location" line="dashed">
          <Chip text={`Interchange ${connectionTime} `} />
        </Station>
      ) : null}
      <Station
        time={departure}
        duration={segment.duration}
        name={originStation}
        marker={isFirstRoute ? 'RadioButtonUnchecked' : 'BulletTrain'}
        line="solid"
      >
        <Text {...note}>
          {joinKnown(
            [formatTime(segment.departureDate, 'DD MMM'), `${segment.carrierName} ${segment.reference}`],
            '  |  ',
          )}
        </Text>
        {cabinClass ? <Text {...note}>{`Cabin class : ${cabinClass}`}</Text> : null}
        {comfortCategory ? <Text {...note}>{`Comfort category : ${comfortCategory}`}</Text> : null}
      </Station>
      {isLastRoute && <Station time={segment.arrival} name={segment.destinationStation} marker="Location" />}
    </>
  );
}

interface StationProps {
  time: string;
  /**
   * Given for the ride alone; the interchange and the destination leave it out.
   */
  duration?: string;
  name: string;
  marker: IconName;
  /** The line down to the next station. */
  line?: 'solid' | 'dashed';
  children?: ReactNode;
}

/**
 * A row without a `line` ends the timeline, so it also loses the bottom padding that otherwise
 * makes room for the line between two stations.
 */
function Station({ time, duration, name, marker, line, children }: StationProps) {
  return (
    <Row gap={12}>
      <Column width={56} gap={4}>
        <Text variant="bodyStrong" color="textPrimary">
          {time}
        </Text>
        {duration ? <Text {...note}>{duration}</Text> : null}
      </Column>
      <Column alignItems="center">
        <Icon name={marker} width={16} height={20} fill="primary003" />
        {line && (
          <Box
            flex={1}
            marginVertical={2}
            borderLeftWidth={1}
            borderStyle={line}
            borderColor="textDisabled"
          />
        )}
      </Column>
      <Column flex={1} alignItems="flex-start" gap={6} paddingBottom={line ? 24 : 0}>
        <Text variant="bodyStrong" color="textPrimary">
          {name}
        </Text>
        {children}
      </Column>
    </Row>
  );
}

/*
 * Hands a train and its two cities to `TrainEnds`, with the days of departure and arrival as chips
 * at opposite sides.
 */
import { Chip } from '#/features/shared/trains/Chip';
import { TrainEnds } from '#/features/shared/trains/TrainEnds';
import type { CostedTrain } from '#/stores/records/Transfer';
import { Row } from '#/ui/primitives/Row';

import { getTrainDates } from './trainTimes';

/** The times, days and stations of both ends, side by side. */
export function TrainJourney({ train }: { train: CostedTrain }) {
  // The arrival day is worked out: without a duration, 22:30 on 5 Mar to 06:10 gives "6 Mar".
  const { departureDate, arrivalDate } = getTrainDates(train);

  return (
    <TrainEnds train={train} from={train.fromCity} to={train.toCity}>
      <Row justifyContent="space-between">
        <Chip text={departureDate} />
        <Chip text={arrivalDate} />
      </Row>
    </TrainEnds>
  );
}

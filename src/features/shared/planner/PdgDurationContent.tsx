/*
 * Offers the holiday lengths as a grid of round picture tiles. A press hands the whole duration to
 * `onSelect`, and the choice comes back through `selectedValue`, since no state is kept here. When
 * the list is undefined or empty, the remaining props go to `PdgMissingList`, which shows the
 * loader, a retry or nothing.
 */
import { ScrollView } from 'react-native';

import type { PdgDuration } from '#/stores/records/TripPlanner';
import { Each } from '#/ui/common/errors/Each';
import { Text } from '#/ui/primitives/Text';
import {
  CONSTANT_pdgDurationFour,
  CONSTANT_pdgDurationOne,
  CONSTANT_pdgDurationThree,
  CONSTANT_pdgDurationTwo,
} from '#/ui/tokens/images';

import type { PdgLoadState } from './PdgLoadState';
import { PdgMissingList } from './PdgMissingList';
import { PdgStep } from './PdgStep';
import { PdgRoundPictureTile } from './tiles/PdgRoundPictureTile';
import { PdgTileGrid } from './tiles/PdgTileGrid';

/**
 * Chosen by position in the list, not by length. A fifth duration has index 4, finds no picture
 * and gets the first one again.
 */
const pictures = [
  CONSTANT_pdgDurationOne,
  CONSTANT_pdgDurationTwo,
  CONSTANT_pdgDurationThree,
  CONSTANT_pdgDurationFour,
];

/**
 * Generic, so that `onSelect` gets the caller's own type back with any extra fields.
 */
interface PdgDurationContentProps<Duration> extends PdgLoadState {
  durations?: readonly Duration[];
  /**
   * A tile is marked only if both ends are equal: 4 and 6 mark “4-6 days” but not “4-7 days”.
   */
  selectedValue: { minDays?: number; maxDays?: number };
  onSelect: (duration: Duration) => void;
  /**
   * Adds the line about Australia below the tiles, but not while there are none.
   */
  ausCampaign?: boolean;
}

export function PdgDurationContent<Duration extends PdgDuration>({
  durations,
  selectedValue,
  onSelect,
  ausCampaign = false,
  ...loadState
}: PdgDurationContentProps<Duration>) {
  const hasDurations = Boolean(durations?.length);

  return (
    <PdgStep title="What’s the duration of your holiday?">
      <ScrollView>
        <PdgTileGrid>
          <Each of={durations}>
            {(duration, index) => (
              <PdgRoundPictureTile
                picture={pictures[index] ?? CONSTANT_pdgDurationOne}
                text={`${duration.minDays}-${duration.maxDays} days`}
                selected={
                  duration.minDays === selectedValue.minDays && duration.maxDays === selectedValue.maxDays
                }
                recommended={duration.recommended}
                onPress={() => onSelect(duration)}
              />
            )}
          </Each>
        </PdgTileGrid>
        {!hasDurations && <PdgMissingList {...loadState} />}
        {hasDurations && ausCampaign && (
          <Text margin={20} marginTop={0} lineHeight={20} textAlign="center" color="neutral019">
            {'Ideally, even a month isn’t enough to fully explore '}
            <Text variant="small" lineHeight={20} color="neutral019">
              Australia!
            </Text>
          </Text>
        )}
      </ScrollView>
    </PdgStep>
  );
}

/*
 * Draws one day of the trip as a tab in layers: a band, a bubble when the day is selected, and the
 * day number on top. The store's selection matrix for the day's index decides where the band is
 * rounded. The chip keeps no state of its own, so a tap only calls back to the parent.
 */
import { observer } from 'mobx-react-lite';

import { formatTripDay } from '#/foundation/utils/tripDays';
import { rootStore } from '#/stores/rootStore';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_firstColor } from '#/ui/tokens/colors';

/**
 * DateStrip multiplies by this width to find its scroll offset, so the chips must stay exactly
 * this wide with no gap between them.
 */
export const CHIP_WIDTH = 40;
const BAND_HEIGHT = 24;
const BUBBLE_SIZE = 32;

interface DateChipProps {
  day: Date;
  /** The day's position in the trip. */
  index: number;
  isSelected: boolean;
  onPress: () => void;
}

/** A day of the trip. The days of a stay in a city form a coloured band. */
export const DateChip = observer(function DateChip({ day, index, isSelected, onPress }: DateChipProps) {
  // Without a matrix both flags are undefined, and the band stands alone with two round ends.
  const [afterFirst, , beforeLast] = rootStore.itineraries.getDateSelectionMatrixSingle(index) ?? [];
  // A joined side is square and reaches the chip's edge to meet its neighbour. A free side gets a
  // radius of 12 and an inset of 5, so a lone band is 40 - 5 - 5 = 30 wide.
  const startRadius = afterFirst ? 0 : BAND_HEIGHT / 2;
  const endRadius = beforeLast ? 0 : BAND_HEIGHT / 2;
  return (
    <Touchable
      role="tab"
      aria-label={formatTripDay(day, 'D MMMM')}
      aria-selected={isSelected}
      alignItems="center"
      justifyContent="center"
      width={CHIP_WIDTH}
      height={40}
      onPress={onPress}
    >
      <Box
        position="absolute"
        top={(40 - BAND_HEIGHT) / 2}
        right={beforeLast ? 0 : 5}
        left={afterFirst ? 0 : 5}
        height={BAND_HEIGHT}
        borderTopLeftRadius={startRadius}
        borderBottomLeftRadius={startRadius}
        borderTopRightRadius={endRadius}
        borderBottomRightRadius={endRadius}
        backgroundColor={CONSTANT_firstColor}
      />
      {isSelected && (
        <Box
          position="absolute"
          top={(40 - BUBBLE_SIZE) / 2}
          left={(CHIP_WIDTH - BUBBLE_SIZE) / 2}
          width={BUBBLE_SIZE}
          height={BUBBLE_SIZE}
          borderWidth={2}
          borderRadius={BUBBLE_SIZE / 2}
          borderColor="neutral001"
          backgroundColor={CONSTANT_black1}
        />
      )}
      <Text variant="smallStrong" color="textInverse">
        {formatTripDay(day, 'DD')}
      </Text>
    </Touchable>
  );
});

import { observer } from 'mobx-react-lite';

import { DayWiseNavigator } from '#/features/shared/itinerary/DayWiseNavigator';
import { Box } from '#/ui/primitives/Box';

import type { PageScroll } from './PageScroll';

interface DayStripProps {
  scroll: PageScroll;
  cityNames: readonly string[];
  onPressEditRoute: () => void;
  /**
   * Makes the strip lie over the page, where it is shown while the days are in view. The strip below the days
   * is shown otherwise.
   */
  floats?: boolean;
}

export const DayStrip = observer(function DayStrip({ scroll, floats = false, ...props }: DayStripProps) {
  return (
    // The box keeps its height while the strip is hidden, so that the page doesn't jump.
    <Box {...(floats ? floating : inline)} height={44} pointerEvents="box-none">
      {scroll.isAmongDays === floats && (
        <DayWiseNavigator
          {...props}
          showFloatScroll={floats}
          currentScrollItem={scroll.day}
          onPressTab={scroll.toDay}
        />
      )}
    </Box>
  );
});

const floating = { position: 'absolute', left: 20, right: 0, bottom: 12 } as const;
const inline = { marginLeft: 20, marginTop: 32, marginBottom: 12 };

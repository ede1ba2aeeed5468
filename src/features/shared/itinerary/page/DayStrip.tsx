import { observer } from 'mobx-react-lite';

import { DayWiseNavigator } from '#/features/shared/itinerary/DayWiseNavigator';
import { Box } from '#/ui/primitives/Box';

import type { PageScroll } from './PageScroll';

interface DayStripProps {
  scroll: PageScroll;
  cityNames: readonly string[];
  onPressEditRoute: () => void;
  /** Lies over the days while the page is among them. Otherwise it stands below them for the rest of the time. */
  floats?: boolean;
}

export const DayStrip = observer(function DayStrip({ scroll, floats = false, ...props }: DayStripProps) {
  return (
    // It keeps its room while it is away, so that the page doesn't jump.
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

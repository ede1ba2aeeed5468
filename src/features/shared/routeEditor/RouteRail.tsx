import type { ReactNode } from 'react';

import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';

interface RouteRailProps {
  dashes: number;
  /** The marker in the middle of the line. */
  children: ReactNode;
}

/** The stretch of the route's dashed line beside one row. */
export function RouteRail({ dashes, children }: RouteRailProps) {
  return (
    <Box alignSelf="stretch" alignItems="center" justifyContent="center" width={36}>
      <Column position="absolute" top={0} bottom={0} justifyContent="space-around">
        {Array.from({ length: dashes }, (_, dash) => (
          <Box key={dash} width={1} height={6} backgroundColor="textDisabled" />
        ))}
      </Column>
      {children}
    </Box>
  );
}

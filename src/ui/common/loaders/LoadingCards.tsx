import { Box } from '#/ui/primitives/Box';

import { LoadingStrip } from './LoadingStrip';

/** Fills its parent while a list of large cards loads. */
export function LoadingCards({ height = 350 }: { height?: number }) {
  return (
    <Box flex={1} overflow="hidden">
      <LoadingStrip height={height} />
      <LoadingStrip height={height} />
    </Box>
  );
}

import { useWindowSize } from '#/platform/display/window';
import { Box } from '#/ui/primitives/Box';

import { LoadingStrip } from './LoadingStrip';

/** On a narrower screen a strip of the same height would be cropped at both sides. */
const FULL_WIDTH = 400;

/** Fills its parent while a list of large cards loads. */
export function LoadingCards({ height = 350 }: { height?: number }) {
  const scale = Math.min(useWindowSize().width / FULL_WIDTH, 1);
  return (
    <Box flex={1} overflow="hidden">
      <LoadingStrip height={height * scale} />
      <LoadingStrip height={height * scale} />
    </Box>
  );
}

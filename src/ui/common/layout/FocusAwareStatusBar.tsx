import { Box } from '#/ui/primitives/Box';
import type { Color } from '#/ui/primitives/StyleProps';
import { CONSTANT_transparent } from '#/ui/tokens/colors';

import { ScreenStatusBar } from './ScreenStatusBar';
import { useEdgeInsets } from './useEdgeInsets';

export interface FocusAwareStatusBarProps {
  /** The screen reaches under the status bar. Otherwise it starts below. */
  translucent?: boolean;
  backgroundColor?: Color;
  /** Light signs, for a dark screen. */
  isLight?: boolean;
}

/** The status bar of one screen. Draw it first in the screen. */
export function FocusAwareStatusBar({
  translucent = true,
  backgroundColor = CONSTANT_transparent,
  isLight = false,
}: FocusAwareStatusBarProps) {
  const { top } = useEdgeInsets();
  return (
    <>
      <ScreenStatusBar style={isLight ? 'light' : 'dark'} />
      <Box
        position={translucent ? 'absolute' : 'relative'}
        top={0}
        left={0}
        right={0}
        zIndex={1}
        height={top}
        backgroundColor={backgroundColor}
      />
    </>
  );
}

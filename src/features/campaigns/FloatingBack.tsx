import { HeaderBack } from '#/ui/common/headers/HeaderBack';
import { FocusAwareStatusBar } from '#/ui/common/layout/FocusAwareStatusBar';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_darkOverlayAlpha } from '#/ui/tokens/colors';

/** The way back from a dark page whose picture reaches under the status bar. */
export function FloatingBack() {
  const { top } = useEdgeInsets();
  return (
    <>
      <FocusAwareStatusBar isLight />
      <Box position="absolute" top={top + 12} left={16} zIndex={2}>
        <HeaderBack fill="textInverse" iconWrapperProps={disc} />
      </Box>
    </>
  );
}

const disc = {
  alignItems: 'center',
  width: 36,
  height: 36,
  borderRadius: 18,
  backgroundColor: CONSTANT_darkOverlayAlpha(0.3),
} as const;

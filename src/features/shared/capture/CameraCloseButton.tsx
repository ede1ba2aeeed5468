/*
 * Places a round, half-transparent close button in the top right corner of a camera screen, below
 * the top inset.
 */
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { CloseButton } from '#/ui/primitives/CloseButton';
import { CONSTANT_darkOverlayAlpha } from '#/ui/tokens/colors';

export function CameraCloseButton({ onPress }: { onPress: () => void }) {
  const { top } = useEdgeInsets();
  // An inset of 47 puts the button at 63. The radius is half the side, which makes it a circle.
  return (
    <CloseButton
      aria-label="Close the camera"
      position="absolute"
      top={top + 16}
      right={16}
      width={40}
      height={40}
      borderRadius={20}
      backgroundColor={CONSTANT_darkOverlayAlpha(0.5)}
      iconProps={{ fill: 'neutral001' }}
      onPress={onPress}
    />
  );
}

/*
 * Places a 32-point close button 12 points from the right edge and 8 points below the top inset,
 * so an inset of 47 gives 55.
 */
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { CloseButton } from '#/ui/primitives/CloseButton';

/** Stands in the upper corner of the stories. */
export function CloseStoryButton({ onPress }: { onPress: () => void }) {
  const { top } = useEdgeInsets();
  return (
    <CloseButton
      position="absolute"
      top={top + 8}
      right={12}
      width={32}
      height={32}
      iconProps={{ width: 18, fill: 'neutral001' }}
      onPress={onPress}
    />
  );
}

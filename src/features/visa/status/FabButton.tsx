/*
 * Draws one glyph in a pressable circle. It is positioned absolutely, so it takes no room in its
 * parent's layout and covers whatever lies beneath it.
 */
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Pressable } from '#/ui/primitives/Pressable';
import { CONSTANT_white } from '#/ui/tokens/colors';
import { CONSTANT_elevationFive } from '#/ui/tokens/layout';

interface FabButtonProps {
  /** A glyph name. */
  icon: string;
  'aria-label': string;
  onPress: () => void;
}

/** A round button that floats over the bottom right corner of the screen. */
export function FabButton({ icon, ...props }: FabButtonProps) {
  // An inset of 34 puts the button 34 + 24 = 58 above the parent's bottom edge.
  const { bottom } = useEdgeInsets();
  // A radius of 32 is half the side of 64, which makes the square a circle. The label and the
  // press handler arrive through the spread.
  return (
    <Pressable
      position="absolute"
      right={24}
      bottom={bottom + 24}
      alignItems="center"
      justifyContent="center"
      width={64}
      height={64}
      borderRadius={32}
      backgroundColor="brand"
      style={CONSTANT_elevationFive}
      {...props}
    >
      <FontIcon name={icon} size={30} color={CONSTANT_white} />
    </Pressable>
  );
}

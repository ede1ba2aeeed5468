/*
 * Lays a white close icon in a 32 by 32 touch area over the top right of its parent.
 */
import { Touchable } from '#/ui/common/buttons/Touchable';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { CONSTANT_white } from '#/ui/tokens/colors';
import { CONSTANT_closeIcon } from '#/ui/tokens/glyphNames';

/** Stands in the upper corner of the stories. */
export function CloseButton({ onPress }: { onPress: () => void }) {
  // The inset keeps the button clear of the status bar: with an inset of 47 it starts at 55.
  const { top } = useEdgeInsets();
  return (
    <Touchable
      aria-label="Close"
      position="absolute"
      top={top + 8}
      right={12}
      alignItems="center"
      justifyContent="center"
      width={32}
      height={32}
      onPress={onPress}
    >
      <FontIcon name={CONSTANT_closeIcon} size={18} color={CONSTANT_white} />
    </Touchable>
  );
}

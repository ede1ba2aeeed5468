/*
 * Draws a centred, tappable row: a glyph, a label and a forward arrow, with one foreground colour
 * for all three. It holds no state and does no navigation; the press goes straight to the caller's
 * handler.
 */
import { Touchable } from '#/ui/common/buttons/Touchable';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_fifteenthColor, CONSTANT_fourteenthColor } from '#/ui/tokens/colors';
import { CONSTANT_arrowRight } from '#/ui/tokens/glyphNames';

interface DocumentChecklistButtonProps {
  /**
   * An empty string counts as absent too, because the fallback uses ||: both undefined and '' show
   * 'Document Checklist'.
   */
  title?: string;
  /** A glyph name. */
  icon?: string;
  onPress: () => void;
}

export function DocumentChecklistButton({ title, icon, onPress }: DocumentChecklistButtonProps) {
  return (
    <Touchable
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      gap={8}
      minHeight={52}
      paddingHorizontal={24}
      backgroundColor={CONSTANT_fourteenthColor}
      onPress={onPress}
    >
      <FontIcon name={icon} size={18} color={CONSTANT_fifteenthColor} />
      <Text variant="subheading" flexShrink={1} color={CONSTANT_fifteenthColor}>
        {title || 'Document Checklist'}
      </Text>
      <FontIcon name={CONSTANT_arrowRight} size={14} color={CONSTANT_fifteenthColor} />
    </Touchable>
  );
}

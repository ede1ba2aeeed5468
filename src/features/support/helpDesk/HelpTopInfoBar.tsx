/*
 * Draws a bar that is one button as a whole. `isTitleBold` chooses between two looks: a
 * `subheading` with just the arrow, or a `caption` with a pill before the arrow.
 */
import { Touchable } from '#/ui/common/buttons/Touchable';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_arrowRight } from '#/ui/tokens/glyphNames';

export interface HelpTopInfoBarProps {
  text: string;
  /** Not shown with `isTitleBold`. */
  ctaText?: string;
  /**
   * Runs for a press anywhere on the bar; the pill has no handler of its own.
   */
  ctaAction: () => void;
  isTitleBold?: boolean;
}

export function HelpTopInfoBar({ text, ctaText, ctaAction, isTitleBold = false }: HelpTopInfoBarProps) {
  // The pill depends on `isTitleBold` alone, not on `ctaText`, so a bar that isn't bold needs a
  // text to fill it.
  return (
    <Touchable
      flexDirection="row"
      alignItems="center"
      gap={12}
      height={60}
      paddingHorizontal={16}
      backgroundColor="brand"
      onPress={ctaAction}
    >
      <Text variant={isTitleBold ? 'subheading' : 'caption'} flex={1} numberOfLines={2} color="textInverse">
        {text}
      </Text>
      {!isTitleBold && (
        <Box
          alignItems="center"
          justifyContent="center"
          width={80}
          height={24}
          borderRadius={12}
          backgroundColor="surface"
        >
          <Text variant="captionStrong" color="brand">
            {ctaText}
          </Text>
        </Box>
      )}
      <FontIcon name={CONSTANT_arrowRight} size={12} color={theme.colors.textInverse} />
    </Touchable>
  );
}

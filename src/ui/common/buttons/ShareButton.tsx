/*
 * Fixes the icon and wording of a `GradientButton`, passing them as children so that the icon
 * precedes the text; the caller controls the remaining props, `gap` included.
 */
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';

import { GradientButton, type GradientButtonProps } from './GradientButton';

export function ShareButton(props: Omit<GradientButtonProps, 'text' | 'children'>) {
  return (
    <GradientButton gap={8} {...props}>
      <FontIcon name="share" size={16} color={theme.colors.textInverse} />
      <Text variant="semiBold" color="textInverse">
        Share with friends
      </Text>
    </GradientButton>
  );
}

/*
 * Draws a short text on a coloured flag, placed absolutely within its parent. The defaults give
 * way to the variant's look, and that to the caller's props.
 */
import { ribbon } from '#/ui/theme/ribbon';

import { Box, type BoxProps } from './Box';
import { Text, type TextProps } from './Text';
import { useVariantProps, type VariantName } from './useVariantProps';

export interface RibbonProps extends Omit<BoxProps, 'children'> {
  variant?: VariantName<typeof ribbon>;
  text?: string;
  textProps?: TextProps;
}

/** A flag at the upper left edge of a card. */
export function Ribbon({ variant, text, textProps, ...props }: RibbonProps) {
  const look = useVariantProps(ribbon, variant);
  // Comes after the hook, which has to run on every render whether or not there is a text.
  if (!text) return null;
  return (
    <Box
      position="absolute"
      top={12}
      left={0}
      zIndex={1}
      paddingHorizontal={10}
      paddingVertical={4}
      borderTopRightRadius={4}
      borderBottomRightRadius={4}
      backgroundColor="red002"
      {...look}
      {...props}
    >
      <Text variant="semiBold" fontSize={12} color="textInverse" {...textProps}>
        {text}
      </Text>
    </Box>
  );
}

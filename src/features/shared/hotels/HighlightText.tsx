import { Box } from '#/ui/primitives/Box';
import { Text, type TextProps } from '#/ui/primitives/Text';

/** A bar for a warning or a note about the payment. Other props are the text's. */
export function HighlightText({ text, ...props }: TextProps & { text: string }) {
  return (
    <Box paddingHorizontal={16} paddingVertical={8} backgroundColor="red001">
      <Text variant="small" textAlign="center" color="red008" {...props}>
        {text}
      </Text>
    </Box>
  );
}

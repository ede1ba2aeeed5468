import { Text, type TextProps } from '#/ui/primitives/Text';

export interface TextLinkProps extends TextProps {
  onPress: () => void;
}

/** A part of a text that leads somewhere. */
export function TextLink({ onPress, ...props }: TextLinkProps) {
  // In a browser a text takes presses, but no keys.
  const keyboard = { onKeyDown: ({ key }: { key: string }) => key === 'Enter' && onPress() };
  return (
    <Text
      role="link"
      color="brand"
      textDecorationLine="underline"
      {...keyboard}
      {...props}
      onPress={() => onPress()}
    />
  );
}

/*
 * Renders underlined text with the link role; the caller may restyle it, but its `onPress` is
 * called without the press event.
 */
import { linkKeys } from '#/platform/display/linkKeys';
import { Text, type TextProps } from '#/ui/primitives/Text';

export interface TextLinkProps extends TextProps {
  onPress: () => void;
}

/** A part of a text that leads somewhere. */
export function TextLink({ onPress, ...props }: TextLinkProps) {
  return (
    <Text
      role="link"
      color="brand"
      textDecorationLine="underline"
      {...linkKeys(onPress)}
      {...props}
      onPress={() => onPress()}
    />
  );
}

/*
 * A pressable text with a small chevron behind it. It knows nothing of the list it leads to; the
 * caller opens that in onPress.
 */
import type { PartLook } from '#/ui/kit/useCardLook';
import { Icon } from '#/ui/primitives/Icon';
import { Pressable } from '#/ui/primitives/Pressable';
import { Text } from '#/ui/primitives/Text';

interface ViewMoreProps {
  text: string;
  textProps?: PartLook;
  onPress: () => void;
}

/** Leads to the whole of a list. */
export function ViewMore({ text, textProps, onPress }: ViewMoreProps) {
  // alignSelf keeps the pressable area as wide as its content, where a stretching column would
  // widen it.
  return (
    <Pressable
      flexDirection="row"
      alignItems="center"
      alignSelf="flex-start"
      gap={6}
      paddingVertical={4}
      onPress={onPress}
    >
      <Text {...textProps}>{text}</Text>
      <Icon name="ChevronDown" width={10} fill="neutral007" />
    </Pressable>
  );
}

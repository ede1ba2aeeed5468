/*
 * Draws a label near the lower right corner of its container, such as 1/5 for the first of 5
 * pictures. `current` counts from 0, so one is added for the text, while onPress gets the index
 * unchanged.
 */
import { PressableBox } from '#/ui/kit/PressableBox';
import { Text, type TextProps } from '#/ui/primitives/Text';

/**
 * The text's own onPress is left out because this one gets an index instead of an event, and
 * children because the text is built here.
 */
export interface PictureCountProps extends Omit<TextProps, 'onPress' | 'children'> {
  onPress?: (current: number) => void;
}

/** Says which of how many pictures is shown. */
export function PictureCount({
  current,
  count,
  onPress,
  ...props
}: PictureCountProps & { current: number; count: number }) {
  return (
    <PressableBox
      position="absolute"
      right={10}
      bottom={12}
      zIndex={1}
      borderRadius={5}
      backgroundColor="neutral008"
      onPress={onPress && (() => onPress(current))}
    >
      <Text
        variant="semiBold"
        fontSize={13}
        color="textInverse"
        paddingHorizontal={10}
        paddingVertical={2}
        {...props}
      >
        {`${current + 1}/${count}`}
      </Text>
    </PressableBox>
  );
}

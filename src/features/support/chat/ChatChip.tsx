/*
 * Draws a rounded button with a text and, when there is an image, a small picture before it.
 */
import { Touchable } from '#/ui/common/buttons/Touchable';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_elevationTwo } from '#/ui/tokens/layout';

interface ChatChipProps {
  text: string;
  /**
   * An empty string counts as no image, so no gap is left for it.
   */
  image?: string;
  /**
   * Inside a `SlideIn`, its `hasArrived` fits here: the shadow then waits for the end of the
   * entrance.
   */
  hasShadow: boolean;
  onPress: () => void;
}

export function ChatChip({ text, image, hasShadow, onPress }: ChatChipProps) {
  return (
    <Touchable
      flexDirection="row"
      alignItems="center"
      gap={6}
      maxWidth="100%"
      paddingVertical={9}
      paddingHorizontal={16}
      borderRadius={20}
      backgroundColor="primary005"
      style={hasShadow && CONSTANT_elevationTwo}
      onPress={onPress}
    >
      {image ? (
        <SmartImage source={{ uri: image }} accessibilityLabel="" style={{ width: 15, height: 15 }} />
      ) : null}
      <Text variant="subheading" color="textInverse">
        {text}
      </Text>
    </Touchable>
  );
}

/*
 * Draws one quality as a checkbox, with a picture in a circle and the text below. It keeps no
 * state: the caller says whether it is selected and gets the text back on a press, so selecting
 * and unselecting differ only in the callback passed in.
 */
import { useWindowSize } from '#/platform/display/window';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';

export interface AgentQuality {
  /**
   * Serves as the identity of the quality as well, since it is what `onPress` reports.
   */
  qualityText: string;
  /** URL of a picture. */
  qualityImage: string;
}

interface AgentQualityTileProps {
  agentQuality: AgentQuality;
  isSelected: boolean;
  onPress: (qualityText: string) => void;
}

export function AgentQualityTile({
  agentQuality: { qualityText, qualityImage },
  isSelected,
  onPress,
}: AgentQualityTileProps) {
  // Each tile takes a quarter of the window, so a width of 400 gives tiles of 100 and shows four
  // at a time.
  const { width } = useWindowSize();
  return (
    <Touchable
      role="checkbox"
      aria-checked={isSelected}
      alignItems="center"
      gap={8}
      width={width / 4}
      onPress={() => onPress(qualityText)}
    >
      <Box
        alignItems="center"
        justifyContent="center"
        width={56}
        height={56}
        borderRadius={28}
        backgroundColor={isSelected ? 'brandTint' : 'divider'}
      >
        <SmartImage
          source={{ uri: qualityImage }}
          resizeMode="contain"
          accessibilityLabel=""
          tintColor={isSelected ? theme.colors.brand : undefined}
          style={{ width: 24, height: 24 }}
        />
      </Box>
      <Text variant="small" lineHeight={15} textAlign="center" color="textPrimary">
        {qualityText}
      </Text>
    </Touchable>
  );
}

/*
 * Draws a dashed card that invites the player to add something to the itinerary. The whole card is
 * one touch target, and the parent decides what a tap does.
 */
import { WarmGradient } from '#/features/shared/itinerary/lineItems/WarmGradient';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Box } from '#/ui/primitives/Box';
import { Icon } from '#/ui/primitives/Icon';
import type { IconName } from '#/ui/primitives/iconNames';
import { Pill } from '#/ui/primitives/Pill';
import { Text } from '#/ui/primitives/Text';

interface AddLineItemCardProps {
  icon: IconName;
  text: string;
  /**
   * Shown with a plus sign in front, which is left out of the spoken label.
   */
  buttonText: string;
  onPress: () => void;
}

/**
 * The pill only looks like a button and has no press handler, so taps on it count as taps on the
 * card. The gradient comes first to lie behind the content, and the hidden overflow cuts it to the
 * rounded corners. The icon's circle needs a radius of half its size, 22 for 44.
 */
export function AddLineItemCard({ icon, text, buttonText, onPress }: AddLineItemCardProps) {
  return (
    <Touchable
      aria-label={`${buttonText}, ${text}`}
      alignItems="center"
      justifyContent="center"
      gap={10}
      minHeight={155}
      borderWidth={1}
      borderStyle="dashed"
      borderColor="yellow011"
      borderRadius={12}
      overflow="hidden"
      onPress={onPress}
    >
      <WarmGradient />
      <Box
        alignItems="center"
        justifyContent="center"
        width={44}
        height={44}
        borderRadius={22}
        backgroundColor="surface"
      >
        <Icon name={icon} width={20} fill="yellow013" />
      </Box>
      <Text variant="bodyStrong" paddingHorizontal={16} textAlign="center" color="yellow013">
        {text}
      </Text>
      <Pill
        text={`+  ${buttonText}`}
        textProps={{ variant: 'smallStrong', color: 'primary005' }}
        height={37}
        paddingHorizontal={20}
        borderWidth={1}
        borderColor="primary005"
        borderRadius={8}
        backgroundColor="surface"
      />
    </Touchable>
  );
}

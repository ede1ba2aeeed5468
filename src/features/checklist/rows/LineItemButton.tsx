import { Touchable } from '#/ui/common/buttons/Touchable';
import { Icon } from '#/ui/primitives/Icon';
import { Text } from '#/ui/primitives/Text';

interface LineItemButtonProps {
  text: string;
  loading?: boolean;
  loadingText?: string;
  /** The secondary button is paler, and for what can be done again. */
  variant?: 'secondary';
  /** Shows an arrow, for a button that leads to another screen. */
  arrow?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

export function LineItemButton({
  text,
  loading = false,
  loadingText = 'Loading...',
  variant,
  arrow = false,
  disabled,
  onPress,
}: LineItemButtonProps) {
  return (
    <Touchable
      disabled={disabled}
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      gap={4}
      width={85}
      height={37}
      borderWidth={1}
      borderRadius={8}
      borderColor="primary002"
      backgroundColor={variant === 'secondary' ? 'neutral001' : 'primary001'}
      onPress={onPress}
    >
      <Text variant="smallStrong" color="primary003">
        {loading ? loadingText : text}
      </Text>
      {arrow && <Icon name="ChevronRight" width={10} fill="primary003" />}
    </Touchable>
  );
}

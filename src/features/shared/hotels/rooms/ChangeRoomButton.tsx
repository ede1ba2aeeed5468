import { Touchable } from '#/ui/common/buttons/Touchable';
import { Icon } from '#/ui/primitives/Icon';
import { Text } from '#/ui/primitives/Text';

interface ChangeRoomButtonProps {
  alternateRoomCount: number;
  /** Such as "#2", where there are several rooms. */
  roomCountText?: string;
  onPress: () => void;
}

export function ChangeRoomButton({
  alternateRoomCount: count,
  roomCountText = '',
  onPress,
}: ChangeRoomButtonProps) {
  if (count < 1) return null;
  return (
    <Touchable
      flexDirection="row"
      alignItems="center"
      gap={8}
      height={48}
      paddingHorizontal={16}
      borderWidth={1}
      borderColor="green006"
      borderRadius={8}
      backgroundColor="surface"
      onPress={onPress}
    >
      <Icon name="BeachFrontRoom" width={18} fill="green006" />
      <Text variant="bodyStrong" color="green006">{`Change room ${roomCountText}`}</Text>
      <Icon name="ChevronRight" width={10} fill="green006" />
      <Text variant="small" marginLeft="auto" color="textMuted">
        {`+${count} ${count > 1 ? 'options' : 'option'}`}
      </Text>
    </Touchable>
  );
}

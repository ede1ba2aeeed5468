import { ChangeButton } from '#/features/shared/hotels/ChangeButton';
import { Icon } from '#/ui/primitives/Icon';

interface ChangeRoomButtonProps {
  alternateRoomCount: number;
  /** The room's number, such as "#2", when there are several rooms. */
  roomCountText?: string;
  onPress: () => void;
}

export function ChangeRoomButton({
  alternateRoomCount: count,
  roomCountText = '',
  onPress,
}: ChangeRoomButtonProps) {
  return (
    <ChangeButton
      icon={<Icon name="BeachFrontRoom" width={18} fill="green006" />}
      text={`Change room ${roomCountText}`}
      count={count}
      onPress={onPress}
    />
  );
}

import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

interface ConfirmRoomBarProps {
  roomName: string;
  isUpdating?: boolean;
  onPress: () => void;
}

export function ConfirmRoomBar({ roomName, isUpdating, onPress }: ConfirmRoomBarProps) {
  return (
    <Row
      alignItems="center"
      gap={16}
      height={72}
      paddingHorizontal={20}
      borderTopWidth={1}
      borderColor="divider"
    >
      <Column flex={1}>
        <Text variant="captionStrong" color="textMuted">
          ROOM SELECTED
        </Text>
        <Text variant="bodyStrong" numberOfLines={2} color="textPrimary">
          {roomName}
        </Text>
      </Column>
      <Button
        text="Confirm room"
        loadingText="Updating..."
        loading={isUpdating}
        height={48}
        onPress={onPress}
      />
    </Row>
  );
}

/*
 * Asks the user, in a bottom sheet, to confirm a change of room that would reset the chosen
 * transfers. The sheet keeps no state of its own: the parent shows it through `visible` and learns
 * of the answer through two callbacks. The close button, Cancel and the sheet's own closing share
 * one callback, so the parent can't tell them apart.
 */
import { BottomSheet } from '#/ui/kit/BottomSheet';
import { Button } from '#/ui/primitives/Button';
import { CloseButton } from '#/ui/primitives/CloseButton';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

interface RoomTransferChangeAlertProps {
  visible: boolean;
  onClose: () => void;
  /**
   * Runs without a call of `onClose`, so the parent has to hide the sheet itself, as
   * `StayHotelRoomList` does at the start of its submit.
   */
  onConfirm: () => void;
}

export function RoomTransferChangeAlert({ visible, onClose, onConfirm }: RoomTransferChangeAlertProps) {
  return (
    <BottomSheet visible={visible} onClose={onClose} height={253} dragFromTopOnly closeOnDragDown={false}>
      <Row alignItems="center" gap={16} padding={20} borderBottomWidth={1} borderColor="divider">
        <CloseButton onPress={onClose} />
        <Text role="heading" variant="heading" color="textPrimary">
          Confirm Room Selection
        </Text>
      </Row>
      <Column flex={1} justifyContent="space-between" padding={20}>
        <Text variant="body" color="textSecondary">
          {'A room change will '}
          <Text variant="bodyStrong">reset the current transfers selected by you.</Text>
          {' You can choose from the various transfer options after room is selected.'}
        </Text>
        <Row gap={12}>
          <Button variant="outline" text="Cancel" flex={1} height={48} onPress={onClose} />
          <Button text="Confirm" flex={1} height={48} onPress={onConfirm} />
        </Row>
      </Column>
    </BottomSheet>
  );
}

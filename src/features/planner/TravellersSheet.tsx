/*
 * Shows a bottom sheet in which the traveller sets up rooms and guests. Stored guest rooms are
 * converted to the form that PaxConfig edits, and converted back when it submits; the caller
 * stores the result and hides the sheet.
 */
import { toGuestRooms, toPaxRooms } from '#/features/shared/costingWizard/paxRooms';
import { useWindowSize } from '#/platform/display/window';
import type { GuestRoom } from '#/stores/records/Hotel';
import { BottomSheet } from '#/ui/kit/BottomSheet';
import { PaxConfig } from '#/ui/kit/PaxConfig';
import { CloseButton } from '#/ui/primitives/CloseButton';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

interface TravellersSheetProps {
  visible: boolean;
  rooms: readonly GuestRoom[];
  onSubmit: (rooms: GuestRoom[]) => void;
  onClose: () => void;
}

export function TravellersSheet({ visible, rooms, onSubmit, onClose }: TravellersSheetProps) {
  const { height } = useWindowSize();

  // Dragging down and pressing outside are switched off as ways to close the sheet. It takes four
  // fifths of the window, so 640 of a height of 800.
  return (
    <BottomSheet
      visible={visible}
      height={height * 0.8}
      closeOnDragDown={false}
      closeOnClickAway={false}
      onClose={onClose}
    >
      <Row alignItems="center" gap={16} padding={20}>
        <CloseButton onPress={onClose} />
        <Text role="heading" variant="heading">
          Choose travellers
        </Text>
      </Row>
      <PaxConfig
        container={false}
        initialState={toPaxRooms(rooms)}
        iconProps={{ fill: 'surface' }}
        onSubmit={(edited) => onSubmit(toGuestRooms(edited))}
      />
    </BottomSheet>
  );
}

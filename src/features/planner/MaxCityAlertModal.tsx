/*
 * Warns in a bottom sheet that too many cities were picked and offers to cancel or to build the
 * itinerary anyway. It decides nothing itself: the caller sets `visible` and must clear it in both
 * handlers.
 */
import { PdgNotice } from '#/features/shared/planner/PdgNotice';
import { BottomSheet } from '#/ui/kit/BottomSheet';
import { Box } from '#/ui/primitives/Box';
import { Button } from '#/ui/primitives/Button';
import { CloseButton } from '#/ui/primitives/CloseButton';
import { Row } from '#/ui/primitives/Row';

interface MaxCityAlertModalProps {
  visible: boolean;
  /**
   * Used only in the message. The picker enforces the limit, so both must be given the same
   * number.
   */
  limit: number;
  /**
   * Shared by the sheet itself, the close button and Cancel, so all three ways out behave alike.
   * Dragging down is switched off.
   */
  onClose: () => void;
  /**
   * Does not close the sheet. The caller has to hide it before it goes on.
   */
  onProceed: () => void;
}

export function MaxCityAlertModal({ visible, limit, onClose, onProceed }: MaxCityAlertModalProps) {
  return (
    <BottomSheet visible={visible} height={338} closeOnDragDown={false} onClose={onClose}>
      <Box flex={1} justifyContent="center">
        <PdgNotice
          title="Too many cities!"
          lines={[
            `You can select maximum of ${limit} cities at this stage.`,
            'You can however customise and add any numbers of cities once your itinerary is created!',
          ]}
        />
      </Box>
      <CloseButton position="absolute" top={20} left={20} onPress={onClose} />
      <Row gap={12} paddingHorizontal={20} paddingBottom={20}>
        <Button
          variant="outline"
          text="Cancel"
          flex={1}
          height={48}
          paddingHorizontal={0}
          onPress={onClose}
        />
        <Button text="Build Itinerary" flex={2} height={48} paddingHorizontal={0} onPress={onProceed} />
      </Row>
    </BottomSheet>
  );
}

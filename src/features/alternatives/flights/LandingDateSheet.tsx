/*
 * Shows a warning with a Cancel and a Confirm button and leaves the consequences to its caller.
 * The component keeps no state: `visible` comes from outside, the sheet, its header and Cancel
 * share `onClose`, and only the primary button leads to `onConfirm`.
 */
import { TwoButtonBar } from '#/ui/common/bars/TwoButtonBar';
import { BottomSheet } from '#/ui/kit/BottomSheet';
import { BottomSheetHeader } from '#/ui/kit/BottomSheetHeader';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';

interface LandingDateSheetProps {
  visible: boolean;
  /**
   * Puts the Confirm button into its loading state. Nothing here hides the sheet after
   * `onConfirm`, so the caller has to lower `visible`.
   */
  isUpdating: boolean;
  onClose: () => void;
  onConfirm: () => void;
}

/** Asks before a flight is taken that lands on another day. */
export function LandingDateSheet({ visible, isUpdating, onClose, onConfirm }: LandingDateSheetProps) {
  return (
    <BottomSheet visible={visible} height={320} closeOnDragDown={false} onClose={onClose}>
      <BottomSheetHeader title="Change in landing date" onClose={onClose} />
      <Box flex={1} justifyContent="center" paddingHorizontal={24}>
        <Text variant="body" textAlign="center" color="textSecondary">
          {
            "This option shifts your landing date. We'll have to re-check the resort availability and other prices for the new dates. This might take a while, sit tight."
          }
        </Text>
      </Box>
      <TwoButtonBar
        secondary={{ text: 'Cancel', onPress: onClose }}
        primary={{ text: 'Confirm', loading: isUpdating, loadingText: 'Updating...', onPress: onConfirm }}
      />
    </BottomSheet>
  );
}

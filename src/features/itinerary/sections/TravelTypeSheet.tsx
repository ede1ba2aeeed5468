/*
 * Offers the two travel types in a bottom sheet, with the current one ticked. Either pick closes
 * the sheet, and `useChoiceSheet` runs `onSwitch` afterwards if the type differs.
 */
import type { CostedTransfer } from '#/stores/records/Transfer';
import { CheckBoxes } from '#/ui/common/lists/CheckBoxes';
import { BottomSheet } from '#/ui/kit/BottomSheet';

import { useChoiceSheet } from './useChoiceSheet';

interface TravelTypeSheetProps {
  type: CostedTransfer['type'];
  /** Called when the other type is picked. Picking the ticked one only closes the sheet. */
  onSwitch: () => void;
  onClose: () => void;
}

/**
 * The values are compared with `type`, so they must match its spelling. `onSwitch` is not told
 * which was picked, which works only while there are exactly two.
 */
const OPTIONS = [
  { label: 'Change to shared', value: 'SHARED' },
  { label: 'Change to private', value: 'PRIVATE' },
];

export function TravelTypeSheet({ type, onSwitch, onClose }: TravelTypeSheetProps) {
  const [sheet, closeWith] = useChoiceSheet(onClose);
  return (
    <BottomSheet {...sheet} height={200}>
      <CheckBoxes
        aria-label="Travel type"
        paddingHorizontal={24}
        isMultiple={false}
        options={OPTIONS}
        selectedValues={type ? [type] : []}
        onSelect={(_, option) => closeWith(option?.value === type ? undefined : onSwitch)}
      />
    </BottomSheet>
  );
}

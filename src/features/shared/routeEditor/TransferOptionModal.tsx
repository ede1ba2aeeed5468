/*
 * Lets the user choose one transfer between two cities in a bottom sheet. The parent owns the
 * options, the choice and the loading state, and this component decides from them what to show: a
 * loading line, the list, a retry, or a message that there are no transfers.
 */
import { ScrollView } from 'react-native';

import { CheckBoxes } from '#/ui/common/lists/CheckBoxes';
import { LoadingLine } from '#/ui/common/loaders/LoadingLine';
import { BottomSheet } from '#/ui/kit/BottomSheet';
import { BottomSheetHeader } from '#/ui/kit/BottomSheetHeader';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { drawIcon, type IconSource } from '#/ui/primitives/IconSource';
import { Text } from '#/ui/primitives/Text';
import { LoadFailed } from '#/ui/screen/LoadFailed';

interface TransferOption {
  label: string;
  icon: IconSource;
  /**
   * Set by the parent; the sheet doesn't remember a tap by itself.
   */
  isChosen: boolean;
}

interface TransferOptionModalProps {
  visible: boolean;
  /** The names of the two cities. */
  between?: { fromCity: string; toCity: string };
  /**
   * An option is known only by its position, so the parent must read the index from `onChoose`
   * against this same order.
   */
  options: readonly TransferOption[];
  loading: boolean;
  /** Given when the options couldn't be loaded. */
  onRetry?: () => unknown;
  /** Called with the option's index, or with undefined when the chosen option is tapped again. */
  onChoose: (index: number | undefined) => void;
  /** Must do the same in every render, because `BottomSheet` keeps the function of the first one. */
  onClose: () => void;
}

/**
 * The list and the retry don't exclude each other: options that are still there stay visible above
 * a failed load. The message about no transfers needs all three conditions, or it would flash up
 * during loading or stand in for an error.
 */
export function TransferOptionModal({
  visible,
  between,
  options,
  loading,
  onRetry,
  onChoose,
  onClose,
}: TransferOptionModalProps) {
  // The cities are named only once loading has ended; until then the title is plain 'Transfer'.
  const title = between && !loading ? `Transfer  -  ${between.fromCity} to ${between.toCity}` : 'Transfer';
  // While loading, old options remain on screen but take no touches. The chosen index is tested by
  // type because the first option is 0, which a test for truthiness would treat as no choice.
  return (
    <BottomSheet
      visible={visible}
      height={338}
      closeDuration={50}
      closeOnDragDown={false}
      dragFromTopOnly
      onClose={onClose}
    >
      <BottomSheetHeader title={title} onClose={onClose} />
      <LoadingLine isVisible={loading} />
      {options.length > 0 && (
        <ScrollView>
          <CheckBoxes<number>
            isMultiple={false}
            options={options.map(({ label, icon }, value) => ({
              label,
              value,
              iconElement: drawIcon(icon, { width: 20 }),
            }))}
            selectedValues={options.flatMap(({ isChosen }, index) => (isChosen ? [index] : []))}
            paddingHorizontal={20}
            pointerEvents={loading ? 'none' : 'auto'}
            onSelect={(index) => onChoose(typeof index === 'number' ? index : undefined)}
          />
        </ScrollView>
      )}
      {onRetry && <LoadFailed onRetry={onRetry} />}
      {options.length === 0 && !loading && !onRetry && (
        <Column flex={1} alignItems="center" justifyContent="center" gap={8} padding={24}>
          <Icon name="Fyi" width={32} fill="textMuted" />
          <Text variant="bodyStrong" textAlign="center" color="textPrimary">
            No transfers available between these cities.
          </Text>
          <Text textAlign="center" color="textSecondary">
            Please choose another city to proceed.
          </Text>
          <Button text="Okay, got it" marginTop={16} onPress={onClose} />
        </Column>
      )}
    </BottomSheet>
  );
}

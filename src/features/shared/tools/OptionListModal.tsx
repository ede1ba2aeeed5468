/*
 * Shows options of whatever type as rows in a titled modal and closes it once one is pressed. The
 * caller owns visibility and the choice itself; this component keeps no state.
 */
import { FlatList } from 'react-native';

import { OptionRow } from '#/features/shared/tripDetails/OptionRow';
import { NotLoaded, type LoadProgress } from '#/ui/screen/NotLoaded';

import { TitledModal } from './TitledModal';

interface OptionListModalProps<Option> {
  title: string;
  isVisible: boolean;
  options: readonly Option[];
  load?: LoadProgress;
  /**
   * Without it a row shows String(option), which suits strings and numbers; plain objects need a
   * function of their own.
   */
  textOf?: (option: Option) => string;
  onSelect: (option: Option) => void;
  /** Also called after a choice. */
  onClose: () => void;
}

export function OptionListModal<Option>({
  options,
  load,
  textOf = String,
  onSelect,
  ...modal
}: OptionListModalProps<Option>) {
  // The load is shown only while the list is empty, and an empty list without a load stays blank.
  return (
    <TitledModal {...modal}>
      <FlatList
        data={options}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ flexGrow: 1 }}
        ListEmptyComponent={load && <NotLoaded load={load} />}
        renderItem={({ item }) => (
          <OptionRow
            text={textOf(item)}
            height={40}
            marginHorizontal={24}
            paddingVertical={0}
            activeOpacity={1}
            onPress={() => {
              // The choice is reported before the modal is told to close.
              onSelect(item);
              modal.onClose();
            }}
          />
        )}
      />
    </TitledModal>
  );
}

import { FlatList } from 'react-native';

import { OptionRow } from '#/features/shared/tripDetails/OptionRow';

import { TitledModal } from './TitledModal';

interface OptionListModalProps<Option> {
  title: string;
  isVisible: boolean;
  options: readonly Option[];
  textOf?: (option: Option) => string;
  onSelect: (option: Option) => void;
  /** Also called after a choice. */
  onClose: () => void;
}

export function OptionListModal<Option>({
  options,
  textOf = String,
  onSelect,
  ...modal
}: OptionListModalProps<Option>) {
  return (
    <TitledModal {...modal}>
      <FlatList
        data={options}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item }) => (
          <OptionRow
            text={textOf(item)}
            height={40}
            marginHorizontal={24}
            paddingVertical={0}
            activeOpacity={1}
            onPress={() => {
              onSelect(item);
              modal.onClose();
            }}
          />
        )}
      />
    </TitledModal>
  );
}

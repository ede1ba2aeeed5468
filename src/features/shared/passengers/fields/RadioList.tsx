import { FlatList, StyleSheet } from 'react-native';

import { ChoiceRow, ChoiceSeparator } from '#/ui/common/lists/ChoiceRow';

interface RadioListProps<Item> {
  items: readonly Item[];
  labelOf: (item: Item) => string;
  isSelected: (item: Item) => boolean;
  onSelect: (item: Item) => void;
}

export function RadioList<Item>({ items, labelOf, isSelected, onSelect }: RadioListProps<Item>) {
  return (
    <FlatList
      role="radiogroup"
      data={items}
      keyExtractor={(_, index) => String(index)}
      ItemSeparatorComponent={ChoiceSeparator}
      contentContainerStyle={styles.content}
      renderItem={({ item }) => (
        <ChoiceRow
          option={{ label: labelOf(item), value: item }}
          isCheckBox={false}
          isSelected={isSelected(item)}
          onPress={() => onSelect(item)}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: 20 } });

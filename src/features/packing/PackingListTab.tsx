/*
 * Renders one tab of the packing list, in sections whose headers stick to the top. `renderRow`
 * picks the form of a row by its type: the input field, a swipeable row for the traveller's own
 * items, or a plain checkbox row. Adding and deleting go straight to the store.
 */
import { observer } from 'mobx-react-lite';
import { SectionList } from 'react-native';

import { CONSTANT_customCheckListName } from '#/foundation/constants/appConstants';
import { toDisplayCase } from '#/foundation/utils/toDisplayCase';
import { rootStore } from '#/stores/rootStore';
import type { PackingRow, PackingSection } from '#/stores/tripTools/packingList';
import { EmptyState } from '#/ui/common/layout/EmptyState';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1 } from '#/ui/tokens/colors';

import { PackingAddItemInput } from './PackingAddItemInput';
import { PackingItemRow } from './PackingItemRow';
import { PackingSwipeRow } from './PackingSwipeRow';

const INPUT_ROW = 'user-input';

interface PackingListTabProps {
  sections: readonly PackingSection[];
  isPackedTab?: boolean;
}

export const PackingListTab = observer(function PackingListTab({
  sections,
  isPackedTab = false,
}: PackingListTabProps) {
  // Both are called without the store in front of them, so they have to stay bound to it.
  const { addListItem, deleteListItem } = rootStore.packingChecklistStore;

  function renderRow({ item: row }: { item: PackingRow }) {
    // Checked first, as this row is a field and has nothing to tick.
    if (row.type === INPUT_ROW) return <PackingAddItemInput onAdd={addListItem} />;
    // On the packed tab everything is ticked, so striking it through would tell nothing.
    const checkRow = <PackingItemRow row={row} isStruck={row.isComplete && !isPackedTab} />;
    // The traveller's own items alone can be deleted.
    if (row.type !== CONSTANT_customCheckListName) return checkRow;
    // The preview is tied to id 0, so that the own items don't all slide at once.
    return (
      <PackingSwipeRow
        name={row.item}
        showsPreview={row.id === 0}
        onDelete={() => void deleteListItem(row.key)}
      >
        {checkRow}
      </PackingSwipeRow>
    );
  }

  // The other tab has no such text and renders its list even without sections.
  if (isPackedTab && sections.length === 0) {
    return <EmptyState text="Looks like you haven't started packing yet!" containerStyle={{ flex: 1 }} />;
  }
  // Section titles serve as keys, so they must differ. Item keys get a prefix: an item called
  // "user-input" becomes "item user-input" and can't clash with the field. Taps are handled while
  // the keyboard is open, so the add button works at the first press.
  return (
    <SectionList
      stickySectionHeadersEnabled
      keyboardShouldPersistTaps="handled"
      initialNumToRender={30}
      contentContainerStyle={{ paddingBottom: 24 }}
      sections={sections.map((section) => ({ ...section, key: section.title }))}
      // The input row is keyed by its type: its own key is a number that changes, and that an item's text
      // could equal.
      keyExtractor={({ type, key }) => (type === INPUT_ROW ? type : `item ${key}`)}
      renderSectionHeader={({ section }) => <PackingSectionHeader title={section.title} />}
      renderItem={renderRow}
    />
  );
});

/**
 * The background is needed because rows scroll beneath the header while it sticks.
 */
function PackingSectionHeader({ title }: { title: string }) {
  return (
    <Box paddingTop={20} paddingBottom={8} paddingHorizontal={24} backgroundColor="surface">
      <Text role="heading" variant="title" color={CONSTANT_black1}>
        {toDisplayCase(title)}
      </Text>
    </Box>
  );
}

import { useState, type ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { Modal } from '#/platform/display/Modal';
import { Header } from '#/ui/common/headers/Header';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Box } from '#/ui/primitives/Box';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';

import { FilterSection, type FilterOption } from './FilterSection';

export interface ActivityFiltersProps<Selection> {
  open: boolean;
  onClose: () => void;
  /**
   * Receives what was changed since the opening: the chosen values, or of a "RADIO" section the value or ''. The
   * filters stay open until their caller closes them.
   */
  applyFilters: (changes: Partial<Selection>) => void;
  filterOptions?: readonly FilterOption<Selection>[];
  /** Rendered below the sections. */
  children?: ReactNode;
}

/** All filters of a list, on a screen of their own. */
export function ActivityFilters<Selection>({ open, ...props }: ActivityFiltersProps<Selection>) {
  return (
    <Modal visible={open} animationType="slide" onRequestClose={props.onClose}>
      <OpenFilters {...props} />
    </Modal>
  );
}

/** Mounted only while the filters are open, so that changes that weren't applied are forgotten. */
function OpenFilters<Selection>({
  onClose,
  applyFilters,
  filterOptions = [],
  children,
}: Omit<ActivityFiltersProps<Selection>, 'open'>) {
  const { bottom } = useEdgeInsets();
  const [changes, setChanges] = useState<Partial<Selection>>({});
  return (
    <Column flex={1} backgroundColor="#F8F7FC">
      <Header title="Filters" leftAction={onClose} />
      <ScrollView contentContainerStyle={{ gap: 4, paddingVertical: 4 }}>
        {filterOptions.map(({ key, selectedValues, ...section }) => (
          <FilterSection
            key={key}
            {...section}
            // A section that is closed and opened again shows what was changed before.
            selectedValues={key in changes ? ([changes[key]].flat() as string[]) : selectedValues}
            onSelect={(choice) => setChanges((others) => ({ ...others, [key]: choice }))}
          />
        ))}
        {children}
      </ScrollView>
      <Box padding={16} paddingBottom={16 + bottom} backgroundColor="surface">
        <Button text="View results" alignSelf="stretch" height={48} onPress={() => applyFilters(changes)} />
      </Box>
    </Column>
  );
}

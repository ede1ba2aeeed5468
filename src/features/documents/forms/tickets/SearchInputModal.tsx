/*
 * Shows a field with its current value and, when pressed, a full-screen list to choose a new one
 * from. The value belongs to the parent, while the open state and the search text are kept here.
 * Typing narrows the list on each render, and pressing an entry reports it and closes the modal. A
 * placeholder from the parent replaces the list but leaves the search bar and the close button
 * usable.
 */
import { useState, type ReactNode } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { matchesSearchText } from '#/foundation/utils/matchesSearchText';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { EmptyState } from '#/ui/common/layout/EmptyState';
import { FullScreenModal } from '#/ui/common/modals/FullScreenModal';
import { Box } from '#/ui/primitives/Box';
import { CloseButton } from '#/ui/primitives/CloseButton';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { TextInput } from '#/ui/primitives/TextInput';
import { Screen } from '#/ui/screen/Screen';

/**
 * Generic so that onSelect gets back the caller's own entry type, while the component itself
 * relies only on its label.
 */
interface SearchInputModalProps<Entry> {
  label: string;
  /**
   * Displayed as it is and not looked up in the list, so a saved value shows even before the list
   * has loaded. When empty, the field shows its label alone.
   */
  value: string;
  list: readonly Entry[];
  /** Shown in place of the list while it loads, or when it has failed to. */
  placeholder?: ReactNode;
  /**
   * Stops the press that opens the list and changes the chevron's colour.
   */
  disabled: boolean;
  onSelect: (entry: Entry) => void;
}

/** A field whose value is chosen from a long list, which opens over the screen and can be searched. */
export function SearchInputModal<Entry extends { label: string }>({
  label,
  value,
  list,
  placeholder,
  disabled,
  onSelect,
}: SearchInputModalProps<Entry>) {
  const [isOpen, setIsOpen] = useState(false);
  // Held beside the open state rather than inside the modal, so closing doesn't change it.
  const [search, setSearch] = useState('');
  // Derived from the list and the search text instead of being stored, so it follows a list that
  // arrives while the modal is open. If nothing is left, the message "Search not found" appears
  // only when there is search text.
  const found = list.filter((entry) => matchesSearchText(search, entry.label));
  const close = () => setIsOpen(false);

  return (
    <>
      <Touchable
        justifyContent="center"
        gap={2}
        minHeight={56}
        paddingLeft={16}
        paddingRight={40}
        borderRadius={8}
        backgroundColor="surface"
        disabled={disabled}
        onPress={() => setIsOpen(true)}
      >
        <Text variant="caption" color="textMuted">
          {label}
        </Text>
        {value ? (
          <Text variant="body" numberOfLines={1} color="textPrimary">
            {value}
          </Text>
        ) : null}
        <Box position="absolute" right={16}>
          <Icon name="ChevronDown" width={14} fill={disabled ? 'outline' : 'textMuted'} />
        </Box>
      </Touchable>
      <FullScreenModal aria-label={label} visible={isOpen} onClose={close}>
        <Screen avoidKeyboard>
          <Row alignItems="center" gap={16} padding={16}>
            <Row
              flex={1}
              alignItems="center"
              gap={8}
              paddingHorizontal={12}
              borderRadius={8}
              backgroundColor="surfaceMuted"
            >
              <Icon name="Search" width={16} fill="textMuted" />
              <TextInput
                placeholder="Search..."
                value={search}
                onChangeText={setSearch}
                autoCorrect={false}
                flex={1}
                height={44}
                fontSize={15}
                outlineWidth={0}
              />
            </Row>
            <CloseButton onPress={close} />
          </Row>
          {placeholder || (
            <FlatList
              data={found}
              initialNumToRender={20}
              keyboardShouldPersistTaps="handled"
              contentContainerStyle={{ paddingHorizontal: 16 }}
              ListEmptyComponent={<EmptyState text={search ? 'Search not found' : undefined} />}
              renderItem={({ item }) => (
                <Touchable
                  paddingVertical={16}
                  borderBottomWidth={StyleSheet.hairlineWidth}
                  borderColor="outline"
                  onPress={() => {
                    // The whole entry is passed on, not only its label. The parent is told first,
                    // then the modal closes; the close button takes only the second step and so
                    // leaves the value alone.
                    onSelect(item);
                    close();
                  }}
                >
                  <Text variant="body" color="textPrimary">
                    {item.label}
                  </Text>
                </Touchable>
              )}
            />
          )}
        </Screen>
      </FullScreenModal>
    </>
  );
}

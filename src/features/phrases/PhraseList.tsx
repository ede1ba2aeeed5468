/*
 * Lists phrases as plain rows and hands the text of the tapped one to the caller, after recording
 * the click. It keeps no state, so one component serves the pinned page and the categories alike.
 */
import { FlatList, StyleSheet } from 'react-native';

import { EmptyState } from '#/ui/common/layout/EmptyState';
import { Pressable } from '#/ui/primitives/Pressable';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black2, CONSTANT_firstColorBackground, theme } from '#/ui/tokens/colors';

import { recordPhraseClick } from './recordPhraseClick';

interface PhraseListProps {
  /**
   * The strings have no key of their own and FlatList falls back to their index, so a phrase that
   * occurs twice doesn't clash.
   */
  phrases: readonly string[];
  selectPhrase: (phrase: string) => void;
}

/**
 * With `handled`, a tap on a row while the keyboard is up selects the phrase at once, where the
 * default would spend that tap on closing the keyboard.
 */
export function PhraseList({ phrases, selectPhrase }: PhraseListProps) {
  return (
    <FlatList
      data={phrases}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ paddingBottom: 24 }}
      ListEmptyComponent={
        <EmptyState text="No Items in this section yet..." containerStyle={{ marginTop: 48 }} />
      }
      renderItem={({ item }) => (
        <PhraseRow
          phrase={item}
          onPress={() => {
            recordPhraseClick('book');
            selectPhrase(item);
          }}
        />
      )}
    />
  );
}

/**
 * The height is a minimum, so a long phrase wraps and its row grows.
 */
function PhraseRow({ phrase, onPress }: { phrase: string; onPress: () => void }) {
  return (
    <Pressable
      justifyContent="center"
      minHeight={40}
      paddingVertical={8}
      paddingHorizontal={24}
      borderBottomWidth={StyleSheet.hairlineWidth}
      borderColor="outline"
      backgroundColor={CONSTANT_firstColorBackground}
      pressedStyle={{ backgroundColor: theme.colors.surface }}
      onPress={onPress}
    >
      <Text variant="body" color={CONSTANT_black2}>
        {phrase}
      </Text>
    </Pressable>
  );
}

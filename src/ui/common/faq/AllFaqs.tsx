/*
 * Covers the screen with a list of questions that narrows as the user types. The text typed is the
 * only state, and the questions shown are worked out from it at each render. Closing is left to
 * the caller: the button and the system's request to close both call `onClose`, and the search is
 * forgotten once the caller unmounts this.
 */
import { useState } from 'react';
import { FlatList } from 'react-native';

import { matchesSearchText } from '#/foundation/utils/matchesSearchText';
import { Modal } from '#/platform/display/Modal';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { TextInput } from '#/ui/primitives/TextInput';

import { FaqItem, type Faq } from './FaqItem';

/** All questions over the whole screen, with a search field. */
export function AllFaqs({ list, onClose }: { list: readonly Faq[]; onClose: () => void }) {
  // The top inset pads the whole column, but the bottom one pads only the list's content. The list
  // can so run to the screen's edge while its last question still scrolls clear of it.
  const { top, bottom } = useEdgeInsets();
  const [search, setSearch] = useState('');
  // Only the questions are searched, not the answers. Rows are keyed by their place in this
  // result, so while typing, `#0` can pass from one question to another, and state kept inside a
  // row would stay with the place, not the question.
  const found = list.filter(({ question }) => matchesSearchText(search, question));

  return (
    <Modal aria-label="Frequently asked questions" animationType="slide" onRequestClose={onClose}>
      <Column flex={1} paddingTop={top} backgroundColor="surface">
        <Row alignItems="center" gap={14} paddingHorizontal={20} paddingTop={10} paddingBottom={20}>
          <TextInput
            placeholder="Search"
            value={search}
            onChangeText={setSearch}
            flex={1}
            height={45}
            paddingHorizontal={12}
            borderWidth={1}
            borderColor="neutral003"
            borderRadius={8}
            fontSize={15}
          />
          <Button
            variant="outline"
            text="Close"
            height={45}
            borderWidth={0}
            paddingHorizontal={0}
            onPress={onClose}
          />
        </Row>
        <FlatList
          data={found}
          keyExtractor={(_, index) => `#${index}`}
          renderItem={({ item }) => <FaqItem faq={item} paddingHorizontal={20} />}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ paddingBottom: bottom }}
        />
      </Column>
    </Modal>
  );
}

/*
 * Keeps the typed text in its own state and tells the caller of every change through `onSearch`,
 * at once and without a delay. The back arrow calls `onClose` in place of navigating; closing
 * neither clears the text nor searches again, so a caller who wants that does it in `onClose`.
 */
import { useState } from 'react';

import { Touchable } from '#/ui/common/buttons/Touchable';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { TextInput } from '#/ui/primitives/TextInput';

import { HeaderBack } from './HeaderBack';

interface HeaderSearchProps {
  onSearch: (text: string) => void;
  onClose: () => void;
}

/** The search field that covers a header. */
export function HeaderSearch({ onSearch, onClose }: HeaderSearchProps) {
  const [text, setText] = useState('');
  // Typing and the clear button both go through here, so that the field and the caller's results
  // can't drift apart.
  const search = (wanted: string) => {
    setText(wanted);
    onSearch(wanted);
  };

  return (
    <Row flex={1} alignItems="center" paddingHorizontal={20}>
      <HeaderBack onPress={onClose} />
      <TextInput
        autoFocus
        placeholder="Search"
        value={text}
        onChangeText={search}
        returnKeyType="search"
        flex={1}
        height="100%"
        paddingLeft={8}
        fontSize={16}
        lineHeight={20}
        color="neutral007"
        outlineWidth={0}
      />
      {text !== '' && (
        <Touchable aria-label="Clear" onPress={() => search('')}>
          <Icon name="CloseCircle" width={20} fill="grey007" />
        </Touchable>
      )}
    </Row>
  );
}

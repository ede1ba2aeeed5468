/*
 * Gives the packing list a field for the traveller's own items. The keyboard's done key and the
 * add button both end in `add`, which empties the field, hands the trimmed text to `onAdd` and
 * puts it back if it wasn't saved.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { hideKeyboard } from '#/platform/display/keyboard';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Row } from '#/ui/primitives/Row';
import { TextInput } from '#/ui/primitives/TextInput';
import { CONSTANT_black2, CONSTANT_firstColor, CONSTANT_shade2 } from '#/ui/tokens/colors';
import { CONSTANT_checkBoxIcon, CONSTANT_closeIcon } from '#/ui/tokens/glyphNames';

import { recordPackingClick } from './recordPackingClick';

interface PackingAddItemInputProps {
  /** Resolves to whether the item was saved. */
  onAdd: (text: string) => Promise<boolean>;
}

export function PackingAddItemInput({ onAdd }: PackingAddItemInputProps) {
  const [text, setText] = useState('');

  // `control` tells the two ways of adding apart in the recorded click.
  async function add(control: 'addItem' | 'addItemKeyboard') {
    recordPackingClick(control);
    hideKeyboard();
    // Emptied before the save, so that the next item can be typed while this one is under way.
    setText('');
    const item = text.trim();
    // Blank input never reaches `onAdd`. The updater function sees what was typed during the wait:
    // if "Camera" fails after "Hat" was typed, the field reads "Camera, Hat".
    if (item && !(await onAdd(item))) setText((typedSince) => [item, typedSince].filter(Boolean).join(', '));
  }

  // The borders keep their width while the field is empty and just take another colour, so nothing
  // moves. The close glyph, turned by 45 degrees, serves as the plus sign.
  return (
    <Row
      alignItems="center"
      gap={12}
      marginHorizontal={24}
      borderTopWidth={StyleSheet.hairlineWidth}
      borderBottomWidth={StyleSheet.hairlineWidth}
      borderColor={text ? 'outline' : 'surface'}
    >
      <FontIcon name={CONSTANT_checkBoxIcon} size={16} color={CONSTANT_shade2} />
      <TextInput
        placeholder="Add your own item"
        returnKeyType="done"
        flex={1}
        height={44}
        padding={0}
        outlineWidth={0}
        fontSize={15}
        color={CONSTANT_black2}
        value={text}
        onChangeText={setText}
        onSubmitEditing={() => void add('addItemKeyboard')}
      />
      {text !== '' && (
        <Touchable aria-label="Add item" padding={12} onPress={() => void add('addItem')}>
          <FontIcon
            name={CONSTANT_closeIcon}
            size={16}
            color={CONSTANT_firstColor}
            style={{ transform: [{ rotate: '45deg' }] }}
          />
        </Touchable>
      )}
    </Row>
  );
}

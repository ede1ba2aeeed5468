/*
 * Edits a story in a native text field that shows plain lines. The stored text is read once into
 * text with formats and pictures; each change goes through editText, which carries those along,
 * and the result is passed to onChange in the form that the story needs.
 */
import { useImperativeHandle, useRef, useState } from 'react';
import type { TextInput as NativeTextInput } from 'react-native';

import { TextInput } from '#/ui/primitives/TextInput';
import { CONSTANT_black1 } from '#/ui/tokens/colors';
import { CONSTANT_primaryRegular, CONSTANT_primarySemiBold } from '#/ui/tokens/fonts';

import { BODY_PLACEHOLDER, type BodyEditorProps } from './BodyEditor';
import { editText, hasMarkup, readHtml, readPlainText, toHtml } from './formattedText';

/** A plain field. It shows no formatting, but a story that has some keeps it. */
export function PlainTextEditor({ ref, storedText, onChange, onEditingChange }: BodyEditorProps) {
  const input = useRef<NativeTextInput>(null);
  const isFormatted = hasMarkup(storedText);
  // Kept from the first render, because change compares later text with it.
  const [stored] = useState(() => (isFormatted ? readHtml(storedText) : readPlainText(storedText)));
  const [body, setBody] = useState(stored);

  useImperativeHandle(ref, () => ({
    focus: () => input.current?.focus(),
    blur: () => input.current?.blur(),
  }));

  function change(text: string) {
    const edited = editText(body, text);
    setBody(edited);
    // Text that is back at its first state gives the stored string itself, not a rewritten one.
    // Otherwise a plain story stays plain, so "1 < 2" is saved as typed, until it contains
    // something that hasMarkup would take for tags; then toHtml escapes it.
    if (text === stored.text) onChange(storedText);
    else onChange(isFormatted || hasMarkup(text) ? toHtml(edited) : text);
  }

  return (
    <TextInput
      ref={input}
      multiline
      value={body.text}
      placeholder={BODY_PLACEHOLDER}
      flex={1}
      paddingHorizontal={24}
      paddingVertical={12}
      fontFamily={body.text ? CONSTANT_primaryRegular : CONSTANT_primarySemiBold}
      fontSize={15}
      lineHeight={26}
      color={CONSTANT_black1}
      placeholderTextColor="textDisabled"
      textAlignVertical="top"
      onChangeText={change}
      onFocus={() => onEditingChange(true)}
      onBlur={() => onEditingChange(false)}
    />
  );
}

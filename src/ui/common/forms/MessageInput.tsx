/*
 * Shows an optional caption above either a multiline text input or a drop-down, as
 * `isSelectionMode` decides. Each mode has its own value and callback: `text` with `onChangeText`,
 * and `selectedOption` with `onOptionsChange`. Both values are held by the owner.
 */
import type { Ref } from 'react';
import type { StyleProp, TextInput as NativeTextInput, TextStyle, ViewStyle } from 'react-native';

import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { TextInput } from '#/ui/primitives/TextInput';
import { CONSTANT_primaryRegular, CONSTANT_primarySemiBold } from '#/ui/tokens/fonts';

import { DropDown, type DropDownOption } from './DropDown';

interface MessageInputProps {
  label?: string;
  /** A drop-down of `options` takes the place of the text field. */
  isSelectionMode?: boolean;
  text?: string;
  textPlaceholder?: string;
  /**
   * This and the other field callbacks reach the text input through `fieldProps`, so they are not
   * called in selection mode.
   */
  onChangeText?: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  onSubmitEditing?: () => void;
  /** The return key leaves the field instead of starting a new line. */
  blurOnSubmit?: boolean;
  inputRef?: Ref<NativeTextInput>;
  inputStyle?: StyleProp<TextStyle>;
  options?: readonly DropDownOption[];
  /**
   * Compared with the `value` of the options, not with their `label`.
   */
  selectedOption?: string;
  onOptionsChange?: (value: string) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A field for several lines under a caption. */
export function MessageInput({
  label,
  isSelectionMode = false,
  text,
  textPlaceholder,
  inputRef,
  inputStyle,
  options = [],
  selectedOption,
  onOptionsChange,
  containerStyle,
  ...fieldProps
}: MessageInputProps) {
  // The font follows the text: semi-bold while it is empty, which is when the placeholder shows,
  // and regular from the first character on. `fieldProps` is spread first, so the props written
  // after it win.
  return (
    <Column gap={8} style={containerStyle}>
      {label ? (
        <Text variant="smallStrong" color="textMuted">
          {label}
        </Text>
      ) : null}
      {isSelectionMode ? (
        <DropDown label={label} options={options} value={selectedOption} onChange={onOptionsChange} />
      ) : (
        <TextInput
          {...fieldProps}
          ref={inputRef}
          multiline
          value={text}
          placeholder={textPlaceholder}
          placeholderTextColor="textDisabled"
          padding={0}
          textAlignVertical="top"
          fontFamily={text ? CONSTANT_primaryRegular : CONSTANT_primarySemiBold}
          fontSize={16}
          lineHeight={20}
          color="textPrimary"
          style={inputStyle}
        />
      )}
    </Column>
  );
}

/*
 * Draws a rounded search row with an optional back arrow, an optional search icon, the text input
 * and a clear button. The text is held by the owner: typing reports through `onChangeText`, and
 * the clear button appears as soon as the owner passes a text that is not empty.
 */
import type { Ref } from 'react';
import { StyleSheet, type StyleProp, type TextInput as NativeTextInput, type ViewStyle } from 'react-native';

import { Touchable } from '#/ui/common/buttons/Touchable';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import type { Color } from '#/ui/primitives/StyleProps';
import { TextInput, type TextInputProps } from '#/ui/primitives/TextInput';
import { CONSTANT_shade1, CONSTANT_shade5, CONSTANT_white } from '#/ui/tokens/colors';
import { CONSTANT_backIcon, CONSTANT_closeIcon } from '#/ui/tokens/glyphNames';

/**
 * `value`, `placeholder` and `ref` are left out because `text`, `textPlaceholder` and `searchRef`
 * take their place.
 */
interface SearchBoxProps extends Omit<TextInputProps, 'value' | 'placeholder' | 'ref'> {
  text: string;
  onChangeText: (text: string) => void;
  textPlaceholder?: string;
  /**
   * Has to set `text` to '' in the owner; the press does not empty the input by itself and does
   * not call `onChangeText`.
   */
  onClear: () => void;
  /** Without it the box has no arrow. */
  onBackPress?: () => void;
  hasSearchIcon?: boolean;
  /**
   * Colors the back arrow and the search icon. The clear button keeps its own colors.
   */
  iconColor?: Color;
  containerStyle?: StyleProp<ViewStyle>;
  innerBoxStyle?: StyleProp<ViewStyle>;
  inputStyle?: TextInputProps['style'];
  searchRef?: Ref<NativeTextInput>;
}

export function SearchBox({
  text,
  textPlaceholder,
  onClear,
  onBackPress,
  hasSearchIcon = false,
  iconColor = CONSTANT_shade1,
  placeholderTextColor = CONSTANT_shade1,
  containerStyle,
  innerBoxStyle,
  inputStyle,
  searchRef,
  ...props
}: SearchBoxProps) {
  // The input's rest props come after the font size and outline, which a caller can therefore
  // change, but before the ref, value and placeholder, which it cannot.
  return (
    <Box height={40} margin={16} backgroundColor="surface" style={containerStyle}>
      <Row
        alignItems="center"
        gap={12}
        minHeight={40}
        paddingHorizontal={12}
        borderRadius={8}
        backgroundColor={CONSTANT_shade5}
        style={innerBoxStyle}
      >
        {onBackPress && (
          <Touchable aria-label="Back" onPress={onBackPress}>
            <FontIcon name={CONSTANT_backIcon} size={16} color={iconColor} />
          </Touchable>
        )}
        {hasSearchIcon && <Icon name="Search" fill={iconColor} />}
        <TextInput
          fontSize={14}
          outlineWidth={0}
          {...props}
          ref={searchRef}
          value={text}
          placeholder={textPlaceholder}
          placeholderTextColor={placeholderTextColor}
          style={[styles.input, inputStyle]}
        />
        {text !== '' && (
          <Touchable
            aria-label="Clear"
            alignItems="center"
            justifyContent="center"
            width={20}
            height={20}
            borderRadius={10}
            backgroundColor={CONSTANT_shade1}
            onPress={onClear}
          >
            <FontIcon name={CONSTANT_closeIcon} size={12} color={CONSTANT_white} />
          </Touchable>
        )}
      </Row>
    </Box>
  );
}

/**
 * The input takes the width that the icons leave. Without `minWidth: 0` it could refuse to shrink
 * below its natural width in a browser and push the clear button out of the row.
 */
const styles = StyleSheet.create({ input: { flex: 1, minWidth: 0, height: 40, padding: 0 } });

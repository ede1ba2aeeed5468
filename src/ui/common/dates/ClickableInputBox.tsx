/*
 * Draws a value, or a label in its place, in a box that reacts to presses. The caller keeps the
 * value and decides what a press opens; nothing is stored here.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { Touchable } from '#/ui/common/buttons/Touchable';
import { Text } from '#/ui/primitives/Text';

export interface ClickableInputBoxProps {
  /**
   * Stands in for a missing or empty `value` at full size. The small copy appears only when there
   * is a value too, so the label is never shown twice.
   */
  label?: string;
  value?: string;
  onPress?: () => void;
  disabled?: boolean;
  error?: boolean;
  height?: number;
  containerProps?: StyleProp<ViewStyle>;
  /** Shows the label in small letters above the value. */
  labelVisible?: boolean;
  /** The font of the small label */
  fontFamily?: string;
}

/** Looks like a text field, but can only be pressed. */
export function ClickableInputBox({
  label,
  value,
  onPress,
  disabled = false,
  error = false,
  height = 51,
  containerProps,
  labelVisible = false,
  fontFamily,
}: ClickableInputBoxProps) {
  // `Touchable` looks the same when disabled, so the fading is set here. `containerProps` is a
  // style, despite its name.
  return (
    <Touchable
      activeOpacity={0.9}
      justifyContent="center"
      height={height}
      paddingHorizontal={16}
      borderRadius={8}
      borderWidth={1}
      borderColor={error ? '#EF435D' : '#F2F2F2'}
      backgroundColor="#F2F2F2"
      opacity={disabled ? 0.6 : 1}
      style={containerProps}
      disabled={disabled}
      onPress={onPress}
    >
      {labelVisible && value ? (
        <Text fontSize={11} fontFamily={fontFamily} color="#777777">
          {label}
        </Text>
      ) : null}
      <Text fontSize={15} color="#333333" numberOfLines={1}>
        {value || label}
      </Text>
    </Touchable>
  );
}

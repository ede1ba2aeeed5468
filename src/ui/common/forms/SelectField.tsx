/*
 * Shows a value, or a placeholder in a paler color, inside the shared field frame and makes the
 * whole of it one button, so the value is not typed here.
 */
import type { StyleProp, TextStyle } from 'react-native';

import { Touchable } from '#/ui/common/buttons/Touchable';
import { FieldFrame, type FieldFrameProps } from '#/ui/common/forms/FieldFrame';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_shade3 } from '#/ui/tokens/colors';

interface SelectFieldProps extends FieldFrameProps {
  placeholder?: string;
  value?: string;
  onPressAction?: () => void;
  textInputStyle?: StyleProp<TextStyle>;
}

/** An underlined field whose value is chosen where a press leads to. */
export function SelectField({
  placeholder,
  value,
  onPressAction,
  textInputStyle,
  ...frame
}: SelectFieldProps) {
  // Label "City", value "Oslo" and an error give "City, Oslo, required"; parts that are empty or
  // false are dropped along with their commas.
  const name = [frame.label || placeholder, value, frame.hasError && 'required'].filter(Boolean).join(', ');
  return (
    <Touchable aria-label={name} onPress={onPressAction}>
      <FieldFrame {...frame}>
        <Text
          flex={1}
          paddingVertical={13}
          color={value ? CONSTANT_black1 : CONSTANT_shade3}
          style={textInputStyle}
        >
          {value || placeholder}
        </Text>
      </FieldFrame>
    </Touchable>
  );
}

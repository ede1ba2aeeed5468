/*
 * Draws a rounded search row and holds no text of its own: each edit goes to onSearch, and the
 * parent hands the new text back as value. The clear button exists only while value isn't the
 * empty string. Pressing it just calls onClearSearch, so the field empties once the parent does.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { Touchable } from '#/ui/common/buttons/Touchable';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { TextInput } from '#/ui/primitives/TextInput';

export interface CountrySearchInputProps {
  value: string;
  onSearch: (text: string) => void;
  onClearSearch: () => void;
  /**
   * Styles the row around the field, not the text field.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

export function CountrySearchInput({
  value,
  onSearch,
  onClearSearch,
  containerStyle,
}: CountrySearchInputProps) {
  return (
    <Row
      alignItems="center"
      height={44}
      paddingHorizontal={16}
      borderRadius={22}
      backgroundColor="neutral009"
      style={containerStyle}
    >
      <TextInput
        placeholder="Search..."
        value={value}
        onChangeText={onSearch}
        autoCorrect={false}
        returnKeyType="search"
        flex={1}
        height="100%"
        padding={0}
        fontSize={15}
        color="neutral007"
        outlineWidth={0}
      />
      {value !== '' && (
        <Touchable aria-label="Clear" onPress={onClearSearch}>
          <Icon name="CloseCircle" width={18} fill="grey007" />
        </Touchable>
      )}
    </Row>
  );
}

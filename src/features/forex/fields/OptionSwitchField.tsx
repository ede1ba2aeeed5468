import { StyleSheet } from 'react-native';

import { Touchable } from '#/ui/common/buttons/Touchable';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black2, CONSTANT_seventhColor, CONSTANT_shade2 } from '#/ui/tokens/colors';

import { FieldLabel } from './FieldLabel';

interface OptionSwitchFieldProps {
  label: string;
  options: readonly { label: string; value: string }[];
  selectedValue: string;
  onSelect: (value: string) => void;
}

export function OptionSwitchField({ label, options, selectedValue, onSelect }: OptionSwitchFieldProps) {
  return (
    <Column>
      <FieldLabel label={label} />
      <Row
        role="radiogroup"
        aria-label={label}
        height={48}
        overflow="hidden"
        borderRadius={5}
        borderWidth={StyleSheet.hairlineWidth}
        borderColor={CONSTANT_shade2}
      >
        {options.map((option, index) => {
          const isSelected = option.value === selectedValue;
          return (
            <Touchable
              key={option.value}
              role="radio"
              aria-checked={isSelected}
              alignItems="center"
              justifyContent="center"
              flexShrink={1}
              width={60}
              borderLeftWidth={index > 0 ? StyleSheet.hairlineWidth : 0}
              borderColor={CONSTANT_shade2}
              backgroundColor={isSelected ? CONSTANT_seventhColor : 'surface'}
              onPress={() => onSelect(option.value)}
            >
              <Text variant="body" color={isSelected ? 'textInverse' : CONSTANT_black2}>
                {option.label}
              </Text>
            </Touchable>
          );
        })}
      </Row>
    </Column>
  );
}

import type { ReactNode } from 'react';

import { Pressable } from '#/ui/primitives/Pressable';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import { FIELD_HEIGHT } from './fieldLook';

interface ToggleButtonProps {
  name: string;
  options: readonly { value: string; label?: string; icon?: ReactNode }[];
  value: string;
  hasError?: boolean;
  onChange: (value: string) => void;
}

export function ToggleButton({ name, options, value, hasError, onChange }: ToggleButtonProps) {
  const borderColor = hasError ? 'danger' : 'outline';
  return (
    <Row
      role="radiogroup"
      aria-label={name}
      aria-invalid={hasError}
      flexShrink={0}
      height={FIELD_HEIGHT}
      borderWidth={1}
      borderRadius={8}
      borderColor={borderColor}
      overflow="hidden"
    >
      {options.map((option, index) => {
        const isSelected = option.value === value;
        return (
          <Pressable
            key={option.value}
            role="radio"
            aria-checked={isSelected}
            accessibilityHint={hasError ? `${name} required` : undefined}
            flexDirection="row"
            alignItems="center"
            justifyContent="center"
            gap={4}
            flexShrink={0}
            minWidth={50}
            paddingHorizontal={8}
            borderLeftWidth={index === 0 ? 0 : 1}
            borderColor={borderColor}
            backgroundColor={isSelected ? 'brandTint' : 'surface'}
            onPress={() => onChange(option.value)}
          >
            {option.icon}
            <Text
              variant={isSelected ? 'semiBold' : undefined}
              color={isSelected ? 'primary004' : 'textSecondary'}
            >
              {option.label ?? option.value}
            </Text>
          </Pressable>
        );
      })}
    </Row>
  );
}

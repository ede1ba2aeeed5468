/*
 * Draws one selectable line of a list: an optional icon, the label with an optional second text,
 * and a mark at the end that shows whether it is chosen. The row keeps no state: `isSelected`
 * comes in, a press goes out through `onPress`, and the mark changes once the caller renders again
 * with the new value.
 */
import type { ReactNode } from 'react';

import { Box, type BoxProps } from '#/ui/primitives/Box';
import { Icon } from '#/ui/primitives/Icon';
import { Pressable } from '#/ui/primitives/Pressable';
import { Row } from '#/ui/primitives/Row';
import { Text, type TextProps } from '#/ui/primitives/Text';

export interface ChoiceOption<Value> {
  label: string;
  value: Value;
  /** Shown at the right of the label. */
  subLabel?: string;
  /** Shown before the label. */
  iconElement?: ReactNode;
}

interface ChoiceRowProps {
  /**
   * The row reads the texts and the icon but not `value`, so `unknown` lets it take options of
   * whatever value type.
   */
  option: ChoiceOption<unknown>;
  isSelected: boolean;
  /** A check box, otherwise a radio button. */
  isCheckBox: boolean;
  onPress: () => void;
  labelTextContainerProps?: BoxProps & { subLabelProps?: TextProps };
}

/** One of the options of `CheckBoxes`. */
export function ChoiceRow({
  option,
  isSelected,
  isCheckBox,
  onPress,
  labelTextContainerProps = {},
}: ChoiceRowProps) {
  // `subLabelProps` has to come out first, as the rest is spread onto the `Row` around both texts.
  // Both spreads follow the defaults, so the caller's props win.
  const { subLabelProps, ...textContainerProps } = labelTextContainerProps;
  // Both names of the pair are settled here, and `isSelected` picks between them below.
  const [on, off] = isCheckBox
    ? (['CheckBoxActive', 'CheckBoxBlank'] as const)
    : (['RadioButtonChecked', 'RadioButtonUnchecked'] as const);
  return (
    <Pressable
      role={isCheckBox ? 'checkbox' : 'radio'}
      aria-checked={isSelected}
      flexDirection="row"
      alignItems="center"
      gap={14}
      minHeight={54}
      paddingVertical={4}
      onPress={onPress}
    >
      {option.iconElement}
      <Row flex={1} alignItems="center" justifyContent="space-between" gap={10} {...textContainerProps}>
        <Text fontSize={15} lineHeight={19} color="textPrimary">
          {option.label}
        </Text>
        {option.subLabel ? (
          <Text fontSize={15} lineHeight={19} color="textMuted" {...subLabelProps}>
            {option.subLabel}
          </Text>
        ) : null}
      </Row>
      <Icon name={isSelected ? on : off} width={20} fill={isSelected ? 'primary004' : 'neutral004'} />
    </Pressable>
  );
}

export const ChoiceSeparator = () => <Box height={1} backgroundColor="neutral010" />;

/*
 * Shows the chosen option's label as a button and, while open, a menu of the options beneath it.
 * Whether the menu is open is state of this component, but the choice belongs to the owner: a
 * press reports the option's value through `onChange`, and the shown label changes when the owner
 * passes the new `value` back.
 */
import { useState } from 'react';
import { Keyboard, ScrollView } from 'react-native';

import { Touchable } from '#/ui/common/buttons/Touchable';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_arrowDown } from '#/ui/tokens/glyphNames';
import { CONSTANT_elevationFive } from '#/ui/tokens/layout';

export interface DropDownOption {
  label: string;
  /**
   * Has to be unique among the options, since it is the React key of the row and decides which
   * option counts as chosen.
   */
  value: string;
}

interface DropDownProps {
  /** What is chosen, for screen readers. */
  label?: string;
  options: readonly DropDownOption[];
  value?: string;
  onChange?: (value: string) => void;
}

const ROW_HEIGHT = 40;
/**
 * The menu grows to at most 40 * 6 = 240; a seventh option is reached by scrolling.
 */
const VISIBLE_ROWS = 6;

/** The chosen option, which unfolds the others below it. */
export function DropDown({ label, options, value, onChange }: DropDownProps) {
  const [isOpen, setIsOpen] = useState(false);
  // Stays undefined when `value` is missing or matches no option, and the button then reads
  // "Select" in the disabled color.
  const chosen = options.find((option) => option.value === value)?.label;

  return (
    <Box>
      <Touchable
        aria-label={[label, chosen].filter(Boolean).join(', ')}
        aria-expanded={isOpen}
        flexDirection="row"
        alignItems="center"
        gap={8}
        height={24}
        backgroundColor="surface"
        onPress={() => {
          Keyboard.dismiss();
          setIsOpen(!isOpen);
        }}
      >
        <Text fontSize={16} numberOfLines={1} color={chosen ? 'textPrimary' : 'textDisabled'}>
          {chosen ?? 'Select'}
        </Text>
        <FontIcon name={CONSTANT_arrowDown} size={8} color={theme.colors.textPrimary} />
      </Touchable>
      {isOpen && (
        <Box role="menu" marginTop={4} borderRadius={4} backgroundColor="surface" {...CONSTANT_elevationFive}>
          <ScrollView nestedScrollEnabled style={{ maxHeight: ROW_HEIGHT * VISIBLE_ROWS }}>
            {options.map((option) => (
              <Touchable
                key={option.value}
                role="menuitem"
                justifyContent="center"
                height={ROW_HEIGHT}
                paddingHorizontal={16}
                onPress={() => {
                  // A press on the option that is already chosen also closes the menu and calls
                  // `onChange` with the same value.
                  setIsOpen(false);
                  onChange?.(option.value);
                }}
              >
                <Text
                  fontSize={16}
                  numberOfLines={1}
                  color={option.value === value ? 'brand' : 'textPrimary'}
                >
                  {option.label}
                </Text>
              </Touchable>
            ))}
          </ScrollView>
        </Box>
      )}
    </Box>
  );
}

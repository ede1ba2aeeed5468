/*
 * Keeps a list of chosen values, switches one of them at each press and reports the result. The
 * choice lives here but follows the caller: when `selectedValues` changes in content to a list
 * that isn't empty, that list takes over. A caller can therefore pass the values back after each
 * press or leave them out altogether.
 */
import { useState } from 'react';

import { isDeepEqual } from '#/foundation/utils/isDeepEqual';
import { Touchable } from '#/ui/common/buttons/Touchable';
import type { BoxProps } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

interface GroupOption<Value> {
  label: string;
  /**
   * Serves as the React key as well, so it must be unique among the options.
   */
  value: Value;
}

export interface GroupButtonProps<Value> extends Omit<BoxProps, 'children'> {
  options?: readonly GroupOption<Value>[];
  /** Chosen by the caller. An empty list leaves the choice as it is. */
  selectedValues?: readonly Value[];
  /**
   * Called on presses only, not when the caller's values take over. `pressed` may be the option
   * that was just turned off.
   */
  onSelect?: (values: Value[], pressed: GroupOption<Value>) => void;
}

/** A row of buttons, of which any number can be on. Other props are style values of the row. */
export function GroupButton<Value extends string | number>({
  options = [],
  selectedValues = [],
  onSelect,
  ...props
}: GroupButtonProps<Value>) {
  const [chosen, setChosen] = useState([...selectedValues]);
  // The caller's list as last seen, kept apart from `chosen` so that a press isn't mistaken for a
  // change by the caller.
  const [given, setGiven] = useState(selectedValues);
  // Compared by content, because the default `[]` is a new array at each render and a comparison
  // by reference would set state without end. Setting state during rendering makes React render
  // again at once, before the old choice is shown, and `setGiven` ends the round by making the two
  // equal.
  if (!isDeepEqual(given, selectedValues)) {
    setGiven(selectedValues);
    if (selectedValues.length > 0) setChosen([...selectedValues]);
  }

  function press(option: GroupOption<Value>) {
    // Taking the option out tells whether it was on. From [1, 2], pressing 2 leaves the shorter
    // [1], which is the new choice. Pressing 3 removes nothing, so it is added at the end: [1, 2,
    // 3].
    const others = chosen.filter((value) => value !== option.value);
    const values = others.length < chosen.length ? others : [...chosen, option.value];
    setChosen(values);
    onSelect?.(values, option);
  }

  return (
    <Row role="group" borderWidth={1} borderRadius={4} borderColor="outline" {...props}>
      {options.map((option, index) => {
        const isOn = chosen.includes(option.value);
        return (
          <Touchable
            key={option.value}
            role="checkbox"
            aria-checked={isOn}
            flex={1}
            alignItems="center"
            justifyContent="center"
            minHeight={36}
            paddingHorizontal={4}
            borderLeftWidth={index > 0 ? 1 : 0}
            borderColor="outline"
            backgroundColor={isOn ? '#00774F' : 'transparent'}
            onPress={() => press(option)}
          >
            <Text fontSize={17} lineHeight={21} textAlign="center" color={isOn ? 'neutral001' : 'neutral006'}>
              {option.label}
            </Text>
          </Touchable>
        );
      })}
    </Row>
  );
}

import { Fragment, useState } from 'react';
import { FlatList, type StyleProp, type ViewStyle } from 'react-native';

import { isDeepEqual } from '#/foundation/utils/isDeepEqual';
import type { BoxProps } from '#/ui/primitives/Box';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import type { TextProps } from '#/ui/primitives/Text';

import { ChoiceRow, ChoiceSeparator, type ChoiceOption } from './ChoiceRow';

export interface CheckBoxesProps<Value> extends Omit<BoxProps, 'children'> {
  options?: readonly ChoiceOption<Value>[];
  /** Selected by the caller. An empty list leaves the selection as it is. */
  selectedValues?: readonly Value[];
  /** Several choices, in check boxes. Otherwise one, in radio buttons. */
  isMultiple?: boolean;
  /**
   * With several choices it receives them all; with one choice that value, or '' when it is taken back.
   * "Apply" and "Clear filter" always give a list.
   */
  onSelect?(selection: Value[] | Value | '', option?: ChoiceOption<Value>): void;
  /** Only tells of the selection when its "Apply" button is pressed. */
  apply?: boolean;
  /** Offers "Clear filter" while something is selected. */
  showClear?: boolean;
  labelTextContainerProps?: BoxProps & { subLabelProps?: TextProps };
  footerStyle?: StyleProp<ViewStyle>;
}

/** Options to choose from. With "Apply" or "Clear filter" the list scrolls above them. */
export function CheckBoxes<Value>({
  options = [],
  selectedValues = [],
  isMultiple = true,
  onSelect,
  apply = false,
  showClear = false,
  labelTextContainerProps,
  footerStyle,
  ...props
}: CheckBoxesProps<Value>) {
  const [selection, setSelection] = useState([...selectedValues]);
  const [given, setGiven] = useState(selectedValues);
  if (!isDeepEqual(given, selectedValues)) {
    setGiven(selectedValues);
    if (selectedValues.length > 0) setSelection([...selectedValues]);
  }

  const press = (option: ChoiceOption<Value>) => {
    const { value } = option;
    const others = isMultiple ? selection.filter((other) => other !== value) : [];
    const isTakenBack = selection.includes(value);
    const selected = isTakenBack ? others : [...others, value];
    setSelection(selected);
    if (apply) return;
    if (isMultiple) onSelect?.(selected, option);
    else onSelect?.(isTakenBack ? '' : value, option);
  };

  const drawOption = (option: ChoiceOption<Value>) => (
    <ChoiceRow
      option={option}
      isSelected={selection.includes(option.value)}
      isCheckBox={isMultiple}
      onPress={() => press(option)}
      labelTextContainerProps={labelTextContainerProps}
    />
  );
  const keyOf = ({ label }: ChoiceOption<Value>, index: number) => `${label}_${index}`;

  if (!apply && !showClear) {
    return (
      <Column role={isMultiple ? 'group' : 'radiogroup'} {...props}>
        {options.map((option, index) => (
          <Fragment key={keyOf(option, index)}>
            {index > 0 && <ChoiceSeparator />}
            {drawOption(option)}
          </Fragment>
        ))}
      </Column>
    );
  }

  const canClear = showClear && selection.length > 0;
  return (
    <Column role={isMultiple ? 'group' : 'radiogroup'} flexShrink={1} {...props}>
      <FlatList
        data={options}
        extraData={selection}
        keyExtractor={keyOf}
        renderItem={({ item }) => drawOption(item)}
        ItemSeparatorComponent={ChoiceSeparator}
      />
      {options.length > 0 && (canClear || apply) && (
        <Row gap={12} minHeight={68} paddingVertical={12} paddingHorizontal={16} style={footerStyle}>
          {canClear && (
            <Button
              variant="outline"
              text="Clear filter"
              textProps={{ fontSize: 13, color: 'green006' }}
              flex={1}
              height={44}
              borderWidth={1}
              onPress={() => {
                setSelection([]);
                onSelect?.([]);
              }}
            />
          )}
          {apply && <Button text="Apply" flex={1} height={48} onPress={() => onSelect?.(selection)} />}
        </Row>
      )}
    </Column>
  );
}

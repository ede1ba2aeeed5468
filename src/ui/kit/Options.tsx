/*
 * Draws options as a list of rows and marks the chosen ones. The choice itself is held by the
 * caller: it comes in as `value`, and a press only hands the pressed option to `setValue`.
 * `Options` turns the value into a set of keys and tells each `OptionRow` whether it is chosen.
 * The only state kept here is whether a pointer is over a row.
 */
import { useState, type ReactElement } from 'react';
import { FlatList, type ListRenderItemInfo } from 'react-native';

import { CheckBox } from '#/ui/primitives/CheckBox';
import { Column } from '#/ui/primitives/Column';
import { Pressable, type PressableProps } from '#/ui/primitives/Pressable';
import { Text, type TextProps } from '#/ui/primitives/Text';

import { listChosen, readField, type Option } from './select/options';

type RowLook = Omit<PressableProps, 'children' | 'ref'> & { textProps?: TextProps };

export interface OptionsProps<Item extends Option> {
  options: readonly Item[];
  /** What is chosen: one option, or a list of them with `multiple`. */
  value?: Item | readonly Item[];
  /**
   * Gets the option that was pressed, whether or not it was chosen before. With `multiple` the
   * caller has to work out the new list.
   */
  setValue: (pressed: Item) => void;
  /** The fields that tell options apart, that are shown, and that are shown below */
  optionKey: string;
  optionName: string;
  optionSubName?: string;
  /**
   * Both true and 'drawer' give check box roles here.
   */
  multiple?: boolean | 'drawer';
  /** A check box in every row, with `multiple` */
  showIcon?: boolean;
  /**
   * Replaces the whole row, so the looks, `showIcon` and the marking of chosen rows are then up to
   * the caller.
   */
  renderOption?: (
    option: Item,
    setValue: (pressed: Item) => void,
    row: Omit<ListRenderItemInfo<Item>, 'item'>,
  ) => ReactElement | null;
  optionProps?: RowLook;
  /** Laid over a chosen row */
  activeProps?: RowLook;
  /** Laid over a row under a pointer */
  hoverProps?: RowLook;
}

/** The list that a `Select` opens. */
export function Options<Item extends Option>({ renderOption, ...props }: OptionsProps<Item>) {
  const { options, value, setValue, optionKey } = props;
  const keyOf = (option: Option) => readField(option, optionKey);
  // Options are compared by key and not by identity, so a value that was built anew still marks
  // its row.
  const chosen = new Set(listChosen(value).map(keyOf));
  return (
    <FlatList
      role={props.multiple ? 'group' : 'radiogroup'}
      data={options}
      extraData={value}
      keyExtractor={(option) => String(keyOf(option))}
      renderItem={({ item, ...row }) =>
        renderOption ? (
          renderOption(item, setValue, row)
        ) : (
          <OptionRow {...props} option={item} isChosen={chosen.has(keyOf(item))} />
        )
      }
    />
  );
}

interface OptionRowProps<Item extends Option> extends OptionsProps<Item> {
  option: Item;
  isChosen: boolean;
}

function OptionRow<Item extends Option>({
  option,
  isChosen,
  setValue,
  optionName,
  optionSubName = '',
  multiple = false,
  showIcon = false,
  optionProps,
  activeProps,
  hoverProps,
}: OptionRowProps<Item>) {
  // Kept in each row, so that a moving pointer redraws just the rows it enters and leaves.
  const [isHovered, setIsHovered] = useState(false);
  // The order decides: a background in `hoverProps` wins over one in `activeProps`, and that over
  // `optionProps`. Looks that don't apply are false or undefined, which `Object.assign` skips.
  const looks = [optionProps, isChosen && activeProps, isHovered && hoverProps];
  // `textProps` is meant for the texts and must not reach the `Pressable`.
  const { textProps: _, ...row }: RowLook = Object.assign({}, ...looks);
  // Merged separately, as the merge above is shallow and would keep only the last look's
  // `textProps`. This way a colour for chosen rows survives a font weight for hovered ones.
  const textProps: TextProps = Object.assign({}, ...looks.map((look) => look && look.textProps));
  const subName = readField(option, optionSubName);
  // The handlers follow the spread look, so no look can replace them.
  return (
    <Pressable
      role={multiple ? 'checkbox' : 'radio'}
      aria-checked={isChosen}
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      gap={8}
      minHeight={44}
      {...row}
      onHoverIn={() => setIsHovered(true)}
      onHoverOut={() => setIsHovered(false)}
      onPress={() => setValue(option)}
    >
      <Column flexShrink={1}>
        <Text numberOfLines={1} {...textProps}>
          {String(readField(option, optionName))}
        </Text>
        {subName ? (
          <Text numberOfLines={1} fontSize={12} color="textMuted" {...textProps}>
            {String(subName)}
          </Text>
        ) : null}
      </Column>
      {multiple && showIcon && <CheckBox checked={isChosen} fill={textProps.color} />}
    </Pressable>
  );
}

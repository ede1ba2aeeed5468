import { useEffect, useRef, useState } from 'react';

import { hideKeyboard } from '#/platform/display/keyboard';
import { useWindowSize } from '#/platform/display/window';
import { useEffectEvent } from '#/platform/react/useEffectEvent';
import { useStateFromProp } from '#/ui/common/utils/useStateFromProp';
import { Icon } from '#/ui/primitives/Icon';
import { Pressable } from '#/ui/primitives/Pressable';
import { Text } from '#/ui/primitives/Text';

import { BottomSheet, type BottomSheetProps } from './BottomSheet';
import { Options, type OptionsProps } from './Options';
import { describeValue, listChosen, toggleOption, type Option } from './select/options';

type Choice<Item> =
  | { multiple?: false; value?: NoInfer<Item>; onChange?: (value: NoInfer<Item> | undefined) => void }
  | {
      /** Any number can be chosen. With "drawer" every press closes the list all the same. */
      multiple: true | 'drawer';
      value?: readonly NoInfer<Item>[];
      onChange?: (value: readonly NoInfer<Item>[]) => void;
    };

type OptionsLook<Item extends Option> = Partial<
  Omit<OptionsProps<Item>, 'options' | 'value' | 'setValue' | 'multiple'>
>;

export type SelectProps<Item extends Option> = Choice<Item> & {
  options?: readonly Item[];
  /** The fields that tell options apart and that are shown */
  optionKey?: string;
  optionName?: string;
  /** Open at first */
  open?: boolean;
  showIcon?: boolean;
  renderOption?: OptionsProps<Item>['renderOption'];
  /** The look of the list and the props of its sheet */
  mobileProps?: OptionsLook<Item> & { bottomSheetProps?: Partial<BottomSheetProps> };
  /** Something still has to be chosen. */
  hasError?: boolean;
  /** What is chosen here, for screen readers */
  'aria-label'?: string;
};

/** A small box with what is chosen. A press opens the list to choose from. */
export function Select<Item extends Option>({
  options = [],
  optionKey = 'key',
  optionName = 'name',
  value,
  onChange,
  multiple = false,
  open = false,
  showIcon,
  renderOption,
  mobileProps: { bottomSheetProps, ...optionsLook } = {},
  hasError = false,
  'aria-label': label,
}: SelectProps<Item>) {
  const { height } = useWindowSize();
  const [isOpen, setIsOpen] = useState(open);
  const [held, setHeld] = useStateFromProp<Item | readonly Item[] | undefined>(value);

  // A new value from the parent is reported through `onChange` too, like one that was chosen here.
  const known = useRef(held);
  const follow = useEffectEvent(() => {
    (onChange as ((chosen: typeof held) => void) | undefined)?.(held);
    if (multiple !== true) setIsOpen(false);
  });
  useEffect(() => {
    if (held === known.current) return;
    known.current = held;
    follow();
  }, [held]);

  const choose = (pressed: Item) =>
    setHeld(multiple ? toggleOption(listChosen(held), pressed, optionKey) : pressed);

  const text = describeValue(held, optionName);
  return (
    <>
      <BottomSheet
        aria-label={label}
        height={height * 0.6}
        dragFromTopOnly
        animationType="slide"
        {...bottomSheetProps}
        visible={isOpen}
        onClose={() => setIsOpen(false)}
      >
        <Options
          value={held}
          setValue={choose}
          options={options}
          optionKey={optionKey}
          optionName={optionName}
          renderOption={renderOption}
          multiple={multiple}
          showIcon={showIcon}
          {...optionsLook}
        />
      </BottomSheet>
      <Pressable
        aria-label={label && [label, text, hasError && 'required'].filter(Boolean).join(', ')}
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        gap={4}
        width={87}
        padding={12}
        borderRadius={8}
        borderWidth={1}
        borderColor={hasError ? '#EF435D' : 'neutral009'}
        backgroundColor="neutral009"
        onPress={() => {
          hideKeyboard();
          setIsOpen(true);
        }}
      >
        <Text fontSize={14} lineHeight={19} color="textPrimary" numberOfLines={1} opacity={text ? 1 : 0.8}>
          {text || 'Age'}
        </Text>
        <Icon name="ChevronDown" width={12} fill="neutral007" />
      </Pressable>
    </>
  );
}

/*
 * Draws a ring with a dot in it when checked. With `onSelect` it sits in a pressable with the role
 * "radio", otherwise in a plain box. Which button of a group is checked is up to the caller, as
 * nothing is stored here.
 */
import { radioButton } from '#/ui/theme/radioButton';

import { Box } from './Box';
import { Pressable, type PressableProps } from './Pressable';
import type { Color } from './StyleProps';
import { useVariantProps, type VariantName } from './useVariantProps';

export interface RadioButtonProps extends Omit<PressableProps, 'children' | 'onPress'> {
  variant?: VariantName<typeof radioButton>;
  checked?: boolean;
  /** Without it the button only shows a state, as in a row that is pressed as a whole. */
  onSelect?: () => void;
  fill?: Color;
}

/** Name it with `aria-label`. */
export function RadioButton({
  variant,
  checked = false,
  onSelect,
  fill,
  disabled,
  ...props
}: RadioButtonProps) {
  const look = useVariantProps(radioButton, variant);
  // The ring and the dot share this colour, and a `fill` from the caller replaces both of the
  // variant's.
  const color = fill ?? (checked ? look.checkedProps?.fill : look.fill);
  const mark = (
    <Box
      alignItems="center"
      justifyContent="center"
      width={look.width}
      height={look.height}
      borderRadius={100}
      borderWidth={1.5}
      borderColor={color}
    >
      {checked && <Box width="50%" height="50%" borderRadius={100} backgroundColor={color} />}
    </Box>
  );
  if (!onSelect) return <Box {...props}>{mark}</Box>;
  // `onSelect` gets no value and is also called on a press while checked, since a radio button
  // doesn't switch itself off.
  return (
    <Pressable role="radio" aria-checked={checked} disabled={disabled} {...props} onPress={onSelect}>
      {mark}
    </Pressable>
  );
}

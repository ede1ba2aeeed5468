/*
 * Draws a square that is filled and ticked when checked. With `onChange` it sits in a pressable,
 * otherwise in a plain box. It keeps no state: a press reports the opposite value, and the mark
 * changes once the caller passes that back as `checked`.
 */
import { checkbox } from '#/ui/theme/checkbox';

import { Box } from './Box';
import { Icon } from './Icon';
import { Pressable, type PressableProps } from './Pressable';
import type { Color } from './StyleProps';
import { useVariantProps, type VariantName } from './useVariantProps';

export interface CheckBoxProps extends Omit<PressableProps, 'children' | 'onPress'> {
  variant?: VariantName<typeof checkbox>;
  checked?: boolean;
  /** Without it the box only shows a state, as in a row that is pressed as a whole. */
  onChange?: (checked: boolean) => void;
  fill?: Color;
}

/** Name it with `aria-label`. */
export function CheckBox({ variant, checked = false, onChange, fill, disabled, ...props }: CheckBoxProps) {
  const look = useVariantProps(checkbox, variant);
  // A `fill` from the caller holds in both states; unchecked, it colours only the border.
  const color = fill ?? (checked ? look.checkedProps?.fill : look.fill);
  const mark = (
    <Box
      alignItems="center"
      justifyContent="center"
      width={look.width}
      height={look.height}
      borderRadius={look.borderRadius ?? 3}
      borderWidth={1.5}
      borderColor={color}
      backgroundColor={checked ? color : 'transparent'}
    >
      {checked && <Icon name="Check" width={12} color="neutral001" />}
    </Box>
  );
  // Without a handler there is no checkbox role here, so the pressable row around it has to tell
  // the state.
  if (!onChange) return <Box {...props}>{mark}</Box>;
  return (
    <Pressable
      role="checkbox"
      aria-checked={checked}
      disabled={disabled}
      {...props}
      onPress={() => onChange(!checked)}
    >
      {mark}
    </Pressable>
  );
}

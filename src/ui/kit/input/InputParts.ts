import type { BoxProps } from '#/ui/primitives/Box';
import type { IconProps } from '#/ui/primitives/Icon';
import type { TextStyleProps } from '#/ui/primitives/StyleProps';
import type { TextInputProps } from '#/ui/primitives/TextInput';

export interface InputParts extends Omit<BoxProps, 'children' | 'ref'> {
  iconProps?: Partial<IconProps>;
  /** Settings of the text field itself, such as its keyboard */
  inputProps?: TextInputProps;
  /** The placeholder where it lies in an empty field */
  animatedPlaceholderProps?: TextStyleProps;
  /** How far the text makes room for the risen placeholder */
  animatedInputProps?: { marginTop?: number };
}

/** Lays the parts of a box over those of another, each over its own kind. */
export function mergeParts(below: InputParts = {}, above: InputParts = {}) {
  return {
    ...below,
    ...above,
    iconProps: { ...below.iconProps, ...above.iconProps },
    inputProps: { ...below.inputProps, ...above.inputProps },
    animatedPlaceholderProps: { ...below.animatedPlaceholderProps, ...above.animatedPlaceholderProps },
    animatedInputProps: { ...below.animatedInputProps, ...above.animatedInputProps },
  };
}

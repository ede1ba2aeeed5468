import type { Ref } from 'react';
import { TextInput as NativeTextInput, type TextInputProps as NativeProps } from 'react-native';

import { text } from '#/ui/theme/text';

import type { Color, TextStyleProps } from './StyleProps';
import { useTheme } from './ThemeProvider';
import { useTextProps } from './useTextProps';

export interface TextInputProps
  extends Omit<NativeProps, keyof TextStyleProps | 'placeholderTextColor'>, TextStyleProps {
  placeholderTextColor?: Color;
  'aria-invalid'?: boolean;
  ref?: Ref<NativeTextInput>;
}

// A browser would squeeze the field where a phone doesn't, and keep it wider than its place in a row.
const base = { flexShrink: 0, minWidth: 0, outlineColor: 'primary003' };

// The browser's own kind of outline has a width of its own.
const noOutline = { outlineStyle: 'solid', outlineWidth: 0 };

/** The bare field. A reader knows it by its placeholder, unless `aria-label` names it. */
export function TextInput({ placeholderTextColor = 'neutral005', ...props }: TextInputProps) {
  const { colors } = useTheme();
  return (
    <NativeTextInput
      allowFontScaling={false}
      aria-label={props.placeholder}
      // Phones don't know `aria-invalid`, and browsers no hints.
      accessibilityHint={props['aria-invalid'] ? 'Invalid' : undefined}
      placeholderTextColor={colors[placeholderTextColor] ?? placeholderTextColor}
      {...useTextProps(text.default, base, props.outlineWidth === 0 ? noOutline : {}, props)}
    />
  );
}

import { createContext, isValidElement, use, type ReactNode, type Ref } from 'react';
import { Text as NativeText, type TextProps as NativeTextProps } from 'react-native';

import { text } from '#/ui/theme/text';
import type { TextVariant } from '#/ui/theme/TextVariant';

import type { TextStyleProps } from './StyleProps';
import { useTextProps } from './useTextProps';
import { useVariantProps } from './useVariantProps';

export interface TextProps extends Omit<NativeTextProps, keyof TextStyleProps>, TextStyleProps {
  variant?: TextVariant;
  ref?: Ref<NativeText>;
}

const IsInText = createContext(false);

// Beside an icon a long text breaks its lines, on a phone as in a browser.
const alone = { flexShrink: 1, ...text.default };
const inText = {};

/** Text in the app's faces. Inside another text it looks like the text around it where nothing else is said. */
export function Text({ variant, children, ...props }: TextProps) {
  const isInText = use(IsInText);
  const look = useVariantProps(text, variant ?? '');
  const shown = holdsRecord(children) ? null : children;
  // Where a title is missing, a screen reader would stop at a heading without words.
  const isEmptyHeading = props.role === 'heading' && !children;
  return (
    <NativeText
      allowFontScaling={false}
      {...useTextProps(isInText ? inText : alone, look, props)}
      {...(isEmptyHeading && { role: undefined })}
    >
      {typeof children === 'string' || isInText ? shown : <IsInText value>{shown}</IsInText>}
    </NativeText>
  );
}

/** A malformed reply may have an object where a text belongs, and React would throw on it. */
function holdsRecord(node: ReactNode): boolean {
  if (Array.isArray(node)) return node.some(holdsRecord);
  return typeof node === 'object' && node !== null && !isValidElement(node);
}

import type { TextStyle, ViewStyle } from 'react-native';

import type { ColorName } from '#/ui/tokens/colors';

/** A name of the palette ("neutral008") or any other colour. */
export type Color = ColorName | (string & {});

type WithColorNames<Style> = {
  [Name in keyof Style]: Name extends `${string}Color` | 'color' ? Color | undefined : Style[Name];
};

export type ViewStyleProps = WithColorNames<ViewStyle>;
export type TextStyleProps = WithColorNames<TextStyle>;

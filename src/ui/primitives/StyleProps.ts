import type { TextStyle, ViewStyle } from 'react-native';

import type { ColorName } from '#/ui/tokens/colors';

/** A name of the palette ("neutral008"), or a colour as React Native reads it. */
export type Color = ColorName | `#${string}` | `rgb(${string})` | `rgba(${string})` | CssName;

type CssName = 'white' | 'black' | 'grey' | 'green' | 'transparent';

type WithColorNames<Style> = {
  [Name in keyof Style]: Name extends `${string}Color` | 'color' ? Color | undefined : Style[Name];
};

export type ViewStyleProps = WithColorNames<ViewStyle>;
export type TextStyleProps = WithColorNames<TextStyle>;

import type { Color, TextStyleProps, ViewStyleProps } from '#/ui/primitives/StyleProps';

import type { TextVariant } from './TextVariant';

/** How one element looks, with the parts inside it. */
export interface Look extends Omit<ViewStyleProps & TextStyleProps, 'direction'> {
  variant?: TextVariant;
  fill?: Color;
  numberOfLines?: number;
  ellipsizeMode?: 'head' | 'middle' | 'tail' | 'clip';
  placeholderTextColor?: Color;
  loadingText?: string;
  /** Applied while a pointer is over the element. */
  hoverStyle?: Look;
  contentWrapper?: Look;
  configTitleContainer?: Look;
  readonly [part: `${string}Props`]: Look | LookTable;
}

/** The looks of one kind of component, by the name of the variant. */
export type LookTable = Readonly<Record<string, Look>>;

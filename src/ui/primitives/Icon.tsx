import { FontIcon } from '#/ui/fonts/FontIcon';

import { iconGlyphs, type IconName } from './iconGlyphs';
import type { Color, TextStyleProps } from './StyleProps';
import { useNativeProps } from './useNativeProps';

export type { IconName };

export interface IconProps extends TextStyleProps {
  name: IconName;
  /** The same as `color`. */
  fill?: Color;
  /** What the icon says to a screen reader. Without it the icon is decoration. */
  'aria-label'?: string;
}

/** An icon by its name, 16 points high unless `width` or `height` say otherwise. */
export function Icon({ name, fill, 'aria-label': label, ...props }: IconProps) {
  const { style } = useNativeProps(base, { color: fill }, props);
  const { width, height } = style;
  const size = Math.min(
    ...[width, height].filter((length) => typeof length === 'number'),
    width || height ? Infinity : 16,
  );
  return <FontIcon name={iconGlyphs[name]} size={size} style={style} label={label} />;
}

const base = { color: 'neutral007' };

import { AmenityIcon } from '#/ui/fonts/AmenityIcon';
import { createIconSet } from '#/ui/fonts/createIconSet';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { kitIconSelection } from '#/ui/fonts/kitIconSelection';

import { amenityIcons, fontIcons, type IconName } from './iconNames';
import type { Color, TextStyleProps } from './StyleProps';
import { useNativeProps } from './useNativeProps';

export interface IconProps extends Omit<TextStyleProps, 'width' | 'height'> {
  name: IconName;
  /** 16 by default. If only the width or the height is given, it counts for both. */
  width?: number;
  height?: number;
  fill?: Color;
  /** What the icon says to a screen reader. Without it the icon is decoration. */
  'aria-label'?: string;
}

const KitIcon = createIconSet(kitIconSelection);

export function Icon({ name, width, height, fill = 'neutral007', 'aria-label': label, ...props }: IconProps) {
  const size = Math.min(width ?? height ?? 16, height ?? width ?? 16);
  const { style } = useNativeProps({ color: fill, width: width ?? size, lineHeight: height ?? size }, props);
  const drawing = { size, style, label };

  if (name in fontIcons) return <FontIcon name={fontIcons[name as keyof typeof fontIcons]} {...drawing} />;
  if (name in amenityIcons)
    return <AmenityIcon name={amenityIcons[name as keyof typeof amenityIcons]} {...drawing} />;
  return <KitIcon name={name} {...drawing} />;
}

/*
 * Lays out an icon and a text in a row, and passes other props to that row.
 */
import type { BoxProps } from './Box';
import type { IconProps } from './Icon';
import { drawIcon, type IconSource } from './IconSource';
import { Row } from './Row';
import { Text, type TextProps } from './Text';

export interface IconLabelProps extends BoxProps {
  icon?: IconSource;
  label?: string;
  iconProps?: Partial<IconProps>;
  labelProps?: TextProps;
}

/** An icon with a text beside it. */
export function IconLabel({ icon, label, iconProps = {}, labelProps, ...props }: IconLabelProps) {
  // A missing icon or an empty label renders nothing, so no gap is left in its place.
  return (
    <Row alignItems="center" gap={6} {...props}>
      {drawIcon(icon, iconProps)}
      {label ? <Text {...labelProps}>{label}</Text> : null}
    </Row>
  );
}

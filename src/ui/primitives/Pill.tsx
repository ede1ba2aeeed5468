/*
 * Draws a row with rounded ends that holds an icon, a text and any children. Padding and gap set
 * here give way to the variant's look, and that to the caller's props.
 */
import { pill } from '#/ui/theme/pill';

import type { BoxProps } from './Box';
import type { IconProps } from './Icon';
import { drawIcon, type IconSource } from './IconSource';
import { Row } from './Row';
import { Text, type TextProps } from './Text';
import { useVariantProps, type VariantName } from './useVariantProps';

export interface PillProps extends BoxProps {
  variant?: VariantName<typeof pill>;
  /**
   * The number 0 is drawn like any other; only a missing or empty text is left out.
   */
  text?: string | number;
  textProps?: TextProps;
  icon?: IconSource;
  iconProps?: Partial<IconProps>;
}

/** A small rounded label. */
export function Pill({ variant, text, textProps, icon, iconProps, children, ...props }: PillProps) {
  const look = useVariantProps(pill, variant);
  // Merged before the icon is drawn, because the icon takes its colour from here.
  const labelProps = { ...look.textProps, ...textProps };
  return (
    <Row
      alignItems="center"
      gap={4}
      paddingHorizontal={8}
      paddingVertical={4}
      borderRadius={100}
      {...look}
      {...props}
    >
      {drawIcon(icon, { width: 14, color: labelProps.color, ...iconProps })}
      {text === undefined || text === '' ? null : <Text {...labelProps}>{text}</Text>}
      {children}
    </Row>
  );
}

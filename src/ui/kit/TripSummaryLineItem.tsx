/*
 * Draws an icon on a tile with a label and an optional value in one row. The variant's looks and
 * the given props are merged first, then split between the tile, the icon, the two texts and the
 * row.
 */
import { Box, type BoxProps } from '#/ui/primitives/Box';
import { drawIcon, type IconSource } from '#/ui/primitives/IconSource';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { useVariantProps, type VariantName } from '#/ui/primitives/useVariantProps';
import { tripSummaryLineItem } from '#/ui/theme/tripSummaryLineItem';

import type { PartLook } from './useCardLook';

export interface TripSummaryLineItemProps extends Omit<BoxProps, 'children'> {
  variant?: VariantName<typeof tripSummaryLineItem>;
  icon?: IconSource;
  label?: string;
  value?: string;
  /** The tile behind the icon. */
  iconContainerProps?: PartLook;
  iconProps?: PartLook<'iconProps'>;
  labelProps?: PartLook;
  valueProps?: PartLook;
}

/** One line of a trip summary, such as its nights. Looks that are given take the place of the variant's. */
export function TripSummaryLineItem({ variant, icon, label, value, ...props }: TripSummaryLineItemProps) {
  const look = useVariantProps(tripSummaryLineItem, variant);
  // The merge is shallow, so a given `labelProps` replaces the variant's whole object. The variant
  // keeps the looks of the icon and the value nested inside those of the tile and the label; the
  // defaults fetch them from there when none stand at the top level.
  const {
    iconContainerProps: tile,
    iconProps = look.iconContainerProps?.iconProps,
    labelProps,
    valueProps = look.labelProps?.valueProps,
    ...row
  } = { ...look, ...props };
  // Later spreads win, so a nested `iconProps` overrides the outer one, which overrides the width
  // of 14.
  return (
    <Row alignItems="center" gap={12} {...row}>
      <Box alignItems="center" justifyContent="center" width={40} height={40} borderRadius={8} {...tile}>
        {drawIcon(icon, { width: 14, fill: 'primary003', ...iconProps, ...iconProps?.iconProps })}
      </Box>
      <Text flex={1} fontSize={15} lineHeight={19} {...labelProps}>
        {label}{' '}
        {value ? (
          <Text variant="semiBold" {...valueProps}>
            {value}
          </Text>
        ) : null}
      </Text>
    </Row>
  );
}

/*
 * Draws a voucher row that can be pressed, with a label at the start and an arrow at the end.
 * Padding, direction and divider come from `voucherRow`, which VoucherListItem uses too, so both
 * kinds line up in one list.
 */
import type { Styled } from '#/catalogue/Styled';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_firstColor } from '#/ui/tokens/colors';
import { CONSTANT_arrowRight } from '#/ui/tokens/glyphNames';

import { voucherRow } from './voucherRow';

interface VoucherButtonProps extends Styled {
  cta: string;
  action: () => void;
  /** Leaves out the divider. */
  isLast?: boolean;
}

export function VoucherButton({ cta, action, isLast = false, containerStyle }: VoucherButtonProps) {
  // The spread sets the direction to a row, and `space-between` relies on that to push the arrow
  // to the far end.
  return (
    <Touchable
      {...voucherRow(isLast)}
      alignItems="center"
      justifyContent="space-between"
      activeOpacity={0.8}
      style={containerStyle}
      onPress={action}
    >
      <Text variant="semiBold" color={CONSTANT_firstColor}>
        {cta}
      </Text>
      <FontIcon name={CONSTANT_arrowRight} size={12} color={CONSTANT_firstColor} />
    </Touchable>
  );
}

/*
 * Gives voucher rows one shape, with a divider under all but the last.
 */
import { CONSTANT_shade5 } from '#/ui/tokens/colors';

export const voucherRow = (isLast: boolean) =>
  ({
    flexDirection: 'row',
    paddingVertical: 24,
    borderBottomWidth: isLast ? 0 : 1,
    borderBottomColor: CONSTANT_shade5,
  }) as const;

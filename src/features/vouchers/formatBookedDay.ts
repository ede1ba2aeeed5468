import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

import { CONSTANT_costingDateFormat, CONSTANT_voucherDateFormat } from '#/ui/tokens/dateFormats';

dayjs.extend(customParseFormat);

/** Vouchers write a day as "2024-03-05", the items behind them as "05/Mar/2024". Anything else gives an empty text. */
export function formatBookedDay(day: string | undefined, format: string): string {
  const read = dayjs(day, [CONSTANT_voucherDateFormat, CONSTANT_costingDateFormat], true);
  return read.isValid() ? read.format(format) : '';
}

import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

import { CONSTANT_costingDateFormat, CONSTANT_voucherDateFormat } from '#/ui/tokens/dateFormats';

dayjs.extend(customParseFormat);

/** Converts a day such as "2024-03-05" to "05/Mar/2024", as costings write it. */
export const toCostingDate = (day: string) => dayjs(day).format(CONSTANT_costingDateFormat);

export const fromCostingDate = (day: string) =>
  dayjs(day, CONSTANT_costingDateFormat).format(CONSTANT_voucherDateFormat);

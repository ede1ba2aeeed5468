import dayjs from 'dayjs';

import { CONSTANT_shortCommonDateFormat, CONSTANT_shortTimeFormat } from '#/ui/tokens/dateFormats';

export const formatMessageTime = (time: number | undefined, separator: string) =>
  time && dayjs(time).isValid()
    ? dayjs(time).format(CONSTANT_shortTimeFormat + separator + CONSTANT_shortCommonDateFormat)
    : '';

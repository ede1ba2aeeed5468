import dayjs from 'dayjs';

/** By the phone's clock. Empty for a time that isn't known: dayjs would take that for now. */
export const formatTime = (time: number | string | undefined, format: string): string =>
  time ? dayjs(time).format(format) : '';

import dayjs from 'dayjs';

interface WindowTimes {
  windowOpenTime?: number;
  currentTime?: number;
  convertedTime?: number;
}

/** The days until the application window opens, by the back end's clock, and their share of the whole wait. */
export function countDownToWindow({ windowOpenTime = 0, currentTime = 0, convertedTime = 0 }: WindowTimes) {
  const daysFrom = (time: number) => dayjs(windowOpenTime).diff(time, 'day') + 1;
  const count = Math.max(daysFrom(currentTime), 0);
  return { count, fillPercentage: (count / Math.max(daysFrom(convertedTime), count, 1)) * 100 };
}

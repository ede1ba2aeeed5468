import { clamp } from '#/foundation/utils/clamp';
import { twoDigits } from '#/foundation/utils/twoDigits';

const COINS_SHOW_MS = 15_000;
const TIME_SHOWS_MS = 5000;
const FULL = 99;

/** The clock of a hunt, `elapsed` milliseconds after its start. A hunt without a `duration` never ends. */
export function readHuntClock(elapsed: number, duration = 0) {
  const spent = clamp(elapsed, 0, duration);
  const fill = duration ? (100 * spent) / duration : 0;
  const seconds = Math.floor((duration - spent) / 1000);
  return {
    fill,
    timeLeft: `${Math.floor(seconds / 60)}:${twoDigits(seconds % 60)}`,
    showsTime: duration > 0 && elapsed % (COINS_SHOW_MS + TIME_SHOWS_MS) >= COINS_SHOW_MS,
    isOver: fill > FULL,
  };
}

/** As long as a short toast stays. */
const QUIET_TIME = 2000;

let last = { text: '', time: 0 };

/** Toasts wait in line, so ten requests that fail together would otherwise cover the screen ten times over. */
export function isRepeatedToast(text: string): boolean {
  const time = Date.now();
  if (text === last.text && time - last.time < QUIET_TIME) return true;
  last = { text, time };
  return false;
}

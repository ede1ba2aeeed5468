/**
 * The position of the day that a link names: by its time, as a number, a text or a text in quotation marks. -1 when
 * the trip has no such day.
 */
export function findLinkedDay(days: readonly Date[], link: unknown): number {
  const time = Number(String(link ?? '').replaceAll('"', '') || NaN);
  return days.findIndex((day) => day.getTime() === time);
}

/** The advice for a user who has picked these cities. There is none for several until the days left are known. */
export function getCityGuidance(names: readonly string[], minDays?: number, maxDays?: number) {
  const [first, ...others] = names;
  if (first === undefined) return undefined;
  const isWarning = maxDays !== undefined && maxDays <= 1;
  if (others.length === 0) return { text: `${first}! Great choice, keep adding`, isWarning };
  if (minDays === undefined || maxDays === undefined) return undefined;
  return { text: describeDaysLeft(minDays, maxDays), isWarning };
}

function describeDaysLeft(min: number, max: number) {
  if (max > 3) return `${min} - ${max} days left, keep adding`;
  if (max > 1) return 'Just about the right travel time.';
  if (max > -2) return 'Too much to see, Too little time';
  return `Itinerary could overshoot by ${-max} days`;
}

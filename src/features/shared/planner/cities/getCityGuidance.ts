/** The advice for a user who has picked these cities and has this many days left. */
export function getCityGuidance(names: readonly string[], minDays: number, maxDays: number) {
  if (names.length === 0) return undefined;
  return {
    text: names.length === 1 ? `${names[0]}! Great choice, keep adding` : describeDaysLeft(minDays, maxDays),
    isWarning: maxDays <= 1,
  };
}

function describeDaysLeft(min: number, max: number) {
  if (max > 3) return `${min} - ${max} days left, keep adding`;
  if (max > 1) return 'Just about the right travel time.';
  if (max > -2) return 'Too much to see, Too little time';
  return `Itinerary could overshoot by ${-max} days`;
}

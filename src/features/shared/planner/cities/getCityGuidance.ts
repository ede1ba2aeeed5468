/** The advice for a user who has picked these cities and has this many days left, if that is known. */
export function getCityGuidance(names: readonly string[], minDays = NaN, maxDays = NaN) {
  const isKnown = !Number.isNaN(maxDays);
  if (names.length === 0 || (names.length > 1 && !isKnown)) return undefined;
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

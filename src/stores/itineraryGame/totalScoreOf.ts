import type { GameScore, RegionCities } from '#/stores/records/ItineraryGame';

interface Play {
  score: GameScore;
  weights: RegionCities['cityIndexWeightScores'];
  scoreConstant: number;
  kangaroos: number;
}

/** For a place along the route that has no weight of its own. */
const SMALLEST_WEIGHT = 0.05;

const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);
const mean = (values: readonly number[]) => (values.length > 0 ? sum(values) / values.length : 0);

/** The number in the game's bubble. */
export function totalScoreOf({ score, weights, scoreConstant, kangaroos }: Play): number {
  const places = scoreOfCities(score, weights) + scoreOfActivities(score) + scoreOfHotels(score);
  const total = (places + 1) * (1 + score.month / 12) * scoreConstant * (1 + (kangaroos % 1000) / 1000);
  // Rounding errors in the last digits could raise a whole number to the next one.
  return Math.ceil(Number(total.toPrecision(12)));
}

function scoreOfCities({ cities, transfers }: GameScore, weights: Play['weights']): number {
  const visited = Object.values(cities);
  const stays = visited.map(({ cityIndex, cityScore, durationScore }) => {
    const weight = weights[cityIndex] || SMALLEST_WEIGHT;
    return (weight * durationScore) ** cityScore;
  });
  const ways = Object.entries(transfers).filter(([key]) => {
    const [from, to] = key.split('-');
    return from !== to;
  });
  return mean(stays) + (visited.length > 1 ? sum(ways.map(([, way]) => way)) / (visited.length - 1) : 0);
}

function scoreOfActivities({ activities, cities }: GameScore): number {
  return mean(
    Object.values(activities).map(
      ({ activityScore, cityId }) => activityScore ** (cities[cityId]?.cityScore ?? 1),
    ),
  );
}

/** The score of the hotels, which includes the way between a hotel and its station or airport. */
function scoreOfHotels({ hotels, cities, transfers }: GameScore): number {
  const stays = Object.entries(hotels).map(([cityId, hotel]) => {
    const { durationScore = 1, cityScore = 1 } = cities[cityId] ?? {};
    return (hotel * durationScore + (transfers[`${cityId}-${cityId}`] ?? 0)) ** cityScore;
  });
  return stays.length > 0 ? sum(stays) / Object.keys(cities).length : 0;
}

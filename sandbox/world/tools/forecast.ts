/*
 * Invents weather that depends on nothing but place and time, so the same question gets the same
 * answer. A mean temperature comes from latitude and season, the day's number shifts it a little
 * and picks the sky, and the current and hourly values are all derived from that mean.
 */
import type { Forecast } from '#/stores/records/Forecast';

const skies = [
  { icon: 'clear-day', summary: 'sunny all day' },
  { icon: 'partly-cloudy-day', summary: 'a few clouds' },
  { icon: 'clear-day', summary: 'blue sky' },
  { icon: 'rain', summary: 'rain in the afternoon' },
  { icon: 'cloudy', summary: 'grey but dry' },
  { icon: 'wind', summary: 'a fresh breeze' },
  { icon: 'thunderstorm', summary: 'thunder towards evening' },
];

const HOUR_SECONDS = 60 * 60;
const DAY_SECONDS = 24 * HOUR_SECONDS;

/** Warm near the equator, and warmer still in the summer of the hemisphere. */
export function meanTemperature(latitude: number, seconds: number) {
  const dayOfYear = (seconds / DAY_SECONDS) % 365.25;
  // Peaks at 1 on day 200 of the year and falls to -1 half a year later; the sign of the latitude
  // turns this round in the south. At latitude 45 the mean is 29 - 16.5 + 9 = 21.5 on day 200.
  const season = Math.cos(((dayOfYear - 200) / 365.25) * 2 * Math.PI) * Math.sign(latitude);
  const distance = Math.abs(latitude);
  return 29 - Math.max(0, distance - 15) * 0.55 + season * distance * 0.2;
}

/** The weather of the day that begins at the given time. */
export function forecastFor(latitude: number, longitude: number, seconds: number): Forecast {
  const day = Math.floor(seconds / DAY_SECONDS);
  // Math.abs keeps the index from going negative for western longitudes or days before 1970.
  const sky = skies[Math.abs(day + Math.round(longitude)) % skies.length] ?? skies[0];
  // Shifts the mean by -2 to 2 degrees, in the order -2, 0, 2, -1, 1 from a day number divisible
  // by 5.
  const mean = meanTemperature(latitude, seconds) + ((day * 7) % 5) - 2;
  const round = (temperature: number) => Math.round(temperature * 10) / 10;

  // The hourly curve is lowest at hour 3 and highest at hour 15, 4.5 degrees either side of the
  // mean, provided that the given time is the start of the day.
  return {
    currently: {
      time: seconds,
      temperature: round(mean + 3),
      apparentTemperature: round(mean + (sky?.icon === 'wind' ? 0 : 4)),
      summary: sky?.summary ?? '',
      icon: sky?.icon ?? '',
    },
    hourly: {
      data: Array.from({ length: 24 }, (_, hour) => ({
        time: seconds + hour * HOUR_SECONDS,
        temperature: round(mean + 4.5 * Math.sin(((hour - 9) / 24) * 2 * Math.PI)),
      })),
    },
  };
}

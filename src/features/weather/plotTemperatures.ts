import { area, curveNatural } from 'd3-shape';

import type { WeatherDay } from '#/stores/tripTools/toWeatherDay';

export const CHART_HEIGHT = 200;
const INSET = 30;
/** The last points lie beyond the right edge, so that the curve runs off the screen. */
const OVERHANG = 1.15;

/** The outline of the area under a day's temperatures, and the point of every third hour. */
export function plotTemperatures(hourly: WeatherDay['hourly'], screenWidth: number) {
  const edge = (hourly[1] ?? hourly[0])?.temperature ?? 0;
  const hours = hourly.filter((_, index) => index % 3 === 0);
  const temperatures = [edge, ...hours.map(({ temperature }) => temperature), edge];

  const highest = Math.max(...temperatures);
  const lowest = Math.min(...temperatures);
  // Around and below freezing the floor is lowered, or the temperatures would be written over the times.
  const floor = Math.min(0, lowest - (highest - lowest) / 3 - 1);
  const series = [...temperatures, floor];

  const xAt = (index: number) => (index / (series.length - 1)) * screenWidth * OVERHANG;
  const yAt = (temperature: number) =>
    INSET + ((highest - temperature) / (highest - floor)) * (CHART_HEIGHT - 2 * INSET);

  return {
    outline: area<number>((_, index) => xAt(index), CHART_HEIGHT, yAt).curve(curveNatural)(series) ?? '',
    points: hours.map((hour, index) => ({ ...hour, x: xAt(index + 1), y: yAt(hour.temperature) })),
  };
}

/*
 * Draws a day's temperatures as a curve with a gradient fill, writing a temperature and a time for
 * every third hour. The geometry comes from plotTemperatures, which turns the hours and the window
 * width into the outline and the points. The curve is there from the first render, while the
 * labels stay transparent until the delay has passed. Screen readers get one description of the
 * whole picture, built from the same points.
 */
import Svg, { Defs, G, LinearGradient, Path, Stop, Text as SvgText } from 'react-native-svg';

import { useWindowSize } from '#/platform/display/window';
import type { WeatherDay } from '#/stores/tripTools/toWeatherDay';
import { useHasElapsed } from '#/ui/motion/useHasElapsed';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_black2, CONSTANT_temperatureChartColor } from '#/ui/tokens/colors';
import { CONSTANT_primaryLight } from '#/ui/tokens/fonts';

import { CHART_HEIGHT, plotTemperatures } from './plotTemperatures';

const LABEL_DELAY = 300;
/**
 * A fixed height in a chart of 200, where y grows downwards, so the times form a straight row
 * while the temperatures follow the curve.
 */
const TIME_LINE = 165;

/** The gradient under the curve: each offset from its top, with the opacity there. */
const FILL_STOPS = [
  [0, 0.3],
  [0.5, 0.25],
  [0.8, 0.2],
  [1, 0],
];

export function HourlyTemperatureChart({ hourly }: Pick<WeatherDay, 'hourly'>) {
  const { width } = useWindowSize();
  const { outline, points } = plotTemperatures(hourly, width);
  // The labels are mounted from the start and only their opacity changes, from 0 to 1.
  const showsLabels = useHasElapsed(LABEL_DELAY);

  // Reads like "9: 21, 12: 24", so the values are also there as plain text on the box.
  const description = points.map(({ time, temperature }) => `${time}: ${temperature}`).join(', ');
  return (
    <Box accessible role="img" aria-label={`Temperatures of the day. ${description}`}>
      <Svg width={width} height={CHART_HEIGHT}>
        <Defs>
          <LinearGradient id="temperatureFill" x1={0} y1={0} x2={0} y2={1}>
            {FILL_STOPS.map(([offset, opacity]) => (
              <Stop
                key={offset}
                offset={offset}
                stopColor={CONSTANT_temperatureChartColor}
                stopOpacity={opacity}
              />
            ))}
          </LinearGradient>
        </Defs>
        <Path d={outline} fill="url(#temperatureFill)" />
        {points.map(({ x, y, time, temperature }) => (
          <G key={x} opacity={showsLabels ? 1 : 0}>
            <SvgText {...label} x={x} y={y - 10}>
              {String(temperature)}
            </SvgText>
            <SvgText {...label} x={x} y={TIME_LINE}>
              {time}
            </SvgText>
          </G>
        ))}
      </Svg>
    </Box>
  );
}

const label = {
  fontFamily: CONSTANT_primaryLight,
  fontSize: 11,
  textAnchor: 'middle',
  fill: CONSTANT_black2,
} as const;

/*
 * Lays the forecast days out as a wrapping grid of tiles, with the selected one raised. The number
 * of columns and the space between them follow from the window width. A tap hands the whole day to
 * onSelect, and the new selection comes back through the props, as no state is kept here.
 */
import { useWindowSize } from '#/platform/display/window';
import type { WeatherDay } from '#/stores/tripTools/toWeatherDay';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { toggleState } from '#/ui/primitives/toggleState';
import { CONSTANT_black1, CONSTANT_black2, CONSTANT_darkOverlayAlpha } from '#/ui/tokens/colors';

import { weatherIconName } from './weatherIconName';

const TILE_WIDTH = 104;

/**
 * `shown` must be one of the objects in `days`, because the two are compared by identity.
 */
interface WeatherTilesProps {
  days: readonly WeatherDay[];
  /** The day that the weather card shows. */
  shown: WeatherDay;
  onSelect: (day: WeatherDay) => void;
}

export function WeatherTiles({ days, shown, onSelect }: WeatherTilesProps) {
  const { width } = useWindowSize();
  const columns = Math.floor(width / TILE_WIDTH);
  // The space left over is shared by the gaps between the columns and at both edges. A width of
  // 400 holds 3 tiles, leaving 88 for 4 gaps of 22. Rounding down keeps the row from growing too
  // wide, which would wrap its last tile.
  const gap = Math.floor((width - columns * TILE_WIDTH) / (columns + 1));

  return (
    <Row flexWrap="wrap" columnGap={gap} rowGap={8} paddingTop={12} paddingBottom={45} paddingLeft={gap}>
      {days.map((day) => {
        // The second test marks the first day when it is shown merely because no day is flagged.
        const isSelected = day.isSelected || day === shown;
        return (
          <Touchable
            key={day.weatherIndex}
            {...toggleState(isSelected)}
            {...tile}
            {...(isSelected && raised)}
            onPress={() => onSelect(day)}
          >
            <Text variant="bodyStrong" color={CONSTANT_black1}>
              {day.day}
            </Text>
            <Text variant="caption" numberOfLines={1} color="brand">
              {day.city}
            </Text>
            <FontIcon name={weatherIconName(day.icon)} size={32} color={CONSTANT_black2} />
            <Text color={CONSTANT_black1}>
              {day.tempC} <Text color="textDisabled">{day.tempF}</Text>
            </Text>
          </Touchable>
        );
      })}
    </Row>
  );
}

const tile = {
  alignItems: 'center',
  justifyContent: 'center',
  gap: 2,
  width: TILE_WIDTH,
  height: 112,
  borderRadius: 5,
} as const;

const raised = {
  backgroundColor: 'surface',
  boxShadow: `0 1px 6px ${CONSTANT_darkOverlayAlpha(0.2)}`,
} as const;

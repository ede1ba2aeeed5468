/*
 * Lays out the city, date, description and update time of one forecast day on the left, with the
 * large temperature and icon on the right. The texts arrive ready to print, and nothing is
 * computed or fetched here. The left column takes the free width, which keeps the temperature at
 * the right edge.
 */
import type { WeatherDay } from '#/stores/tripTools/toWeatherDay';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_black2 } from '#/ui/tokens/colors';

import { LargeTemperature } from './LargeTemperature';

type WeatherCardProps = WeatherDay['widgetDetails'] & { lastUpdated: string };

export function WeatherCard({
  location,
  date,
  description,
  temperature,
  weatherIcon,
  lastUpdated,
}: WeatherCardProps) {
  return (
    <Row alignItems="center" gap={8} minHeight={72} marginTop={16} marginHorizontal={24}>
      <Column flex={1}>
        <Text role="heading" variant="title" color={CONSTANT_black1}>
          {location}
        </Text>
        <Text variant="smallStrong" color={CONSTANT_black2}>
          {date}
        </Text>
        <Text variant="small" color={CONSTANT_black2}>
          {description}
        </Text>
        <Text variant="caption" color="textMuted">{`Last Updated on ${lastUpdated}`}</Text>
      </Column>
      <LargeTemperature text={temperature} icon={weatherIcon} color={CONSTANT_black1} />
    </Row>
  );
}

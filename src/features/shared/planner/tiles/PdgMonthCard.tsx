/*
 * Draws a month as a tile with its short name, its season or the pick badge, and the weather with
 * the temperature range. Selection and presses are left to the parent.
 */
import type { PdgMonth } from '#/stores/records/TripPlanner';
import { formatEnumLabel } from '#/ui/common/utils/formatEnumLabel';
import { Icon } from '#/ui/primitives/Icon';
import type { IconName } from '#/ui/primitives/iconNames';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import { OurPickPill } from './OurPickPill';
import { PdgTile } from './PdgTile';

/**
 * Maps the climate names in the data to the app's own icons. A name that isn't listed here is
 * drawn as 'ClearDay', and so is a missing climate.
 */
const weatherIcons: Readonly<Record<string, IconName>> = {
  'wi-day-sunny': 'ClearDay',
  'wi-night-alt-cloudy': 'PartlyCloudyNight',
  'wi-day-cloudy': 'PartlyCloudyDay',
  'wi-night-clear': 'ClearNight',
  'wi-rain': 'Rain',
  'wi-snow': 'Snow',
  'wi-sleet': 'Sleet',
  'wi-cloudy-windy': 'Wind',
  'wi-fog': 'Fog',
  'wi-day-hail': 'Hail',
  'wi-day-thunderstorm': 'Thunderstorm',
};

interface PdgMonthCardProps {
  entry: PdgMonth;
  selected: boolean;
  onPress: () => void;
}

export function PdgMonthCard({ entry, selected, onPress }: PdgMonthCardProps) {
  // The empty default for `climate` matches no key of the table and so leads to the fallback icon.
  const { month, season, climate = '', minTemp, maxTemp } = entry;

  // The season text keeps its height of 20 even when empty, so the weather row sits equally low in
  // each tile. Temperatures are tested by type, so 0 is shown, and are rounded down: 21.8 gives 21
  // and -0.5 gives -1. Both must be present for the range to appear.
  return (
    <PdgTile
      selected={selected}
      alignItems="center"
      justifyContent="center"
      gap={8}
      width="28%"
      height={124}
      onPress={onPress}
    >
      <Text variant="heading" color="neutral020">
        {formatEnumLabel(month.slice(0, 3))}
      </Text>
      {season === 'OUR_PICK' ? (
        <OurPickPill />
      ) : (
        <Text fontSize={10} height={20} lineHeight={20} numberOfLines={1} color="neutral019">
          {season?.replace('_', ' ')}
        </Text>
      )}
      <Row alignItems="center" gap={6}>
        <Icon name={weatherIcons[climate] ?? 'ClearDay'} width={18} fill="neutral018" />
        {typeof minTemp === 'number' && typeof maxTemp === 'number' && (
          <Text variant="small" color="neutral018">{`${Math.floor(minTemp)}°/${Math.floor(maxTemp)}°`}</Text>
        )}
      </Row>
    </PdgTile>
  );
}

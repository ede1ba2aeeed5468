/*
 * Shows a hotel's amenities as icons with labels, in a card that expands and collapses. Both
 * sources are first brought into the common `Amenity` shape: the hotel's own records, whose
 * `iconUrl` is mapped to an icon of the app, and bare names, which get the icon that
 * `getIconValues` returns without an argument.
 */
import { readRecords } from '#/foundation/utils/readRecords';
import type { Hotel } from '#/stores/records/Hotel';
import { ReadMoreCard } from '#/ui/common/lists/ReadMoreCard';
import { IconLabel } from '#/ui/primitives/IconLabel';
import type { IconName } from '#/ui/primitives/iconNames';
import { Row } from '#/ui/primitives/Row';

import { getIconValues } from './getIconValues';

export interface Amenity {
  name: string;
  icon: IconName;
}

export const amenitiesOf = ({ amenityDisplayList }: Pick<Hotel, 'amenityDisplayList'>): Amenity[] =>
  readRecords(amenityDisplayList).map(({ amenityName, iconUrl }) => ({
    name: amenityName,
    icon: getIconValues(iconUrl),
  }));

/** Converts amenities that are only names. */
export const namedAmenities = (names: readonly string[] = []): Amenity[] =>
  names.filter(Boolean).map((name) => ({ name, icon: getIconValues() }));

interface AmenitiesSectionProps {
  data: readonly Amenity[];
  /** How many entries are shown while the section is collapsed. */
  defaultNumofLines?: number;
}

/** Amenities in two columns. */
export function AmenitiesSection({ data, defaultNumofLines = 8 }: AmenitiesSectionProps) {
  // The columns come from labels of half the width in a row that wraps. `ReadMoreCard` decides
  // which entries are shown and passes them in. They are keyed by position, as names needn't be
  // unique.
  return (
    <ReadMoreCard data={data} defaultVisibleItemCount={defaultNumofLines} showViewLess>
      {(shown) => (
        <Row flexWrap="wrap" rowGap={12}>
          {shown.map(({ name, icon }, index) => (
            <IconLabel
              key={index}
              icon={icon}
              label={name}
              width="50%"
              gap={8}
              paddingRight={8}
              iconProps={{ fill: 'textMuted' }}
              labelProps={{ color: 'textPrimary' }}
            />
          ))}
        </Row>
      )}
    </ReadMoreCard>
  );
}

/*
 * Shows a card for each costed pass, with its name and its other inclusions as a bullet list. The
 * cards have no buttons, so nothing here changes the itinerary.
 */
import { toBulletList } from '#/features/shared/itinerary/lineItems/toBulletList';
import { ItineraryAddons } from '#/ui/kit/ItineraryAddons';
import { Text } from '#/ui/primitives/Text';

import { addonCard } from './addonCard';
import { LineItems } from './LineItems';
import type { SectionProps } from './SectionProps';

const ticketTile = {
  Icon: 'Ticket',
  iconProps: { fill: 'textInverse' },
  iconWrapperProps: { backgroundColor: 'brand' },
} as const;

/**
 * `Icon` holds an element here and not an icon name, and the padding of 0 leaves the words the
 * full width of the tile.
 */
const wordMark = {
  Icon: (
    <Text color="red011">
      Swiss
      <Text variant="semiBold" color="red011">
        Pass
      </Text>
    </Text>
  ),
  iconWrapperProps: { padding: 0, backgroundColor: 'surface' },
} as const;

export function PassContainer({ record }: SectionProps) {
  return (
    <LineItems kind="Pass" refs={record.allPassCostingRefs} costings={record.passCostings}>
      {({ name, type, inclusions }) => {
        // The count is needed to choose how many lines to show first. Four lines are shown in
        // full, while five start with three, so that two or more are held back and not a single
        // one.
        const lines = toBulletList(inclusions?.otherInclusions);
        return (
          <ItineraryAddons
            {...addonCard}
            {...(type === 'SWISS_PASS' ? ticketTile : wordMark)}
            title={name}
            content={lines}
            defaultNumberOfItems={lines.length > 4 ? 3 : 4}
          />
        );
      }}
    </LineItems>
  );
}

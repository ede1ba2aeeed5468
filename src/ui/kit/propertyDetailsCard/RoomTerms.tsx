/*
 * Turns the inclusions of a room into up to two lines with icons, one on cancellation and one on
 * meals. A named meal plan takes precedence over the breakfast line, so the two don't appear
 * together.
 */
import type { PartLook } from '#/ui/kit/useCardLook';
import { Icon } from '#/ui/primitives/Icon';
import { IconLabel } from '#/ui/primitives/IconLabel';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import type { RoomInclusions } from './RoomOffer';

interface RoomTermsProps extends Pick<RoomInclusions, 'defaultInclusions' | 'mealType'> {
  iconProps?: PartLook<'iconProps'>;
  labelProps?: PartLook;
}

/** Whether a stay can be cancelled, and which meals belong to it. */
export function RoomTerms({ defaultInclusions, mealType, ...look }: RoomTermsProps) {
  // With no defaultInclusions there is no cancellation line, but an object without refundable
  // reads "Non Refundable". For meals, true or a text such as "Buffet" gives "Breakfast Included",
  // false gives "Breakfast Excluded", and undefined gives no line.
  const { refundable, meals } = defaultInclusions ?? {};
  return (
    <>
      {defaultInclusions ? (
        <IconLabel
          {...look}
          icon={refundable ? 'Check' : 'Close'}
          label={refundable ? 'Refundable' : 'Non Refundable'}
        />
      ) : null}
      {mealType ? (
        <Row alignItems="center" gap={6}>
          <Icon name="Food" {...look.iconProps} />
          <Text {...look.labelProps}>
            Meal plan: <Text fontWeight="600">{mealType}</Text>
          </Text>
        </Row>
      ) : null}
      {!mealType && meals !== undefined ? (
        <IconLabel {...look} icon="Food" label={`Breakfast ${meals ? 'Included' : 'Excluded'}`} />
      ) : null}
    </>
  );
}

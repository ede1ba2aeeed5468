/*
 * Draws one city of the route with buttons to remove it, replace it and change its nights. It
 * keeps no state: each press is passed to the parent, and the display changes once new props
 * arrive. `NightCounter` reports only the direction, which is turned into a new total here.
 */
import { pluralize } from '#/foundation/utils/pluralize';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import { NightCounter } from './NightCounter';
import { RouteRail } from './RouteRail';

interface EditCityProps {
  cityName: string;
  /**
   * Shown as given. The range is enforced only by the counter's buttons, so a number outside it
   * isn't corrected here.
   */
  night: number;
  /**
   * Blocks only the removal; the city can still be replaced and its nights changed.
   */
  disableDelete: boolean;
  onDelete: () => void;
  onReplace: () => void;
  /**
   * Gets the new total, not the difference: from 3 nights, minus calls it with 2 and plus with 4.
   */
  onNightCountChange: (nights: number) => void;
}

export function EditCity({
  cityName,
  night,
  disableDelete,
  onDelete,
  onReplace,
  onNightCountChange,
}: EditCityProps) {
  // The delete button doubles as the marker on the rail, and its filled background hides the
  // dashes behind it. Both icon buttons name the city in their labels, since a route has several
  // such rows.
  return (
    <Row gap={12} paddingHorizontal={16}>
      <RouteRail dashes={11}>
        <Touchable
          aria-label={`Remove ${cityName}`}
          alignItems="center"
          justifyContent="center"
          width={36}
          height={36}
          borderWidth={1}
          borderRadius={18}
          borderColor="outline"
          backgroundColor="surface"
          opacity={disableDelete ? 0.6 : 1}
          disabled={disableDelete}
          onPress={onDelete}
        >
          <Icon name="Delete" fill={disableDelete ? 'textDisabled' : 'danger'} />
        </Touchable>
      </RouteRail>
      <Column flex={1} paddingHorizontal={16} borderRadius={12} backgroundColor="surface">
        <Row alignItems="center" gap={8} borderBottomWidth={1} borderBottomColor="divider">
          <Text role="heading" variant="heading" flex={1} paddingVertical={16} color="textPrimary">
            {cityName}
          </Text>
          <Touchable
            aria-label={`Replace ${cityName}`}
            flexDirection="row"
            alignItems="center"
            gap={4}
            height={44}
            onPress={onReplace}
          >
            <Text variant="semiBold" color="primary003">
              Replace
            </Text>
            <Icon name="ChevronRight" width={12} fill="primary003" />
          </Touchable>
        </Row>
        <Row alignItems="center" justifyContent="space-between" paddingVertical={12}>
          <Text variant="body" color="textSecondary">
            {pluralize({ keyword: 'Night', count: night })}
          </Text>
          <NightCounter
            count={night}
            cityName={cityName}
            onDecrease={() => onNightCountChange(night - 1)}
            onIncrease={() => onNightCountChange(night + 1)}
          />
        </Row>
      </Column>
    </Row>
  );
}

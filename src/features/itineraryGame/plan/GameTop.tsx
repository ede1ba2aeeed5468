/*
 * Draws the head of the plan page: a photo banner of the chosen cities, a headline, and pills for
 * the month and the length of the trip. The cities come in as a prop, while theme, month and
 * nights are read from the game store, so the observer redraws when those change. The back button
 * and the month pill both call `onExit`, and the nights pill opens the route editor.
 */
import { observer } from 'mobx-react-lite';

import { HotelBanner } from '#/features/shared/hotels/page/HotelBanner';
import { countOf } from '#/foundation/utils/countOf';
import type { PdgSelectedCity } from '#/stores/records/TripPlanner';
import { rootStore } from '#/stores/rootStore';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Column } from '#/ui/primitives/Column';
import type { IconName } from '#/ui/primitives/iconNames';
import { Pill } from '#/ui/primitives/Pill';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

interface GameTopProps {
  cities: readonly PdgSelectedCity[];
  onExit: () => void;
  onPressEditRoute: () => void;
}

/**
 * Keys must be lower case, because the theme is lowercased before the lookup. A theme that is not
 * listed falls back to the city names, such as "Sydney, Cairns".
 */
const HEADLINES = new Map([
  ['adventure', 'Explore the adventure side of Australia'],
  ['romance', 'Explore the romantic side of Australia'],
  ['roadtrip', 'Explore the scenic roads of Australia'],
  ['food and family', 'Explore the culinary side of Australia'],
]);

export const GameTop = observer(function GameTop({ cities, onExit, onPressEditRoute }: GameTopProps) {
  const { theme, nights, selectedValues } = rootStore.itineraryGameStore;
  // The pill keeps the first letter and lowercases the rest, so "JUNE" reads "June". Without a
  // month there is no pill.
  const { month } = selectedValues.preferredMonth;
  // A city's main image goes before its further ones. Either may be missing and then adds nothing,
  // so the banner gets no undefined entries.
  const images = cities.flatMap(({ image, images: more }) => [image ?? [], more ?? []].flat());

  return (
    <Column backgroundColor="surface">
      <HotelBanner
        images={images}
        height={285}
        hideDots

        onPressBack={onExit}
      />
      <Text role="heading" variant="title" margin={20} marginBottom={12} color="textPrimary">
        {HEADLINES.get(theme.toLowerCase()) ?? cities.map(({ name }) => name).join(', ')}
      </Text>
      <Row gap={8} paddingHorizontal={20} paddingBottom={8}>
        {month ? (
          <Fact icon="Calendar" text={month.charAt(0) + month.slice(1).toLowerCase()} onPress={onExit} />
        ) : null}
        {nights > 0 && <Fact icon="Clock" text={countOf(nights, 'night')} onPress={onPressEditRoute} />}
      </Row>
    </Column>
  );
});

/**
 * Everything except `onPress` goes on to the pill, as the press belongs to the wrapper around it.
 */
function Fact({ onPress, ...pill }: { icon: IconName; text: string; onPress: () => void }) {
  return (
    <Touchable onPress={onPress}>
      <Pill
        {...pill}
        textProps={{ variant: 'smallStrong', color: 'primary004' }}
        gap={6}
        height={32}
        paddingHorizontal={12}
        backgroundColor="brandTint"
      />
    </Touchable>
  );
}

/*
 * Shows places on a map, with their cards over its lower edge. The route's parameters supply the
 * places and the prices: places with usable coordinates become markers, while the cards are drawn
 * from the whole list, so a place without a marker can still have a card.
 */
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { readRecords } from '#/foundation/utils/readRecords';
import { MapView } from '#/platform/map/MapView';
import { Each } from '#/ui/common/errors/Each';
import { renderStackHeader } from '#/ui/common/headers/renderStackHeader';
import { EmptyState } from '#/ui/common/layout/EmptyState';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { Screen } from '#/ui/screen/Screen';

import { HotelMapCard } from './HotelMapCard';
import { getCoordinates } from './MapPlace';

/**
 * Degrees, not metres: 0.0043 of latitude is roughly 480 metres.
 */
const A_FEW_STREETS = { latitudeDelta: 0.0043, longitudeDelta: 0.0034 };

export function HotelMapScreen({ navigation, route }: ScreenProps<'HotelMap'>) {
  // What remains in `prices` goes to each card unchanged.
  const { hotelData, title, hideDetailCard, ...prices } = route.params;
  // The empty list makes `flatMap` drop a place without coordinates, so `markers[0]` is the first
  // place that can be shown.
  const markers = readRecords(hotelData).flatMap((place) => getCoordinates(place) ?? []);

  const header = renderStackHeader({
    leftAction: () => navigation.canGoBack() && navigation.goBack(),
    headerElement: (
      <Text role="heading" variant="bodyStrong" numberOfLines={1} marginHorizontal={56}>
        {title}
      </Text>
    ),
  });

  return (
    <Screen header={header}>
      <Box flex={1}>
        {markers[0] ? (
          <MapView initialRegion={{ ...markers[0], ...A_FEW_STREETS }} markers={markers} />
        ) : (
          <EmptyState text="We don’t know where this place is" />
        )}
        {!hideDetailCard && (
          <Column position="absolute" right={16} bottom={32} left={16} gap={8}>
            <Each of={hotelData}>{(place) => <HotelMapCard place={place} {...prices} />}</Each>
          </Column>
        )}
      </Box>
    </Screen>
  );
}

/*
 * Links a hotel's page to the map screen, with the distance from the city centre where it is
 * known. The hotel is passed on as a list of one, together with the title and prices given here,
 * so the map's card can show the same prices as the page.
 */
import { getCoordinates, type HotelMapParams, type MapPlace } from '#/features/shared/hotels/map/MapPlace';
import { SectionContainer } from '#/features/shared/hotels/SectionContainer';
import { SCREEN_HOTEL_MAP } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import { Picture } from '#/platform/media/Picture';
import type { Hotel } from '#/stores/records/Hotel';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Divider } from '#/ui/common/layout/Divider';
import { Icon } from '#/ui/primitives/Icon';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_mapIcon } from '#/ui/tokens/images';

/**
 * The omitted parameters can't be set from outside: the list is built from `hotel`, and the card
 * stays visible.
 */
interface MapSectionProps extends Omit<HotelMapParams, 'hotelData' | 'hideDetailCard'> {
  hotel: MapPlace & Pick<Hotel, 'distanceFromCityCenter'>;
}

/** A link to the hotel on a map. Left out when the hotel's location isn't known. */
export function MapSection({ hotel, ...params }: MapSectionProps) {
  // The check for a number below lets a distance of 0 appear. A distance of 2.6 reads "3 km".
  const { distanceFromCityCenter: distance } = hotel;
  // The map screen picks its markers with the same function, so a link is offered only for a place
  // that it can mark.
  if (!getCoordinates(hotel)) return null;

  return (
    <SectionContainer gap={16} marginTop={-4} paddingTop={0}>
      <Divider />
      <Touchable
        flexDirection="row"
        alignItems="center"
        gap={12}
        onPress={() => navigateTo(SCREEN_HOTEL_MAP, { hotelData: [hotel], ...params })}
      >
        <Picture accessibilityLabel="" source={CONSTANT_mapIcon()} style={{ width: 48, height: 48 }} />
        <Text color="textSecondary">
          <Text variant="semiBold">See on Map.</Text>
          {typeof distance === 'number' && ` ${Math.round(distance)} km from city center`}
        </Text>
        <Icon name="ChevronRight" width={10} />
      </Touchable>
    </SectionContainer>
  );
}

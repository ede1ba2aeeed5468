/*
 * Loads the attractions of a city and lists them in a section that can be expanded. ReadMoreCard
 * decides how many are shown and passes those to the list, where a press on a row opens that
 * attraction on the map screen. Until there is something to list, the section with its title is
 * left out.
 */
import { SectionContainer } from '#/features/shared/hotels/SectionContainer';
import { fetchCityAttractions, type Attraction } from '#/features/stays/requests';
import { useLoad } from '#/foundation/api/useLoad';
import { SCREEN_HOTEL_MAP } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import { readRecords } from '#/foundation/utils/readRecords';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Each } from '#/ui/common/errors/Each';
import { Divider } from '#/ui/common/layout/Divider';
import { ReadMoreCard } from '#/ui/common/lists/ReadMoreCard';
import { Box } from '#/ui/primitives/Box';
import { Icon } from '#/ui/primitives/Icon';
import { Text } from '#/ui/primitives/Text';

/** The attractions of a city. Takes no space until they are loaded. */
export function CityAttractions({ id }: { id: number }) {
  // An id of 0 asks for nothing, and another id loads anew.
  const { data } = useLoad(() => fetchCityAttractions(id), [id], { enabled: Boolean(id) });
  const attractions = readRecords(data);
  // Still loading and a city without attractions look the same here: neither leaves an empty title
  // behind.
  if (attractions.length === 0) return null;
  return (
    <SectionContainer title="Nearby places to visit">
      <ReadMoreCard data={attractions} showViewLess>
        {(shown) => <CityAttractionList data={shown} />}
      </ReadMoreCard>
    </SectionContainer>
  );
}

function CityAttractionList({ data }: { data: readonly Attraction[] }) {
  // The divider stands above every row but the first, so three attractions get two dividers and
  // none hangs at the end.
  return (
    <Box>
      <Each of={data}>
        {(attraction, index) => (
          <>
            {index > 0 && <Divider />}
            <Touchable
              flexDirection="row"
              alignItems="center"
              justifyContent="space-between"
              gap={12}
              paddingVertical={14}
              onPress={() => showOnMap(attraction)}
            >
              <Text variant="body" color="textPrimary">
                {attraction.name}
              </Text>
              <Icon name="ChevronRight" width={10} fill="textMuted" />
            </Touchable>
          </>
        )}
      </Each>
    </Box>
  );
}

/**
 * The map screen is given a list under hotelData, so the single attraction is wrapped in one and
 * its coordinates are renamed to lon and lat. An attraction without a location still opens the
 * screen, with both undefined.
 */
function showOnMap({ name, location }: Attraction) {
  const place = { lon: location?.longitude, lat: location?.latitude };
  navigateTo(SCREEN_HOTEL_MAP, { hotelData: [place], title: name, hideDetailCard: true });
}

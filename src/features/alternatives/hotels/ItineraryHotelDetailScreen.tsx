/*
 * Shows one hotel in either of two roles, chosen by `showSelect`: an alternative that can be
 * added, or the itinerary's own hotel, from which the others are listed. For an alternative,
 * picked rooms live in the local `rooms` state until `take` sends their identifiers along with the
 * hotel. The itinerary's own hotel is read from the shared itinerary state instead, and no
 * `onChange` is handed down for it.
 */
import { useBackToItinerary } from '#/features/alternatives/useBackToItinerary';
import { FindCoinWidget } from '#/features/shared/findCoin/FindCoinWidget';
import { HotelDetails } from '#/features/shared/hotels/page/HotelDetails';
import { InformationCard } from '#/features/shared/hotels/page/InformationCard';
import { getItineraryAlertsInfo } from '#/features/shared/itinerary/alerts/getItineraryAlertsInfo';
import { toHotelListingParams } from '#/features/shared/itinerary/lineItems/toHotelListingParams';
import { useItineraryContext } from '#/features/shared/itinerary/state/itineraryFlow';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { useSubmit } from '#/foundation/api/useSubmit';
import { EVENT_HOTEL_CHANGED } from '#/foundation/constants/analyticsEvents';
import { SCREEN_HOTEL_LISTING } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { readRecords } from '#/foundation/utils/readRecords';
import { TwoButtonBar } from '#/ui/common/bars/TwoButtonBar';
import { useStateFromProp } from '#/ui/common/utils/useStateFromProp';
import { Screen } from '#/ui/screen/Screen';

import { findHeldHotel } from './findHeldHotel';
import { HotelRooms } from './HotelRooms';

/** A hotel of the itinerary, or one that could take its place. */
export function ItineraryHotelDetailScreen({ navigation, route }: ScreenProps<'HotelDetail'>) {
  const { itineraryId, displayCurrency, showSelect, previousPlanningToolId } = route.params;
  const [{ isLoading, alertMessages, itineraryDetail }, { updateHotel }] = useItineraryContext();
  // An alternative is not looked up, so the data from the route stays in use even once the same
  // hotel has entered the itinerary. In the other role the shared state comes first, because the
  // route's copy dates from the navigation.
  const held = showSelect ? undefined : findHeldHotel(itineraryDetail, route.params.hotelData);
  const hotelData = held ?? route.params.hotelData;
  const { configKey, planningToolId } = hotelData;
  const [rooms, setRooms] = useStateFromProp(readRecords(hotelData.roomsInHotel));
  const backToItinerary = useBackToItinerary();

  const [take, isTaking] = useSubmit(async () => {
    recordEvent(EVENT_HOTEL_CHANGED.name, {
      originalHotel: previousPlanningToolId,
      changedHotel: planningToolId,
    });
    // The identifiers follow the order of the rooms, with a picked room in the place of the one it
    // replaced.
    const roomIdentifierList = rooms.map(({ identifier }) => identifier);
    // The two steps are awaited in turn. If the update rejects, the way back is not taken and the
    // user can press the button again.
    await updateHotel({ configKey, itineraryId, planningToolId, roomIdentifierList });
    await backToItinerary();
  });

  // The search starts from the itinerary's copy of the hotel when it is held there.
  const listOthers = () =>
    navigation.navigate(SCREEN_HOTEL_LISTING, toHotelListingParams(hotelData, itineraryId));

  return (
    <Screen
      footer={
        <TwoButtonBar
          secondary={{ text: 'Back to itinerary', onPress: () => void backToItinerary() }}
          primary={{
            text: showSelect ? 'Add to itinerary' : 'Change Hotel',
            loading: isTaking || isLoading,
            loadingText: 'Updating...',
            onPress: showSelect ? () => void take() : listOthers,
          }}
        />
      }
    >
      <HotelDetails
        hotel={hotelData}
        moreTabs={['About', 'FAQ', 'Terms & conditions']}
        rooms={
          <HotelRooms
            hotel={hotelData}
            rooms={rooms}
            itineraryId={itineraryId}
            displayCurrency={displayCurrency}
            onChange={held ? undefined : setRooms}
          />
        }
      >
        <InformationCard list={getItineraryAlertsInfo({ configKey, alerts: alertMessages.HOTEL?.alerts })} />
        <FindCoinWidget />
      </HotelDetails>
    </Screen>
  );
}

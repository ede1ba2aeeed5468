/*
 * Lists one stay per city on the route, in route order: the hotel picked for that city, or a card
 * inviting the player to add one. `HotelContainer` looks up the hotels in the store and hands each
 * to `Stay`, which picks the card. Both cards pass the city id along when they navigate, so the
 * next screen knows which city the hotel is for.
 */
import { observer } from 'mobx-react-lite';

import {
  SCREEN_GAME_ITINERARY_HOTEL_DETAIL,
  SCREEN_GAME_ITINERARY_HOTEL_LISTING,
} from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import { countOf } from '#/foundation/utils/countOf';
import type { GameHotel } from '#/stores/records/ItineraryGame';
import type { PdgSelectedCity } from '#/stores/records/TripPlanner';
import { rootStore } from '#/stores/rootStore';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { getImgixUrl } from '#/ui/common/images/getImgixUrl';
import { SpeedboatTransfer } from '#/ui/kit/SpeedboatTransfer';
import { CONSTANT_hotelLargePlaceHolder } from '#/ui/tokens/images';

import { AddLineItemCard } from './AddLineItemCard';
import { LineItemSection } from './LineItemSection';

export const HotelContainer = observer(function HotelContainer({
  cities,
}: {
  cities: readonly PdgSelectedCity[];
}) {
  // The hotel of each city is looked up during this observer's own render. `Stay` is a plain
  // component, so moving the store access there would leave it untracked.
  const { itineraryDetails } = rootStore.itineraryGameStore;

  return (
    <LineItemSection title="Hotel">
      {cities.map((city) => (
        <WidgetBoundary key={city.id} data={itineraryDetails}>
          <Stay city={city} hotel={itineraryDetails[city.id]?.hotel} />
        </WidgetBoundary>
      ))}
    </LineItemSection>
  );
});

function Stay({
  city: { id: cityId, name, idealNights },
  hotel,
}: {
  city: PdgSelectedCity;
  hotel?: GameHotel;
}) {
  // The nights belong to the city on the route, not to the hotel, so both cards show the same
  // length of stay.
  const nights = countOf(idealNights, 'night');

  // This also covers a city that has no entry yet in `itineraryDetails`, since the lookup is
  // optional.
  if (!hotel) {
    return (
      <AddLineItemCard
        icon="Hotel"
        text={`Stay at ${name} - ${nights}`}
        buttonText="Add hotel"
        onPress={() => navigateTo(SCREEN_GAME_ITINERARY_HOTEL_LISTING, { cityId })}
      />
    );
  }

  // Rooms are numbered from two upwards: two rooms read "Room 1 - …" and "Room 2 - …", while a
  // single room shows just its name.
  const rooms = hotel.roomsInHotel;
  return (
    <SpeedboatTransfer
      variant="hotel"
      backgroundColor="surface"
      image={getImgixUrl({
        src: hotel.imageURL || CONSTANT_hotelLargePlaceHolder,
        imgFactor: 'h=202&crop=fit',
      })}
      imageProps={{ height: 202 }}
      pills={[{ text: `${nights} in ${hotel.cityName}` }, { text: countOf(rooms.length, 'room') }]}
      title={hotel.name}
      inclusion={{
        data: rooms.map((room, index) => ({
          icon: 'Bed',
          text: rooms.length > 1 ? `Room ${index + 1} - ${room.name}` : room.name,
        })),
      }}
      onPress={() => navigateTo(SCREEN_GAME_ITINERARY_HOTEL_DETAIL, { hotelData: hotel, cityId })}
    />
  );
}

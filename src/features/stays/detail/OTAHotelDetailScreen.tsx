/*
 * Puts a hotel's page together from the shared stay state: the rooms, their total and the bar that
 * leads on to the review. useStayLoad fills that state where the route parameters call for it,
 * useRoomChoice derives the rooms and the total from it, and useProceedToBook takes the
 * identifiers of the chosen rooms to the booking. A tap on a similar hotel pushes the detail route
 * for that hotel, with rows that swapRails has adjusted.
 */
import { EmailVerificationSheet } from '#/features/shared/emailVerification/EmailVerificationSheet';
import { toHotelCard, type HotelCardModel } from '#/features/shared/hotels/list/mapHotelCards';
import { SoldOutCard } from '#/features/shared/hotels/SoldOutCard';
import { getHotelData } from '#/features/shared/itinerary/deals/getHotelData';
import { useOTAHotelContext } from '#/features/stays/state/stayFlow';
import { SCREEN_STAY_HOTEL_DETAIL, SCREEN_STAY_SEARCH } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import type { Hotel } from '#/stores/records/Hotel';
import { Header } from '#/ui/common/headers/Header';
import { LoadingAnimation } from '#/ui/common/loaders/LoadingAnimation';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { Screen } from '#/ui/screen/Screen';

import { OTAHotelDetail } from './OTAHotelDetail';
import { StayActionBar } from './StayActionBar';
import { StayRooms } from './StayRooms';
import { swapRails } from './swapRails';
import { useProceedToBook } from './useProceedToBook';
import { useRoomChoice } from './useRoomChoice';
import { useStayLoad } from './useStayLoad';

export function OTAHotelDetailScreen({ navigation, route: { params } }: ScreenProps<'OTAHotel'>) {
  const [state] = useOTAHotelContext();
  const { itineraryDetail, hotelData, searchIdentifier, displayCurrency } = state;
  const load = useStayLoad(params);
  const choice = useRoomChoice(state);
  const roomIdentifiers = choice.rooms.map(({ identifier }) => identifier);
  const { proceed, needsEmail, closeEmailSheet } = useProceedToBook(navigation, roomIdentifiers);

  // The itinerary's hotel goes first, because its rooms and prices are the costed ones. The hotel
  // in the state serves as long as the itinerary yields none.
  const hotel = getHotelData(itineraryDetail) ?? hotelData;
  // The itinerary's flag wins even when it is false, since ?? falls through on null and undefined
  // only.
  const domestic = itineraryDetail?.itinerary.domestic ?? state.domestic;

  function openSimilarHotel(card: HotelCardModel, qlmExclusive: boolean) {
    if (!navigation.isFocused()) return;
    // `hotelData` is set, because only a hotel from a list has similar hotels. Their prices are those of that
    // search, whatever was re-costed since.
    const current = toHotelCard(hotelData as Hotel, { displayCurrency, perNight: true });
    // swapRails finds the pressed card by identity, so `card` has to be the very object that the
    // rows in `params` hold.
    navigation.push(SCREEN_STAY_HOTEL_DETAIL, {
      ...swapRails(params, card, current),
      hotelData: card.hotelData,
      qlmExclusive,
      searchIdentifier,
      domestic: state.domestic,
      costingConfig: params.costingConfig,
      displayCurrency,
      source: 'SimilarHotelList',
    });
  }

  const soldOutCard = (
    <SoldOutCard
      nights={hotel?.numberOfNights ?? state.costingConfig.nights}
      place={hotel?.cityName}
      ctaText="Change Hotel"
      onPress={() => navigation.navigate(SCREEN_STAY_SEARCH)}
    />
  );

  // With a slug, a busy state counts as loading too, except while a coupon is applied, when the
  // page stays up. Without a slug only useStayLoad decides, and the action bar shows the busy
  // state on its button.
  const isLoading = load.isLoading || Boolean(params.slug && state.isLoading && !state.couponApplying);
  // Loading is tested before failure, so the animation shows during a retry. A failed load does
  // not displace a hotel that is already known. With no hotel, no load and no failure, the stay
  // counts as sold out.
  if (!hotel || isLoading) {
    return (
      <Screen header={<Header />}>
        {isLoading ? (
          <LoadingAnimation speed={0.4} />
        ) : load.hasFailed ? (
          <LoadFailed onRetry={load.reload} />
        ) : (
          soldOutCard
        )}
      </Screen>
    );
  }

  // useRoomChoice also returns no rooms for a sold-out itinerary. The card then takes the place of
  // the rooms, and the rest of the page stays.
  const hasRooms = choice.rooms.length > 0;
  return (
    <Screen
      footer={
        <StayActionBar
          navigation={navigation}
          hotel={hotel}
          totalCost={choice.total}
          domestic={domestic}
          roomIdentifiers={roomIdentifiers}
          onProceed={() => void proceed()}
        />
      }
    >
      <OTAHotelDetail
        hotel={hotel}
        totalCost={choice.total}
        domestic={domestic}
        qlmExclusive={params.qlmExclusive}
        hasRooms={hasRooms}
        rooms={
          hasRooms ? (
            <StayRooms navigation={navigation} choice={choice} displayCurrency={displayCurrency} />
          ) : (
            soldOutCard
          )
        }
        similarHotel={params.similarHotel}
        qlmExclusiveHotels={params.qlmExclusiveHotels}
        onSimilarHotelPress={openSimilarHotel}
      />
      <EmailVerificationSheet visible={needsEmail} onClose={closeEmailSheet} />
    </Screen>
  );
}

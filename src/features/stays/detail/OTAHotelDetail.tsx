/*
 * Builds the scrolling page of a hotel: banner and title on top, then the tabbed sections, the
 * map, nearby attractions and two rails of other hotels. The hotel, its price and the room content
 * come from the parent, while the guests, currency and itinerary are read from the stay's shared
 * context. Sections that depend on optional data are left out when it is missing. Presses on
 * either rail go back to the parent, which decides what to open.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';

import { FindCoinWidget } from '#/features/shared/findCoin/FindCoinWidget';
import { amenitiesOf, AmenitiesSection } from '#/features/shared/hotels/AmenitiesSection';
import { STAR_ELEMENT_TYPE } from '#/features/shared/hotels/JoinElementList';
import type { HotelCardModel } from '#/features/shared/hotels/list/mapHotelCards';
import { AboutHotel } from '#/features/shared/hotels/page/AboutHotel';
import { AssuranceCard } from '#/features/shared/hotels/page/AssuranceCard';
import { HotelBanner } from '#/features/shared/hotels/page/HotelBanner';
import { MapSection } from '#/features/shared/hotels/page/MapSection';
import { Reviews } from '#/features/shared/hotels/page/Reviews';
import { PageSection, SectionedPage } from '#/features/shared/hotels/page/SectionedPage';
import { Title } from '#/features/shared/hotels/page/Title';
import { SectionContainer } from '#/features/shared/hotels/SectionContainer';
import { getNightText } from '#/features/shared/hotels/stayTexts';
import { getPaxConfigText } from '#/features/shared/itinerary/getPaxConfigText';
import type { StayHotel } from '#/features/stays/requests';
import { useOTAHotelContext } from '#/features/stays/state/stayFlow';
import { CONSTANT_productUrl } from '#/foundation/config/envConfig';
import { CONSTANT_termsAndConditions } from '#/foundation/constants/appConstants';
import { deepLinkRouter } from '#/foundation/links/deepLinkRouter';
import { rootStore } from '#/stores/rootStore';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { FaqSection } from '#/ui/common/faq/FaqSection';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_hotelMediumPlaceHolder } from '#/ui/tokens/images';

import { CityAttractions } from './CityAttractions';
import { HotelRail } from './HotelRail';
import { Ribbon } from './Ribbon';
import { shareStay } from './shareStay';
import { stayHotelFaqs } from './stayHotelFaqs';
import type { HotelRails } from './swapRails';

interface OTAHotelDetailProps extends HotelRails {
  hotel: StayHotel;
  /**
   * Goes to the banner along with the hotel's id, and to the map section.
   */
  totalCost: number;
  domestic?: boolean;
  qlmExclusive?: boolean;
  /** The chosen rooms, or the card that is shown when the hotel is sold out. */
  rooms: ReactNode;
  /**
   * Governs the Room tab alone. The content in `rooms` is shown either way, so a card about a
   * sold-out hotel appears without a tab leading to it.
   */
  hasRooms: boolean;
  /**
   * isExclusive is the rail's isTop: true for a card of the exclusive hotels, false for a similar
   * one.
   */
  onSimilarHotelPress: (card: HotelCardModel, isExclusive: boolean) => void;
}

/**
 * A label's position is its tab's identifier, so the order here and the numbers below have to
 * change together.
 */
const TABS = ['Overview', 'Amenities ', 'Room', 'FAQ', 'Terms & conditions'];
/**
 * These tie each PageSection to its tab. ROOMS is 2, the position of "Room", and is also what the
 * visibility check compares with.
 */
const [OVERVIEW, AMENITIES, ROOMS, FAQ, TERMS] = [0, 1, 2, 3, 4];

/** The scrolling part of a hotel's page. */
export const OTAHotelDetail = observer(function OTAHotelDetail({
  hotel,
  totalCost,
  domestic,
  qlmExclusive,
  rooms,
  hasRooms,
  similarHotel,
  qlmExclusiveHotels,
  onSimilarHotelPress,
}: OTAHotelDetailProps) {
  // Only the state is taken from the context; its second entry, the actions, isn't needed here.
  const [{ costingConfig, displayCurrency, itineraryDetail }] = useOTAHotelContext();
  const { name, stars, cityName, location, otherImages, description, customerHappinessScores } = hotel;
  const amenities = amenitiesOf(hotel);
  // The hotel's own number of nights comes first and the chosen stay's is the fallback. With ?? a
  // 0 from the hotel would be kept, not replaced.
  const nights = getNightText(hotel.numberOfNights ?? costingConfig.nights);

  // The placeholder picture serves for a missing list of images as well as an empty one. The
  // loyalty coins are read during this render, which is why the component is an observer. Reviews
  // and description use a ternary instead of &&, since a length of 0 or an empty string would
  // otherwise be rendered as a bare value outside a Text, which React Native rejects. For the
  // rating || is used, so a guest rating of 0 falls back to gaRating. Sharing passes the
  // itinerary's id, or undefined while there is no itinerary.
  return (
    <SectionedPage
      tabs={TABS.map((tab, identifier) => ({
        name: tab,
        identifier,
        visible: identifier !== ROOMS || hasRooms,
      }))}
      qlmExclusive={qlmExclusive}
      banner={
        <HotelBanner
          images={otherImages?.length ? otherImages : [CONSTANT_hotelMediumPlaceHolder]}
          showWishList
          planningToolId={hotel.planningToolId}
          cost={totalCost}
          onShare={() => void shareStay(hotel, itineraryDetail?.itinerary.itineraryId)}
        />
      }
      title={
        <Title
          name={name}
          dotListElement={[
            { type: STAR_ELEMENT_TYPE, value: stars },
            { value: cityName },
            { value: location },
          ]}
          loyaltyCoins={rootStore.loyaltyCoinsStore.loyaltyCoins}
          highDemand={hotel.highDemand}
          isDomestic={domestic}
          qlmExclusive={qlmExclusive}
        />
      }
    >
      {customerHappinessScores?.length ? (
        <PageSection tab={OVERVIEW}>
          <SectionContainer title="Guest reviews">
            <Reviews
              rating={hotel.guestRating || hotel.gaRating}
              reviewCount={hotel.googleReviewCount}
              customerHappinessScores={customerHappinessScores}
            />
          </SectionContainer>
        </PageSection>
      ) : null}
      {amenities.length > 0 && (
        <PageSection tab={AMENITIES}>
          <SectionContainer title="Amenities">
            <AmenitiesSection data={amenities} />
          </SectionContainer>
        </PageSection>
      )}
      {qlmExclusive && <AssuranceCard />}
      <PageSection tab={ROOMS}>{rooms}</PageSection>
      {description ? <About description={description} qlmExclusive={qlmExclusive} /> : null}
      <MapSection
        hotel={hotel}
        title={`${cityName} - ${nights}, ${getPaxConfigText(costingConfig.hotelGuestRoomConfigurations)}`}
        cost={totalCost}
        displayCurrency={displayCurrency}
      />
      <CityAttractions id={hotel.cityId} />
      <PageSection tab={FAQ}>
        <SectionContainer title="Frequently asked questions">
          <FaqSection list={stayHotelFaqs} />
        </SectionContainer>
      </PageSection>
      <PageSection tab={TERMS}>
        <TermsLink />
      </PageSection>
      <HotelRail
        title="QLM exclusive hotels"
        cards={qlmExclusiveHotels}
        isTop
        onPress={onSimilarHotelPress}
      />
      <HotelRail title="Similar hotels" cards={similarHotel} onPress={onSimilarHotelPress} />
      <FindCoinWidget />
    </SectionedPage>
  );
});

/**
 * The heading is built here, and the section gets no title, so that the ribbon of an exclusive
 * hotel can stand beside it in the same row.
 */
function About({ description, qlmExclusive }: { description: string; qlmExclusive?: boolean }) {
  return (
    <SectionContainer>
      <Row alignItems="center" gap={12}>
        <Text role="heading" variant="heading" color="textPrimary">
          About hotel
        </Text>
        {qlmExclusive && <Ribbon text="QLM EXCLUSIVE" />}
      </Row>
      <AboutHotel description={description} />
    </SectionContainer>
  );
}

function TermsLink() {
  // The two parts of the address are joined as they are, with no separator added, so a change to
  // either constant has to keep the slash between them. The link role tells screen readers that
  // the row leads elsewhere.
  return (
    <SectionContainer>
      <Touchable
        role="link"
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        onPress={() => deepLinkRouter(CONSTANT_productUrl + CONSTANT_termsAndConditions)}
      >
        <Text variant="heading" color="textPrimary">
          Terms & conditions
        </Text>
        <Icon name="ChevronRight" width={12} />
      </Touchable>
    </SectionContainer>
  );
}

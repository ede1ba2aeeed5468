import { observer } from 'mobx-react-lite';

import type { ResortRecord } from '#/features/resorts/requests';
import { useMaldivesContext } from '#/features/resorts/state/resortFlow';
import { ResortTransfers } from '#/features/resorts/transfers/ResortTransfers';
import { FindCoinWidget } from '#/features/shared/findCoin/FindCoinWidget';
import { amenitiesOf, AmenitiesSection } from '#/features/shared/hotels/AmenitiesSection';
import { STAR_ELEMENT_TYPE } from '#/features/shared/hotels/JoinElementList';
import { AboutHotel } from '#/features/shared/hotels/page/AboutHotel';
import { HotelBanner } from '#/features/shared/hotels/page/HotelBanner';
import { InformationCard } from '#/features/shared/hotels/page/InformationCard';
import { Reviews } from '#/features/shared/hotels/page/Reviews';
import { PageSection, SectionedPage } from '#/features/shared/hotels/page/SectionedPage';
import { Title } from '#/features/shared/hotels/page/Title';
import { SectionContainer } from '#/features/shared/hotels/SectionContainer';
import { SoldOutCard } from '#/features/shared/hotels/SoldOutCard';
import { getItineraryAlertsInfo } from '#/features/shared/itinerary/alerts/getItineraryAlertsInfo';
import { getHotelData } from '#/features/shared/itinerary/deals/getHotelData';
import { StoriesCard } from '#/features/shared/stories/StoriesCard';
import { SCREEN_MALDIVES_DETAIL } from '#/foundation/constants/routeNames';
import { shareScreen } from '#/foundation/links/shareScreen';
import type { Room } from '#/stores/records/Hotel';
import type { ItineraryAlerts } from '#/stores/records/Itinerary';
import { rootStore } from '#/stores/rootStore';
import { CONSTANT_hotelBigPlaceHolder } from '#/ui/tokens/images';

import { OtherInclusions } from './OtherInclusions';
import { ResortRooms } from './ResortRooms';
import { WaterSports } from './WaterSports';

const TABS = ['Overview', 'Amenities', 'About'];
const COSTED_TABS = ['Overview', 'Rooms + Transfers', 'Amenities', 'Visa', 'About'];

interface ResortPageProps {
  resort: ResortRecord;
  /** Empty before the costing, and when the resort is sold out. */
  rooms: readonly Room[];
  /** Missing when the page shows one of the user's itineraries. */
  slug?: string;
  alertMessages?: ItineraryAlerts;
  onChangeStay: () => void;
}

export const ResortPage = observer(function ResortPage({
  resort,
  rooms,
  slug,
  alertMessages,
  onChangeStay,
}: ResortPageProps) {
  const [{ itineraryDetail, preCostedHotelData, costingConfig, hasError }] = useMaldivesContext();
  const { loyaltyCoinsStore, storiesStore } = rootStore;
  const itinerary = itineraryDetail?.itinerary;
  const hotel = getHotelData(itineraryDetail);
  const tabs = itinerary ? COSTED_TABS : TABS;
  const amenities = amenitiesOf(resort);

  const stories = slug
    ? storiesStore.getItineraryBasedStories({ hotelCode: resort.resortCode }).hotel
    : storiesStore.getItineraryBasedStories({ region: itinerary?.regionCode }).region;
  const sharedSlug = slug || resort.hotelSlug;

  return (
    <SectionedPage
      tabs={tabs.map((name, identifier) => ({ name, identifier, visible: true }))}
      banner={
        <HotelBanner
          images={resort.bannerImages?.length ? resort.bannerImages : [CONSTANT_hotelBigPlaceHolder]}
          showWishList
          planningToolId={resort.planningToolId}
          cost={Number(itinerary?.totalCost) || 0}
          onShare={
            sharedSlug
              ? () => void shareScreen({ screen: SCREEN_MALDIVES_DETAIL, slug: sharedSlug })
              : undefined
          }
        />
      }
      title={
        <Title
          name={resort.resortName || resort.text}
          loyaltyCoins={loyaltyCoinsStore.loyaltyCoins}
          highDemand={resort.highDemand}
          isDomestic={itinerary?.domestic}
          dotListElement={[
            { type: STAR_ELEMENT_TYPE, value: resort.starRating ?? resort.stars },
            { value: resort.atoll },
          ]}
        />
      }
    >
      {resort.customerHappinessScores?.length ? (
        <PageSection tab={tabs.indexOf('Overview')}>
          <SectionContainer>
            <Reviews
              rating={resort.gaRating}
              reviewCount={resort.googleReviewCount}
              customerHappinessScores={resort.customerHappinessScores}
            />
          </SectionContainer>
        </PageSection>
      ) : null}
      {stories.length > 0 && (
        <StoriesCard
          items={stories}
          title="Customer stories"
          screenName={SCREEN_MALDIVES_DETAIL}
          widgetName="STORIES_CARD"
          useBackgroundImage
        />
      )}
      {itinerary && hotel && rooms.length > 0 ? (
        <PageSection tab={tabs.indexOf('Rooms + Transfers')}>
          <ResortRooms itinerary={itinerary} hotel={hotel} rooms={rooms} />
          <ResortTransfers resort={resort} rooms={rooms} />
        </PageSection>
      ) : itinerary || hasError ? (
        <SoldOutCard
          nights={hotel?.numberOfNights ?? costingConfig.nights}
          place={resort.resortName || preCostedHotelData?.resortName}
          ctaText="Change dates"
          onPress={onChangeStay}
        />
      ) : null}
      {amenities.length > 0 && (
        <PageSection tab={tabs.indexOf('Amenities')}>
          <SectionContainer title="Amenities">
            <AmenitiesSection data={amenities} />
          </SectionContainer>
        </PageSection>
      )}
      {itinerary && (
        <PageSection tab={tabs.indexOf('Visa')}>
          <OtherInclusions resort={resort} regionName={itinerary.regionName} />
        </PageSection>
      )}
      {resort.overview ? (
        <PageSection tab={tabs.indexOf('About')}>
          <SectionContainer title="About resort">
            <AboutHotel description={resort.overview} />
          </SectionContainer>
        </PageSection>
      ) : null}
      {resort.waterSports?.length ? (
        <SectionContainer title="Watersports & Resort Highlights">
          <WaterSports waterSports={resort.waterSports} />
        </SectionContainer>
      ) : null}
      <InformationCard
        list={getItineraryAlertsInfo({ configKey: hotel?.configKey, alerts: alertMessages?.HOTEL?.alerts })}
      />
      <FindCoinWidget />
    </SectionedPage>
  );
});

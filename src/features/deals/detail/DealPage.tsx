/*
 * Lays out the scrolling content of a deal: hotel banner, title, rooms, map, questions and terms.
 * Nearly all of it comes from the record passed in, through the hotel that getHotelData finds
 * there. The questions are loaded separately by deal id, and the coins come from the shared store.
 * Sections whose data is missing are mostly left out, so the page can be drawn before the
 * questions arrive or when the record holds no hotel.
 */
import { observer } from 'mobx-react-lite';

import { Accordion } from '#/features/deals/Accordion';
import { CancellationPolicy } from '#/features/deals/CancellationPolicy';
import { fetchDealFaq } from '#/features/deals/requests';
import { amenitiesOf, AmenitiesSection } from '#/features/shared/hotels/AmenitiesSection';
import { EarnCoinsBadge } from '#/features/shared/hotels/coins/EarnCoinsBadge';
import {
  JoinElementList,
  STAR_ELEMENT_TYPE,
  TRIPADVISOR_ELEMENT_TYPE,
} from '#/features/shared/hotels/JoinElementList';
import { AboutHotel } from '#/features/shared/hotels/page/AboutHotel';
import { AssuranceCard } from '#/features/shared/hotels/page/AssuranceCard';
import { HotelBanner } from '#/features/shared/hotels/page/HotelBanner';
import { MapSection } from '#/features/shared/hotels/page/MapSection';
import { PageSection, SectionedPage } from '#/features/shared/hotels/page/SectionedPage';
import { RoomCard } from '#/features/shared/hotels/rooms/RoomCard';
import { SectionContainer } from '#/features/shared/hotels/SectionContainer';
import { getNightText } from '#/features/shared/hotels/stayTexts';
import { getHotelData } from '#/features/shared/itinerary/deals/getHotelData';
import { useLoad } from '#/foundation/api/useLoad';
import { CONSTANT_productUrl } from '#/foundation/config/envConfig';
import { CONSTANT_termsAndConditions } from '#/foundation/constants/appConstants';
import { SCREEN_DEAL_DETAIL } from '#/foundation/constants/routeNames';
import { deepLinkRouter } from '#/foundation/links/deepLinkRouter';
import { shareScreen } from '#/foundation/links/shareScreen';
import type { ItineraryDetail } from '#/stores/records/Itinerary';
import { rootStore } from '#/stores/rootStore';
import { TextLink } from '#/ui/common/buttons/TextLink';
import { Each } from '#/ui/common/errors/Each';
import { FaqSection } from '#/ui/common/faq/FaqSection';
import { Divider } from '#/ui/common/layout/Divider';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';

/**
 * These numbers tie each tab to its PageSection below, so both sides must take them from here. The
 * order of the keys is also the order of the tabs.
 */
const TAB = { Amenities: 0, Rooms: 1, About: 2, FAQ: 3 };
/**
 * Built once, as it depends on no deal. The Rooms entry, for example, becomes a tab with the name
 * 'Rooms' and the identifier 1.
 */
const tabs = Object.entries(TAB).map(([name, identifier]) => ({ name, identifier, visible: true }));

interface DealPageProps {
  record: ItineraryDetail;
  campaignItineraryId: string;
  /**
   * DealDetail passes false for a deal with a part payment, which hides the badge for earned
   * coins.
   */
  showsCoins: boolean;
}

/**
 * The observer redraws the page when the coins read from the store during rendering change.
 * Without it, coins that arrive after the first render could leave the badge and the referral code
 * out of date.
 */
export const DealPage = observer(function DealPage({
  record,
  campaignItineraryId,
  showsCoins,
}: DealPageProps) {
  const { specialTitle, domestic, totalCost, strikedCost, dealInfo } = record.itinerary;
  const { loyaltyCoins } = rootStore.loyaltyCoinsStore;
  // May be undefined, so each later use either allows for that or is skipped.
  const hotel = getHotelData(record);
  // The empty object lets a record without a hotel go through the same call as the others.
  const amenities = amenitiesOf(hotel ?? {});

  const dealId = dealInfo?.dealId ?? '';
  // Without a deal id the load is disabled. The default list keeps the length check below valid
  // while loading, after a failure without data, and when nothing is loaded at all.
  const { data: faqList = [] } = useLoad(() => fetchDealFaq(dealId), [dealId], { enabled: dealId !== '' });

  // Shares a link to this deal's screen, built from its slug. The text is made in a callback
  // because the link is known only once shareScreen supplies it.
  function shareDeal() {
    const { referralCode } = loyaltyCoins;
    // Begins with a space because it is joined directly to the full stop after the link. Without a
    // code it adds nothing, so the message still ends properly.
    const referral = referralCode
      ? ` Use my referral code ${referralCode} to get Rs. 500 flat off on your booking!`
      : '';
    void shareScreen(
      { screen: SCREEN_DEAL_DETAIL, link: dealInfo?.slug },
      (link) =>
        ` Check out this amazing Quilmora resort deal in ${hotel?.cityName ?? ''}. ${link}.${referral}`,
    );
  }

  // The title prefers specialTitle and falls back to the hotel's name, also when specialTitle is
  // empty; numberOfLines 0 lets it wrap without a limit. Each room shows the text and title of its
  // first extra inclusion only. The map needs a hotel, and the About section a description. The
  // FAQ PageSection stays in place while its list is empty, and just its content waits for the
  // questions. The terms and the cancellation policy stand outside the tabbed sections.
  return (
    <SectionedPage
      tabs={tabs}
      banner={
        <HotelBanner
          images={hotel?.otherImages}
          showWishList
          campaignItineraryId={campaignItineraryId}
          onShare={shareDeal}
        />
      }
      title={
        <SectionContainer
          name={hotel?.name}
          title={specialTitle || hotel?.name}
          textContainer={{ variant: 'title', numberOfLines: 0 }}
          marginBottom={0}
          paddingBottom={12}
        >
          <JoinElementList
            list={[
              { type: TRIPADVISOR_ELEMENT_TYPE, value: hotel?.tripAdvisorRating },
              { type: STAR_ELEMENT_TYPE, value: hotel?.stars },
              { value: hotel?.cityName },
              { value: hotel?.location },
            ]}
          />
          {showsCoins && <EarnCoinsBadge isDomestic={domestic} loyaltyCoins={loyaltyCoins} />}
        </SectionContainer>
      }
    >
      {amenities.length > 0 && (
        <PageSection tab={TAB.Amenities}>
          <SectionContainer title="Amenities">
            <AmenitiesSection data={amenities} />
          </SectionContainer>
        </PageSection>
      )}
      <AssuranceCard tone="green" />
      <PageSection tab={TAB.Rooms}>
        <Column gap={12} padding={16}>
          <Text role="heading" variant="heading" color="textPrimary">
            What’s included?
          </Text>
          <Each of={hotel?.roomsInHotel}>
            {(room) => (
              <RoomCard
                room={room}
                specialInclusions={room.extraInclusions?.[0]?.text}
                specialInclusionsTitle={room.extraInclusions?.[0]?.title}
                honeymoonInclusion={null}
                standardInclusion={null}
              />
            )}
          </Each>
        </Column>
      </PageSection>
      {hotel?.description ? (
        <PageSection tab={TAB.About}>
          <SectionContainer title="About hotel">
            <AboutHotel description={hotel.description} />
          </SectionContainer>
        </PageSection>
      ) : null}
      {hotel && (
        <MapSection
          hotel={hotel}
          title={`${hotel.name} - ${getNightText(hotel.numberOfNights)}`}
          cost={totalCost}
          strikedCost={strikedCost}
        />
      )}
      <PageSection tab={TAB.FAQ}>
        {faqList.length > 0 && (
          <SectionContainer title="Frequently asked questions">
            <FaqSection list={faqList} />
          </SectionContainer>
        )}
      </PageSection>
      <SectionContainer>
        <Accordion title="Terms & conditions">
          <Text paddingTop={8} lineHeight={20} color="textSecondary">
            {'Please refer to our '}
            <TextLink
              color="blue010"
              textDecorationLine="none"
              onPress={() => deepLinkRouter(CONSTANT_productUrl + CONSTANT_termsAndConditions)}
            >
              terms & conditions.
            </TextLink>
          </Text>
        </Accordion>
        <Divider />
        <CancellationPolicy dealInfo={dealInfo} displayCurrency="INR" />
      </SectionContainer>
    </SectionedPage>
  );
});

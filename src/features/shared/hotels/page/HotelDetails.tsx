import type { ReactNode } from 'react';

import { AmenitiesSection, amenitiesOf, type Amenity } from '#/features/shared/hotels/AmenitiesSection';
import { STAR_ELEMENT_TYPE } from '#/features/shared/hotels/JoinElementList';
import { SectionContainer } from '#/features/shared/hotels/SectionContainer';
import type { Hotel } from '#/stores/records/Hotel';

import { HotelBanner } from './HotelBanner';
import { Reviews } from './Reviews';
import { PageSection, SectionedPage } from './SectionedPage';
import { Title } from './Title';

interface HotelDetailsProps {
  hotel: Hotel;
  /** The pictures and amenities to show instead of the hotel's own. */
  images?: readonly string[];
  amenities?: readonly Amenity[];
  /** The titles of further tabs after "Rooms", which lead to the top of the page. */
  moreTabs?: readonly string[];
  /** A `RoomBlock` for each room. */
  rooms: ReactNode;
  /** Shown at the end of the page. */
  children?: ReactNode;
}

const TABS = ['Overview', 'Amenities', 'Rooms'];

/** The page of a hotel that is one stay of a longer trip. */
export function HotelDetails({
  hotel,
  images = hotel.otherImages,
  amenities = amenitiesOf(hotel),
  moreTabs = [],
  rooms,
  children,
}: HotelDetailsProps) {
  const { name, stars, cityName, location, highDemand, customerHappinessScores } = hotel;
  const ratings = [
    { type: STAR_ELEMENT_TYPE, value: stars } as const,
    { value: cityName },
    { value: location },
  ];

  return (
    <SectionedPage
      tabs={[...TABS, ...moreTabs].map((tab, identifier) => ({ name: tab, identifier, visible: true }))}
      banner={<HotelBanner images={images} />}
      title={<Title name={name} highDemand={highDemand} dotListElement={ratings} />}
    >
      {customerHappinessScores?.length ? (
        <SectionContainer>
          <Reviews
            rating={hotel.guestRating || hotel.gaRating}
            reviewCount={hotel.googleReviewCount}
            customerHappinessScores={customerHappinessScores}
          />
        </SectionContainer>
      ) : null}
      {amenities.length > 0 && (
        <PageSection tab={TABS.indexOf('Amenities')}>
          <SectionContainer title="Amenities">
            <AmenitiesSection data={amenities} />
          </SectionContainer>
        </PageSection>
      )}
      <PageSection tab={TABS.indexOf('Rooms')}>{rooms}</PageSection>
      {children}
    </SectionedPage>
  );
}

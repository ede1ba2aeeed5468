import { toDealOffer } from '#/features/explore/cards/toDealOffer';
import { DealOfferCard } from '#/features/shared/packageCards/DealOfferCard';
import { ItineraryCard } from '#/features/shared/packageCards/ItineraryCard';
import { itineraryPicture } from '#/features/shared/packageCards/sizedPicture';
import { WishListIcon } from '#/features/shared/wishList/WishListIcon';
import { STAYCATION_VERSION } from '#/foundation/constants/appConstants';
import { countOf } from '#/foundation/utils/countOf';
import type { Hotel } from '#/stores/records/Hotel';
import type { DealCard, PackageCard } from '#/stores/records/PackageCard';
import { buildInclusions } from '#/ui/common/utils/buildInclusions';
import { HotelCardWrapper } from '#/ui/kit/resortCard/HotelCardWrapper';
import { Box } from '#/ui/primitives/Box';

interface GetWishlistCardProps {
  /** "DEAL" or "HOTELS". Any other type is a package. */
  type?: string;
  data: DealCard | PackageCard | Hotel;
  displayCurrency?: string;
  onPress: () => void;
  /** The width of the space that the card stands in. */
  width: number;
}

const OTHER_PICTURES = 12;

/** Something that the user has saved. */
export function GetWishlistCard({
  type,
  data,
  displayCurrency = 'INR',
  onPress,
  width,
}: GetWishlistCardProps) {
  const cardWidth = width - 32;
  if (type === STAYCATION_VERSION) {
    const deal = data as DealCard;
    const people = deal.totalPAX ?? 0;
    return (
      <DealOfferCard
        {...toDealOffer(deal, displayCurrency)}
        perPersonText={people ? `/ ${countOf(people, 'person')}` : ''}
        width={cardWidth}
        onClick={onPress}
      />
    );
  }
  if (type === 'HOTELS') {
    const hotel = data as Hotel;
    const hotelData = { ...hotel, otherImages: hotel.otherImages?.slice(0, OTHER_PICTURES) };
    return (
      <Box width={cardWidth}>
        <HotelCardWrapper hotelData={hotelData} displayCurrency={displayCurrency} onPress={onPress} />
        <WishListIcon planningToolId={hotel.planningToolId} cost={hotel.publishedCost} />
      </Box>
    );
  }
  const one = data as PackageCard;
  return (
    <ItineraryCard
      {...itineraryPicture(one.image)}
      tripType={one.tripType}
      itineraryCost={one.itineraryCost}
      campaignItineraryId={one.campaignItineraryId}
      title={one.title}
      cities={one.cityHotelStay}
      inclusionList={buildInclusions(one)}
      displayCurrency={displayCurrency}
      action={onPress}
    />
  );
}

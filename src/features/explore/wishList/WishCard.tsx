import { useWindowSize } from '#/platform/display/window';
import type { WishedHotel, WishedPackage } from '#/stores/records/WishList';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { Box } from '#/ui/primitives/Box';

import { GetWishlistCard } from './GetWishlistCard';

interface WishCardProps {
  wish: WishedPackage | WishedHotel;
  onPress: () => void;
}

/** An entry of a wish list, whatever its kind. */
export function WishCard(props: WishCardProps) {
  return (
    <WidgetBoundary data={props.wish}>
      <Box marginTop={16}>
        <Card {...props} />
      </Box>
    </WidgetBoundary>
  );
}

function Card({ wish, onPress }: WishCardProps) {
  const { width } = useWindowSize();
  const card = { width, onPress };
  if (!('hotelVO' in wish) || !wish.hotelVO) {
    const one = wish as WishedPackage;
    return <GetWishlistCard {...card} type={one.type} data={one} />;
  }
  const { hotelVO, cost } = wish;
  const hotel = { ...hotelVO, publishedCost: hotelVO.publishedCost ?? cost ?? undefined };
  return <GetWishlistCard {...card} type="HOTELS" data={hotel} />;
}

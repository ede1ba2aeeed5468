import { observer } from 'mobx-react-lite';
import { FlatList } from 'react-native';

import { useBarRoom } from '#/features/explore/tabBar/useBarRoom';
import { useWindowSize } from '#/platform/display/window';
import type { WishedHotel, WishedPackage } from '#/stores/records/WishList';
import { rootStore } from '#/stores/rootStore';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { Box } from '#/ui/primitives/Box';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { CONSTANT_wishlistEmpty } from '#/ui/tokens/images';

import { EmptyPage } from './EmptyPage';
import { GetWishlistCard } from './GetWishlistCard';
import { openWish } from './openWish';

type Wish = WishedPackage | WishedHotel;

/** What the user has marked with a heart: packages and deals, then hotels. */
export const WishListPage = observer(function WishListPage() {
  const { wishList, hasError, getWishList } = rootStore.wishListStore;
  const { userId = '' } = rootStore.userStore.userDisplayDetails;
  const paddingBottom = useBarRoom();
  return (
    <FlatList
      data={Object.values(wishList).flat() as Wish[]}
      renderItem={({ item }) => (
        <WidgetBoundary data={item}>
          <Box marginTop={16}>
            <WishCard wish={item} />
          </Box>
        </WidgetBoundary>
      )}
      keyExtractor={(_, index) => String(index)}
      ListEmptyComponent={
        hasError ? (
          <LoadFailed onRetry={() => getWishList(userId)} marginTop={80} />
        ) : (
          <EmptyPage
            source={CONSTANT_wishlistEmpty}
            textList={['You haven’t added your favourites yet!', 'Where do you want to travel next?']}
          />
        )
      }
      contentContainerStyle={{ paddingHorizontal: 16, paddingBottom }}
    />
  );
});

function WishCard({ wish }: { wish: Wish }) {
  const { width } = useWindowSize();
  const card = { width, onPress: () => openWish(wish) };
  if (!('hotelVO' in wish) || !wish.hotelVO) {
    const one = wish as WishedPackage;
    return <GetWishlistCard {...card} type={one.type} data={one} />;
  }
  const { hotelVO, cost } = wish;
  const hotel = { ...hotelVO, publishedCost: hotelVO.publishedCost ?? cost ?? undefined };
  return <GetWishlistCard {...card} type="HOTELS" data={hotel} />;
}

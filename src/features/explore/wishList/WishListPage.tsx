import { observer } from 'mobx-react-lite';
import { FlatList } from 'react-native';

import { useBarRoom } from '#/features/explore/tabBar/useBarRoom';
import { FindCoinWidget } from '#/features/shared/findCoin/FindCoinWidget';
import type { WishedHotel, WishedPackage } from '#/stores/records/WishList';
import { rootStore } from '#/stores/rootStore';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { CONSTANT_wishlistEmpty } from '#/ui/tokens/images';

import { EmptyPage } from './EmptyPage';
import { openWish } from './openWish';
import { WishCard } from './WishCard';

type Wish = WishedPackage | WishedHotel;

/** What the user has marked with a heart: packages and deals, then hotels. */
export const WishListPage = observer(function WishListPage() {
  const { wishList, isLoading, hasError, getWishList } = rootStore.wishListStore;
  const { userId = '' } = rootStore.userStore.userDisplayDetails;
  const paddingBottom = useBarRoom();
  const placeholder = hasError ? (
    <LoadFailed onRetry={() => getWishList(userId)} marginTop={80} />
  ) : (
    <EmptyPage
      source={CONSTANT_wishlistEmpty}
      textList={['You haven’t added your favourites yet!', 'Where do you want to travel next?']}
    />
  );
  return (
    <FlatList
      data={Object.values(wishList).flat() as Wish[]}
      renderItem={({ item }) => <WishCard wish={item} onPress={() => openWish(item)} />}
      keyExtractor={(_, index) => String(index)}
      ListEmptyComponent={isLoading ? null : placeholder}
      ListFooterComponent={<FindCoinWidget tabName="Wishlist" />}
      contentContainerStyle={{ paddingHorizontal: 16, paddingBottom }}
    />
  );
});

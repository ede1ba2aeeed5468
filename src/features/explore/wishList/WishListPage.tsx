import { observer } from 'mobx-react-lite';
import { FlatList } from 'react-native';

import { useBarRoom } from '#/features/explore/tabBar/useBarRoom';
import { FindCoinWidget } from '#/features/shared/findCoin/FindCoinWidget';
import { useLoad } from '#/foundation/api/useLoad';
import { useReturn } from '#/foundation/navigation/useReturn';
import type { WishedHotel, WishedPackage } from '#/stores/records/WishList';
import { rootStore } from '#/stores/rootStore';
import { LoadingLine } from '#/ui/common/loaders/LoadingLine';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { CONSTANT_wishlistEmpty } from '#/ui/tokens/images';

import { EmptyPage } from './EmptyPage';
import { openWish } from './openWish';
import { WishCard } from './WishCard';

type Wish = WishedPackage | WishedHotel;

/** What the user has marked with a heart: packages and deals, then hotels. */
export const WishListPage = observer(function WishListPage() {
  const { userStore, wishListStore } = rootStore;
  const { wishList, isLoading, hasError, getWishList } = wishListStore;
  const { userId = '' } = userStore.userDisplayDetails;
  const paddingBottom = useBarRoom();
  // The wish list comes with it.
  const profile = useLoad(userStore.getUserDisplayDetailsShared, []);
  useReturn(() => !profile.data && profile.reload());

  function renderPlaceholder() {
    if (isLoading) return null;
    if (profile.isLoading) return <LoadingLine isVisible containerStyle={{ marginLeft: -16 }} />;
    if (hasError) return <LoadFailed onRetry={() => getWishList(userId)} marginTop={80} />;
    if (!profile.data) return <LoadFailed onRetry={profile.reload} marginTop={80} />;
    return (
      <EmptyPage
        source={CONSTANT_wishlistEmpty}
        textList={['You haven’t added your favourites yet!', 'Where do you want to travel next?']}
      />
    );
  }

  return (
    <FlatList
      data={Object.values(wishList).flat() as Wish[]}
      renderItem={({ item }) => <WishCard wish={item} onPress={() => openWish(item)} />}
      keyExtractor={(_, index) => String(index)}
      ListEmptyComponent={renderPlaceholder()}
      ListFooterComponent={<FindCoinWidget tabName="Wishlist" />}
      contentContainerStyle={{ paddingHorizontal: 16, paddingBottom }}
    />
  );
});

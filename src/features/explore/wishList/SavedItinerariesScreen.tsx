import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { ScrollView } from 'react-native';

import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useWindowSize } from '#/platform/display/window';
import { rootStore } from '#/stores/rootStore';
import { HeaderBack } from '#/ui/common/headers/HeaderBack';
import { LoadingLine } from '#/ui/common/loaders/LoadingLine';
import { LoginRequiredPlaceholder } from '#/ui/common/login/LoginRequiredPlaceholder';
import { useIsLoggedIn } from '#/ui/common/login/useIsLoggedIn';
import { SidePage } from '#/ui/common/pages/SidePage';
import { usePager } from '#/ui/common/pages/usePager';
import { NavTab } from '#/ui/common/tabs/NavTab';
import { Row } from '#/ui/primitives/Row';
import { Screen } from '#/ui/screen/Screen';

import { SavedItinerariesPage } from './SavedItinerariesPage';
import { WishListPage } from './WishListPage';

const tabs = [
  { name: 'Saved itineraries', identifier: 0, visible: true },
  { name: 'Wishlist', identifier: 1, visible: true },
];

/** All that the user has put aside for later. */
export const SavedItinerariesScreen = observer(function SavedItinerariesScreen({
  route,
}: ScreenProps<'SavedItineraries'>) {
  const { width } = useWindowSize();
  const isLoggedIn = useIsLoggedIn();
  const { notificationStore, wishListStore } = rootStore;
  const { page, pager, openPage } = usePager(route.params?.tabIndex ?? 0, width);
  const isLoading = [notificationStore.isLoading, wishListStore.isLoading][page];

  useFocusEffect(
    useCallback(() => {
      if (isLoggedIn) void notificationStore.getNotifications();
    }, [isLoggedIn, notificationStore]),
  );

  return (
    <Screen edges={['top']}>
      <Row alignItems="center" height={56} paddingLeft={20}>
        <HeaderBack />
        <NavTab tabs={tabs} tabScroll={page} scrollToSection={openPage} />
      </Row>
      <LoadingLine isVisible={isLoading ?? false} />
      <ScrollView ref={pager} horizontal scrollEnabled={false} showsHorizontalScrollIndicator={false}>
        {[SavedItinerariesPage, WishListPage].map((Page, index) => (
          <SidePage key={index} width={width} isOpen={index === page}>
            {isLoggedIn ? (
              <Page />
            ) : (
              <LoginRequiredPlaceholder message="Please login to see your vacation plans" />
            )}
          </SidePage>
        ))}
      </ScrollView>
    </Screen>
  );
});

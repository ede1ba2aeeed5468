/*
 * Shows the user's notifications on two pages, new and read, or a placeholder for a user who is
 * logged out, a failed load or an empty list. The screen starts the load, and everything it shows
 * afterwards comes from the notification store. `NotificationPages` adds the tabs and the pager,
 * and passes a pressed record to `openNotification`, whose changes to the store come back as new
 * lists.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { ScrollView } from 'react-native';

import { useWindowSize } from '#/platform/display/window';
import type { NotificationRecord } from '#/stores/records/Notification';
import { rootStore } from '#/stores/rootStore';
import { withErrorBoundary } from '#/ui/common/errors/withErrorBoundary';
import { Header } from '#/ui/common/headers/Header';
import { EmptyState } from '#/ui/common/layout/EmptyState';
import { LoadingLine } from '#/ui/common/loaders/LoadingLine';
import { LoginRequiredPlaceholder } from '#/ui/common/login/LoginRequiredPlaceholder';
import { useIsLoggedIn } from '#/ui/common/login/useIsLoggedIn';
import { Row } from '#/ui/primitives/Row';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { Screen } from '#/ui/screen/Screen';

import { CountPill } from './CountPill';
import { NotificationList } from './NotificationList';
import { openNotification } from './openNotification';

/** What the company has to tell the user, on a page with the new messages and one with those that were read. */
export const NotificationTabScreen = withErrorBoundary({ isRoot: true })(observer(NotificationTab));

function NotificationTab() {
  // The methods are called without the store in front of them, so they have to be bound to it. Two
  // are also dependencies of the effect below, which would load again if their identity changed.
  const { isLoading, hasError, notifications, unreadCount, getNotifications, updatedUnreadCount } =
    rootStore.notificationStore;
  const isLoggedIn = useIsLoggedIn();
  const { itineraries, yourBookingsStore } = rootStore;
  // Keeps the pages in view during a reload: with 5 notifications and 3 unread this is true.
  // During a first load, 0 > 0 is false and only the loading line shows.
  const hasRead = notifications.length > unreadCount;

  // Runs again when the user logs in. The promise isn't awaited, as the outcome reaches the screen
  // through `isLoading` and `hasError`.
  useEffect(() => {
    if (!isLoggedIn) return;
    updatedUnreadCount(0);
    void getNotifications();
  }, [isLoggedIn, updatedUnreadCount, getNotifications]);

  // Has to stay below the hooks, which React needs in the same order on each render.
  if (!isLoggedIn) {
    return (
      <Screen edges={[]}>
        <LoginRequiredPlaceholder message="Please login to see your notifications" />
      </Screen>
    );
  }

  // Only used for an empty list, so a failed reload doesn't replace notifications that are already
  // there.
  const placeholder = hasError ? <LoadFailed onRetry={getNotifications} /> : <NoNotifications />;
  return (
    <Screen header={<Header title="Notifications" hideBackArrow />} edges={['top']}>
      <LoadingLine isVisible={isLoading || itineraries.isLoading || yourBookingsStore.isLoading} />
      {(hasRead || !isLoading) && (notifications.length > 0 ? <NotificationPages /> : placeholder)}
    </Screen>
  );
}

const NoNotifications = () => (
  <EmptyState
    text="No Notifications right now"
    subtext="Please come back after some time"
    illustration
    containerStyle={{ flex: 1 }}
  />
);

const NotificationPages = observer(function NotificationPages() {
  const { width } = useWindowSize();
  const pager = useRef<ScrollView>(null);
  // Set by the scroll position alone. A press on a tab merely scrolls, so swipes and presses take
  // the same path. At a width of 400, an offset of 200 is still page 0 and 201 is page 1.
  const [page, setPage] = useState(0);
  const { notificationCategory, unreadCount, getNotifications } = rootStore.notificationStore;
  const { read, unread } = notificationCategory;
  const list = {
    getNotifications,
    onPressNotification: (one: NotificationRecord) => void openNotification(one),
  };
  const goTo = (index: number) => pager.current?.scrollTo({ x: index * width });

  return (
    <>
      <Row role="tablist" justifyContent="center" gap={12} paddingVertical={16}>
        <CountPill title="New" count={unreadCount} active={page === 0} onPress={() => goTo(0)} />
        <CountPill title="Read" active={page === 1} onPress={() => goTo(1)} />
      </Row>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setPage(nativeEvent.contentOffset.x > width / 2 ? 1 : 0)}
      >
        <NotificationList
          {...list}
          data={unread}
          emptyListTexts={['No New Notifications right now', 'Please check the read section ']}
        />
        <NotificationList
          {...list}
          data={read}
          emptyListTexts={['No  Notifications right now', 'Please come back after read time ']}
        />
      </ScrollView>
    </>
  );
});

/*
 * Shows one list of notifications with pull to refresh, a text for the empty list and a widget
 * below a filled one. The list keeps no state: records come in through `data`, and a press hands
 * the whole record back to the parent. `Notification` turns a record into the plain texts that the
 * card draws.
 */
import { FlatList } from 'react-native';

import { useBarRoom } from '#/features/explore/tabBar/useBarRoom';
import { FindCoinWidget } from '#/features/shared/findCoin/FindCoinWidget';
import { formatTime } from '#/foundation/utils/formatTime';
import { PullToRefresh } from '#/platform/display/PullToRefresh';
import { useWindowSize } from '#/platform/display/window';
import type { NotificationRecord } from '#/stores/records/Notification';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { EmptyState } from '#/ui/common/layout/EmptyState';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_firstColor, CONSTANT_shade5 } from '#/ui/tokens/colors';

import { NotificationCard } from './NotificationCard';

interface NotificationListProps {
  data: readonly NotificationRecord[];
  getNotifications: () => void;
  onPressNotification: (notification: NotificationRecord) => void;
  emptyListTexts: readonly [text: string, subtext: string];
}

/** One of the pages with notifications, as wide as the screen. */
export function NotificationList({
  data,
  getNotifications,
  onPressNotification,
  emptyListTexts: [text, subtext],
}: NotificationListProps) {
  // Two of these lists lie side by side in a horizontal pager, where nothing else limits their
  // width. The pager also scrolls by multiples of this same width.
  const { width } = useWindowSize();
  const paddingBottom = useBarRoom();
  // The index is part of the key so that records with the same identifier still get different
  // keys.
  return (
    <FlatList
      data={data}
      renderItem={({ item }) => (
        <WidgetBoundary data={item}>
          <Notification notification={item} onPress={onPressNotification} />
        </WidgetBoundary>
      )}
      keyExtractor={({ identifier }, index) => `${identifier}-${index}`}
      ItemSeparatorComponent={Separator}
      ListEmptyComponent={
        <EmptyState text={text} subtext={subtext} illustration containerStyle={emptyPage} />
      }
      ListFooterComponent={data.length > 0 ? <FindCoinWidget /> : null}
      refreshControl={<PullToRefresh onRefresh={getNotifications} color={CONSTANT_firstColor} />}
      style={{ width }}
      contentContainerStyle={{ paddingBottom }}
    />
  );
}

interface NotificationProps {
  notification: NotificationRecord;
  onPress: (notification: NotificationRecord) => void;
}

/**
 * A component of its own, so that the time is formatted below `WidgetBoundary` and not in the
 * list's `renderItem`.
 */
function Notification({ notification, onPress }: NotificationProps) {
  const { title, body, iconUri, whenToSentLamda, creationTime } = notification;
  // A missing or zero sending time falls back to the creation time.
  const sentAt = whenToSentLamda > 0 ? whenToSentLamda : creationTime;
  return (
    <NotificationCard
      title={title}
      body={body}
      iconUri={iconUri}
      lastEdited={formatTime(sentAt, 'DD MMM YYYY hh:mm a')}
      onPress={() => onPress(notification)}
    />
  );
}

/**
 * The left margin is the card's padding, picture and gap, 16 + 48 + 16 = 80, so the line begins
 * where the texts do.
 */
const Separator = () => <Box height={1} marginLeft={80} marginRight={16} backgroundColor={CONSTANT_shade5} />;

const emptyPage = { marginTop: 80 };

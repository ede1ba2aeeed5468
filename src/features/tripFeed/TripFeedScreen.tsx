import { observer } from 'mobx-react-lite';

import { OfflineBanner } from '#/features/postBookingHome/OfflineBanner';
import { PostBookingHeader } from '#/features/postBookingHome/PostBookingHeader';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { rootStore } from '#/stores/rootStore';
import { withErrorBoundary } from '#/ui/common/errors/withErrorBoundary';
import { RefreshScrollView } from '#/ui/common/loaders/RefreshScrollView';
import { Box } from '#/ui/primitives/Box';

/** What matters now on the selected trip. */
export const TripFeedScreen = withErrorBoundary({ isRoot: true })(
  observer(function TripFeedScreen({ navigation }: ScreenProps) {
    const { tripFeedStore } = rootStore;
    return (
      <Box flex={1} backgroundColor="neutral001">
        <PostBookingHeader navigation={navigation} />
        <OfflineBanner />
        <RefreshScrollView
          refreshing={tripFeedStore.isLoading}
          onRefresh={() => void tripFeedStore.generateTripFeed()}
        />
      </Box>
    );
  }),
);

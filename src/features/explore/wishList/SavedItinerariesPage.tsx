import { observer } from 'mobx-react-lite';
import { FlatList } from 'react-native';

import {
  SAVED_ITINERARY_IMAGE_HEIGHT,
  SAVED_ITINERARY_IMAGE_WIDTH,
  SavedItineraryCard,
} from '#/features/explore/cards/SavedItineraryCard';
import { useBarRoom } from '#/features/explore/tabBar/useBarRoom';
import { FindCoinWidget } from '#/features/shared/findCoin/FindCoinWidget';
import { sizedPicture } from '#/features/shared/packageCards/sizedPicture';
import { OTA_VERSION } from '#/foundation/constants/appConstants';
import {
  SCREEN_ITINERARY,
  SCREEN_MALDIVES_DETAIL,
  SCREEN_SAVED_ITINERARIES,
  SCREEN_STAY_HOTEL_DETAIL,
} from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import { PullToRefresh } from '#/platform/display/PullToRefresh';
import type { SavedItinerary } from '#/stores/records/Notification';
import { rootStore } from '#/stores/rootStore';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { CONSTANT_firstColor } from '#/ui/tokens/colors';

import { EmptyPage } from './EmptyPage';

/** What the user has begun to plan. */
export const SavedItinerariesPage = observer(function SavedItinerariesPage() {
  const { savedItineraries, isLoading, hasError, getNotifications } = rootStore.notificationStore;
  const paddingBottom = useBarRoom();
  const placeholder = hasError ? <LoadFailed onRetry={getNotifications} marginTop={80} /> : <EmptyPage />;
  return (
    <FlatList
      data={savedItineraries}
      renderItem={({ item }) => (
        <WidgetBoundary data={item}>
          <SavedItineraryRow itinerary={item} />
        </WidgetBoundary>
      )}
      keyExtractor={(_, index) => String(index)}
      refreshControl={<PullToRefresh onRefresh={getNotifications} color={CONSTANT_firstColor} />}
      ListEmptyComponent={isLoading ? null : placeholder}
      ListFooterComponent={<FindCoinWidget tabName="Saved_Itinerary" />}
      contentContainerStyle={{ paddingHorizontal: 16, paddingBottom }}
    />
  );
});

const size = { width: SAVED_ITINERARY_IMAGE_WIDTH, height: SAVED_ITINERARY_IMAGE_HEIGHT };

function SavedItineraryRow({ itinerary }: { itinerary: SavedItinerary }) {
  const { title, lastEdited, citiesArr } = itinerary;
  const { image, thumbnail } = sizedPicture(itinerary.image, size);
  return (
    <SavedItineraryCard
      image={image.uri}
      thumbnail={thumbnail.uri}
      title={title}
      lastEdited={lastEdited}
      cities={citiesArr}
      action={() => openItinerary(itinerary)}
    />
  );
}

function openItinerary({ itineraryId, version }: SavedItinerary) {
  const source = SCREEN_SAVED_ITINERARIES;
  if (version === 'SPEEDBOAT') navigateTo(SCREEN_MALDIVES_DETAIL, { itineraryId, source });
  else if (version === OTA_VERSION) navigateTo(SCREEN_STAY_HOTEL_DETAIL, { itineraryId, source });
  else navigateTo(SCREEN_ITINERARY, { itineraryId, itinerarySource: source });
}

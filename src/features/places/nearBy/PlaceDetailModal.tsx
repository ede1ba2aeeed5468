/*
 * Shows one place in a dialog: its summary, a sideways strip of photos and the buttons for
 * directions and contact. The caller controls it through `place` alone, since an undefined place
 * renders nothing and any other opens the dialog. The summary sits inside its own error boundary,
 * apart from the photos and buttons. Presses on the two buttons are recorded as clicks on the way.
 */
import { FlatList } from 'react-native';

import { recordPlacesClick } from '#/features/places/recordPlacesClick';
import { readRecords } from '#/foundation/utils/readRecords';
import { useWindowSize } from '#/platform/display/window';
import type { PlaceDetails } from '#/stores/records/Place';
import { DirectionsAndContact } from '#/ui/common/buttons/DirectionsAndContact';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { Box } from '#/ui/primitives/Box';
import { ModalDialog } from '#/ui/primitives/ModalDialog';

import type { SortType } from './placeOptions';
import { PlacePhoto } from './PlacePhoto';
import { PlaceSummaryCard } from './PlaceSummaryCard';

interface PlaceDetailModalProps {
  /** Undefined while no place is open. */
  place?: PlaceDetails;
  /**
   * Passed on to the summary card, which words the distance by it.
   */
  fromLocation: SortType;
  onClose: () => void;
}

export function PlaceDetailModal({ place, fromLocation, onClose }: PlaceDetailModalProps) {
  // Must stay above the early return: React needs the same hooks in the same order on each render,
  // whether or not a place is open.
  const { width } = useWindowSize();
  if (!place) return null;
  // Photos without a URL are dropped here, before the length is tested, so a place whose photos
  // all lack one gets no empty strip.
  const photos = readRecords(place.photos).filter(({ photoUrl }) => photoUrl);

  return (
    <ModalDialog
      visible
      aria-label={place.name ?? 'Place'}
      width={width - 48}
      maxWidth="100%"
      onClose={onClose}
    >
      <WidgetBoundary data={place}>
        <PlaceSummaryCard isDetailed place={place} fromLocation={fromLocation} />
      </WidgetBoundary>
      {photos.length > 0 && (
        <FlatList
          horizontal
          data={photos}
          showsHorizontalScrollIndicator={false}
          style={{ flexGrow: 0, height: 176 }}
          contentContainerStyle={{ gap: 4, paddingHorizontal: 16 }}
          renderItem={({ item }) => <PlacePhoto imageUrl={item.photoUrl} />}
        />
      )}
      <Box paddingHorizontal={16} paddingBottom={16}>
        <DirectionsAndContact
          latitude={place.geometry?.location?.lat}
          longitude={place.geometry?.location?.lng}
          phoneNumber={place.internationalPhoneNumber}
          onDirections={() => recordPlacesClick('placeDirections')}
          onContact={() => recordPlacesClick('placeContact')}
        />
      </Box>
    </ModalDialog>
  );
}

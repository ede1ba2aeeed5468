/*
 * Shows a card that opens the file of a revised itinerary, below the checklist's progress where
 * the feed has a checklist. A tap hands openFileByKey the file's key, the navigation and the
 * setter of the loading state, which drives the full-screen loader.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { InfoCard } from '#/features/shared/feedWidgets/InfoCard';
import { openFileByKey } from '#/foundation/files/openFileByKey';
import { rootStore } from '#/stores/rootStore';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { FullScreenLoader } from '#/ui/common/loaders/FullScreenLoader';
import { CONSTANT_revisedItinerary } from '#/ui/tokens/images';

import { ChecklistProgressCard } from './checklist/ChecklistProgressCard';
import { spaceBelow } from './spaceBelow';

/** Takes the place of the feed while the trip is only described in a file. */
export const RevisedItinerary = observer(function RevisedItinerary({ fileKey }: { fileKey: string }) {
  const navigation = useNavigation();
  const [isLoading, setIsLoading] = useState(false);
  // Takes the first checklist in the feed. The optional access lets the search pass over an empty
  // entry, and finding none leaves out the progress card alone.
  const checklist = rootStore.tripFeedStore.widgets.find((widget) => widget?.type === 'CHECKLIST');
  return (
    <>
      {checklist && (
        <WidgetBoundary data={checklist}>
          <ChecklistProgressCard data={checklist.data} containerStyle={spaceBelow} />
        </WidgetBoundary>
      )}
      <InfoCard
        title="Hi there!"
        content="Your itinerary has been updated. Click here to view your revised itinerary"
        image={CONSTANT_revisedItinerary}
        action={() => void openFileByKey(fileKey, navigation, setIsLoading)}
        containerStyle={spaceBelow}
      />
      <FullScreenLoader isVisible={isLoading} />
    </>
  );
});

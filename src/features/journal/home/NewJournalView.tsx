import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';

import { ForwardButton } from '#/features/journal/ForwardButton';
import { showFailure } from '#/features/journal/journalAlerts';
import { useSubmit } from '#/foundation/api/useSubmit';
import { SCREEN_JOURNAL_START } from '#/foundation/constants/routeNames';
import { untilFocused } from '#/foundation/navigation/untilFocused';
import { rootStore } from '#/stores/rootStore';
import { EmptyState } from '#/ui/common/layout/EmptyState';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { Spinner } from '#/ui/screen/Spinner';

import { JournalPrompt } from './JournalPrompt';

/** Invites the traveller to start a journal, once it is known that the trip has none. */
export const NewJournalView = observer(function NewJournalView({ onRetry }: { onRetry: () => void }) {
  const navigation = useNavigation();
  const { journalStore, itineraries } = rootStore;
  const { title, desc, coverImage } = journalStore.homeScreenDetails;

  const [start, isStarting] = useSubmit(async () => {
    if (!(await journalStore.initializeJournalDetails())) return showFailure('failedToStartJournal');
    await untilFocused(navigation);
    navigation.navigate(SCREEN_JOURNAL_START);
  });

  if (!itineraries.selectedItineraryId) {
    return <EmptyState text="Select a booked trip to see its journal." />;
  }
  const { isJournalKnown } = journalStore;
  const isLoading = journalStore.isJournalRefreshing || (journalStore.isHomeScreenLoading && !isJournalKnown);
  const hasFailed = journalStore.journalRefreshError || (journalStore.homeScreenError && !isJournalKnown);
  if (hasFailed && !isLoading) return <LoadFailed onRetry={onRetry} />;
  // The home asks for it just after it is drawn.
  if (isLoading || !isJournalKnown) return <Spinner />;
  return (
    <JournalPrompt picture={{ uri: coverImage?.imageUrl }} title={title} message={desc}>
      <ForwardButton text="Start Your Journal" disabled={isStarting} onPress={() => void start()} />
    </JournalPrompt>
  );
});

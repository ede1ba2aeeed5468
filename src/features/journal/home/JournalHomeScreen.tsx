import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';

import { JournalHeaderCard } from '#/features/journal/JournalHeaderCard';
import { recordJournalClick } from '#/features/journal/recordJournalClick';
import { SCREEN_JOURNAL_SETUP } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { rootStore } from '#/stores/rootStore';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { SimpleHeader } from '#/ui/common/headers/SimpleHeader';
import { RefreshScrollView } from '#/ui/common/loaders/RefreshScrollView';
import { Entrance } from '#/ui/motion/Entrance';
import { Box } from '#/ui/primitives/Box';
import { Screen } from '#/ui/screen/Screen';

import { ADD_BUTTON_SIZE, AddButton } from './AddButton';
import { EmptyJournal } from './EmptyJournal';
import { JournalActionBar } from './JournalActionBar';
import { JournalDayStories } from './JournalDayStories';
import { NewJournalView } from './NewJournalView';

/** How far the screen has scrolled when the action bar is gone and the floating button takes its place. */
const FLOATING_BUTTON_OFFSET = 135;

function loadJournalDetails() {
  const { journalStore, itineraries } = rootStore;
  if (!itineraries.selectedItineraryId) return;
  // Selecting another trip clears the home's details, and with them the picture of the share screen.
  if (journalStore.isJournalInitialized && journalStore.homeScreenDetails.title)
    void journalStore.refreshJournalInformation();
  else void journalStore.getHomeScreenDetails();
}

/** The journal of the selected trip, newest story first, or the invitation to start it. */
export const JournalHomeScreen = observer(function JournalHomeScreen({ navigation }: ScreenProps) {
  const { journalStore } = rootStore;
  const { isJournalInitialized, isHomeScreenLoading } = journalStore;
  const hasStories = isJournalInitialized && journalStore.activeStories.length > 0;
  const days = journalStore.reversedPagesAndStories.filter(({ stories }) =>
    stories?.some(({ initialized }) => initialized),
  );
  const [isFabButtonActive, setIsFabButtonActive] = useState(false);

  useFocusEffect(
    useCallback(() => {
      loadJournalDetails();
      // Photos may be left over from before a restart, and their stories can't be opened until they are sent.
      void rootStore.journalStore.startImageUploadQueue();
    }, []),
  );

  const addStory = () => navigation.navigate(SCREEN_JOURNAL_SETUP);

  return (
    <Screen header={<SimpleHeader title="Journal" navigation={navigation} />}>
      <Box flex={1}>
        <RefreshScrollView
          scrollComponent="FlatList"
          refreshing={isHomeScreenLoading}
          onRefresh={loadJournalDetails}
          scrollEventThrottle={8}
          onScroll={({ nativeEvent }) =>
            setIsFabButtonActive(nativeEvent.contentOffset.y >= FLOATING_BUTTON_OFFSET)
          }
          contentContainerStyle={styles.content}
          data={hasStories ? days : []}
          keyExtractor={({ pageId }) => pageId}
          renderItem={({ item }) => (
            <WidgetBoundary data={item}>
              <JournalDayStories page={item} />
            </WidgetBoundary>
          )}
          ListHeaderComponent={
            <>
              {isJournalInitialized && <JournalHeaderCard />}
              {hasStories && <JournalActionBar onAddStory={addStory} />}
            </>
          }
          ListEmptyComponent={
            isJournalInitialized ? (
              <EmptyJournal onAddStory={addStory} />
            ) : (
              <NewJournalView onRetry={loadJournalDetails} />
            )
          }
        />
        <Entrance
          isShown={hasStories && isFabButtonActive}
          duration={200}
          distance={0}
          style={styles.floating}
        >
          <AddButton
            onPress={() => {
              recordJournalClick('addNewStoryFab');
              addStory();
            }}
          />
        </Entrance>
      </Box>
    </Screen>
  );
});

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: ADD_BUTTON_SIZE },
  floating: { position: 'absolute', right: 16, bottom: 12 },
});

import { observer } from 'mobx-react-lite';
import { FlatList } from 'react-native';

import { HeaderButton } from '#/features/journal/HeaderButton';
import { IconDisc } from '#/features/journal/IconDisc';
import { confirmDeletion } from '#/features/journal/journalAlerts';
import { openPublishing } from '#/features/journal/openPublishing';
import { JournalDayTitle } from '#/features/journal/stories/JournalDayTitle';
import { JournalStoryCard } from '#/features/journal/stories/JournalStoryCard';
import { SCREEN_JOURNAL_IMAGE_PICKER } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { showAlert } from '#/foundation/utils/showAlert';
import { rootStore } from '#/stores/rootStore';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { SimpleHeader } from '#/ui/common/headers/SimpleHeader';
import { Text } from '#/ui/primitives/Text';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_addIcon } from '#/ui/tokens/glyphNames';

const DELETION = {
  header: 'Are you sure?',
  message: 'Deleting a story is an irreversible action',
  confirm: 'Yes',
  cancel: 'No',
};

function deleteStory(storyId: string) {
  confirmDeletion(DELETION, async () => {
    if (!(await rootStore.journalStore.deleteStory(storyId)))
      showAlert('Error!', 'Failed to delete the story!');
  });
}

/** The stories of one day, and the placeholders that the back end suggests for it. */
export const JournalDaySelectorScreen = observer(function JournalDaySelectorScreen({
  navigation,
  route,
}: ScreenProps<'JournalDaySelector'>) {
  const { activePage = '', pageTitle = '', title, info } = route.params ?? {};
  const { journalStore } = rootStore;
  const canPublish = journalStore.activeStories.length > 0 && !journalStore.isJournalPublished;

  const pickImages = (activeStory: string) =>
    navigation.navigate(SCREEN_JOURNAL_IMAGE_PICKER, { activePage, activeStory });

  return (
    <Screen
      header={
        <SimpleHeader
          title={pageTitle}
          navigation={navigation}
          RightButton={canPublish ? <HeaderButton text="Publish" onPress={openPublishing} /> : undefined}
        />
      }
    >
      <FlatList
        data={journalStore.getStoriesByPageId(activePage)}
        keyExtractor={({ storyId }) => storyId}
        renderItem={({ item: story }) => (
          <WidgetBoundary data={story}>
            <JournalStoryCard
              story={story}
              onEdit={() => pickImages(story.storyId)}
              onDelete={() => deleteStory(story.storyId)}
            />
          </WidgetBoundary>
        )}
        ListHeaderComponent={<JournalDayTitle title={title} description={info} />}
        ListFooterComponent={<AddStoryButton onPress={() => pickImages('')} />}
      />
    </Screen>
  );
});

function AddStoryButton({ onPress }: { onPress: () => void }) {
  return (
    <Touchable
      flexDirection="row"
      alignItems="center"
      alignSelf="center"
      gap={8}
      marginTop={16}
      marginBottom={32}
      onPress={onPress}
    >
      <IconDisc icon={CONSTANT_addIcon} size={24} />
      <Text variant="subheading" color="brand">
        Add a new story
      </Text>
    </Touchable>
  );
}

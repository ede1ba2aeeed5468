import { observer } from 'mobx-react-lite';

import { confirmDeletion, showFailure } from '#/features/journal/journalAlerts';
import { JournalDayTitle } from '#/features/journal/stories/JournalDayTitle';
import { JournalStoryCard } from '#/features/journal/stories/JournalStoryCard';
import { SCREEN_JOURNAL_TEXT_EDITOR } from '#/foundation/constants/routeNames';
import { CONSTANT_journalAlertMessages } from '#/foundation/constants/uiTexts';
import { navigateTo } from '#/foundation/navigation/navigationService';
import type { JournalPage } from '#/stores/records/Journal';
import { rootStore } from '#/stores/rootStore';
import { Each } from '#/ui/common/errors/Each';

function deleteStory(storyId: string) {
  confirmDeletion(CONSTANT_journalAlertMessages.removeStory, async () => {
    if (!(await rootStore.journalStore.deleteStory(storyId))) showFailure('failedToDeleteStory');
  });
}

/** A day with the stories that have been written about it. */
export const JournalDayStories = observer(function JournalDayStories({ page }: { page: JournalPage }) {
  const { isJournalPublished } = rootStore.journalStore;
  return (
    <>
      <JournalDayTitle
        title={page.title}
        description={page.info}
        dayString={page.pageDateStr}
        day={page.pageDate}
      />
      <Each of={page.stories?.filter(({ initialized }) => initialized)}>
        {(story) => (
          <JournalStoryCard
            story={story}
            canShare={isJournalPublished}
            onEdit={() =>
              navigateTo(SCREEN_JOURNAL_TEXT_EDITOR, { activePage: page.pageId, activeStory: story.storyId })
            }
            onDelete={() => deleteStory(story.storyId)}
          />
        )}
      </Each>
    </>
  );
});

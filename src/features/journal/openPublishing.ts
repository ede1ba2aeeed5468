import { SCREEN_JOURNAL_PUBLISH } from '#/foundation/constants/routeNames';
import { CONSTANT_journalAlertMessages } from '#/foundation/constants/uiTexts';
import { navigateTo } from '#/foundation/navigation/navigationService';
import { showAlert } from '#/foundation/utils/showAlert';
import { rootStore } from '#/stores/rootStore';

/** Opens the screen that publishes the journal, unless one of its stories has no title. */
export function openPublishing(): void {
  const { header, message } = CONSTANT_journalAlertMessages.oneStoryMissingTitle;
  if (rootStore.journalStore.activeStories.every(({ title }) => title)) navigateTo(SCREEN_JOURNAL_PUBLISH);
  else showAlert(header, message);
}

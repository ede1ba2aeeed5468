import { CONSTANT_journalText } from '#/foundation/constants/uiTexts';
import { CONSTANT_noStoriesIllus } from '#/ui/tokens/images';

import { AddButton } from './AddButton';
import { JournalPrompt } from './JournalPrompt';

export function EmptyJournal({ onAddStory }: { onAddStory: () => void }) {
  const { noStoriesTitle, noStoriesMessage } = CONSTANT_journalText;
  return (
    <JournalPrompt picture={CONSTANT_noStoriesIllus} title={noStoriesTitle} message={noStoriesMessage}>
      <AddButton onPress={onAddStory} />
    </JournalPrompt>
  );
}

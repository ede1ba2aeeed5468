import { observer } from 'mobx-react-lite';

import { IconDisc } from '#/features/journal/IconDisc';
import { openPublishing } from '#/features/journal/openPublishing';
import { recordJournalClick, type JournalClick } from '#/features/journal/recordJournalClick';
import { SCREEN_JOURNAL_SHARE } from '#/foundation/constants/routeNames';
import { openUrl } from '#/foundation/links/openUrl';
import { navigateTo } from '#/foundation/navigation/navigationService';
import { rootStore } from '#/stores/rootStore';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1 } from '#/ui/tokens/colors';
import {
  CONSTANT_addIcon,
  CONSTANT_eyeIcon,
  CONSTANT_shareIcon,
  CONSTANT_uploadIcon,
} from '#/ui/tokens/glyphNames';

interface Action {
  text: string;
  icon: string;
  click: JournalClick;
  run: () => unknown;
}

export const JournalActionBar = observer(function JournalActionBar({
  onAddStory,
}: {
  onAddStory: () => void;
}) {
  const { isJournalPublished, journalUrl } = rootStore.journalStore;
  const add: Action = {
    text: 'Add new story',
    icon: CONSTANT_addIcon,
    click: 'addNewStory',
    run: onAddStory,
  };
  const actions: Action[] = isJournalPublished
    ? [
        add,
        {
          text: 'View Journal',
          icon: CONSTANT_eyeIcon,
          click: 'viewJournal',
          run: () => openUrl(journalUrl),
        },
        {
          text: 'Share',
          icon: CONSTANT_shareIcon,
          click: 'openShareScreen',
          run: () => navigateTo(SCREEN_JOURNAL_SHARE),
        },
      ]
    : [add, { text: 'Publish', icon: CONSTANT_uploadIcon, click: 'publishJournal', run: openPublishing }];

  return (
    <>
      <Row padding={16}>
        {actions.map(({ text, icon, click, run }) => (
          <Touchable
            key={text}
            aria-label={text}
            flex={1}
            alignItems="center"
            gap={6}
            onPress={() => {
              recordJournalClick(click);
              run();
            }}
          >
            <IconDisc icon={icon} size={28} color={CONSTANT_black1} />
            <Text variant="smallStrong" color={CONSTANT_black1}>
              {text}
            </Text>
          </Touchable>
        ))}
      </Row>
      {/* Android dashes a border only when it runs all around. */}
      <Box height={1} overflow="hidden">
        <Box height={4} borderWidth={1} borderStyle="dashed" borderColor="outline" />
      </Box>
    </>
  );
});

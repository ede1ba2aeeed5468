/*
 * Offers the actions for a story: edit, delete and, if allowed, sharing. Edit and delete record
 * their click here and then call the parent, while the share icons leave both the recording and
 * the sharing to `shareJournal`.
 */
import { recordJournalClick, type JournalClick } from '#/features/journal/recordJournalClick';
import { shareJournal, shareLabels } from '#/features/journal/shareJournal';
import type { JournalStory } from '#/stores/records/Journal';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black2 } from '#/ui/tokens/colors';
import {
  CONSTANT_editIcon,
  CONSTANT_facebookIcon,
  CONSTANT_trashCanIcon,
  CONSTANT_twitterIcon,
} from '#/ui/tokens/glyphNames';

export interface StoryActionsProps {
  story: JournalStory;
  /**
   * Off unless the caller asks for it, so the share icons don't show up by default.
   */
  canShare?: boolean;
  onEdit: () => void;
  onDelete: () => void;
}

/**
 * Leaves out the 'common' target, so a story card offers only the two networks.
 */
const SHARE_ICONS = [
  { target: 'facebook', icon: CONSTANT_facebookIcon },
  { target: 'twitter', icon: CONSTANT_twitterIcon },
] as const;

/**
 * Returns a fragment, so the actions become direct children of the caller's row and take its gap
 * and alignment. The automatic left margin of the share icons relies on that row to push them to
 * the far end.
 */
export function StoryActions({ story, canShare = false, onEdit, onDelete }: StoryActionsProps) {
  return (
    <>
      <Action text="Edit" icon={CONSTANT_editIcon} click="editStory" onPress={onEdit} />
      <Action text="Delete" icon={CONSTANT_trashCanIcon} click="deleteStory" onPress={onDelete} />
      {canShare && (
        <Row gap={24} marginLeft="auto">
          {SHARE_ICONS.map(({ target, icon }) => (
            <Touchable
              key={target}
              aria-label={shareLabels[target]}
              onPress={() => shareJournal('shareStory', target, story)}
            >
              <FontIcon name={icon} size={20} color={CONSTANT_black2} />
            </Touchable>
          ))}
        </Row>
      )}
    </>
  );
}

function Action({
  text,
  icon,
  click,
  onPress,
}: {
  text: string;
  icon: string;
  /**
   * Limited to the click names known to analytics, so a mistyped one fails to compile.
   */
  click: JournalClick;
  onPress: () => void;
}) {
  return (
    <Touchable
      aria-label={text}
      flexDirection="row"
      alignItems="center"
      gap={6}
      onPress={() => {
        // Recorded first, so the click counts whatever `onPress` goes on to do.
        recordJournalClick(click);
        onPress();
      }}
    >
      <FontIcon name={icon} size={16} color={CONSTANT_black2} />
      <Text color={CONSTANT_black2}>{text}</Text>
    </Touchable>
  );
}

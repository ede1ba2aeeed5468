/*
 * Shows how far the publishing of a journal or story has come and offers the ways on from there.
 * The stage from `usePublishing` decides everything: it picks the title, the notice about photos
 * and the buttons, and it tells `usePublishAnimations` when the looping swirl may give way to the
 * ending. The summary card gets the same published flag and adds its share icons on it. The swirl
 * fills the background behind the card and takes no touches. The heights of the title row and the
 * button area are matched, so the card stays in place when buttons come and go.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { ForwardButton } from '#/features/journal/ForwardButton';
import { SCREEN_JOURNAL_TAB } from '#/foundation/constants/routeNames';
import { openUrl } from '#/foundation/links/openUrl';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useBackButton } from '#/foundation/navigation/useBackButton';
import { useWindowSize } from '#/platform/display/window';
import { rootStore } from '#/stores/rootStore';
import { Animation } from '#/ui/animations/Animation';
import { ActionButton } from '#/ui/common/buttons/ActionButton';
import { AnimatedDotsText } from '#/ui/common/loaders/AnimatedDotsText';
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { Screen } from '#/ui/screen/Screen';
import {
  CONSTANT_journalPublishEnd,
  CONSTANT_journalPublishingLoop,
  CONSTANT_journalPublishSuccess,
} from '#/ui/tokens/animations';
import { CONSTANT_seventhColor } from '#/ui/tokens/colors';
import { CONSTANT_backIcon } from '#/ui/tokens/glyphNames';

import { SummaryCard } from './SummaryCard';
import { usePublishAnimations } from './usePublishAnimations';
import { usePublishing } from './usePublishing';

/**
 * Sizes the buttons and also the space reserved for them. The button area has a fixed height for
 * two buttons and one gap, 2 * 45 + 8 = 98, so a button that appears or vanishes doesn't move the
 * card.
 */
const BUTTON = { width: 170, height: 45 };
/**
 * Counts both as the gap between the two buttons and in the reserved height of 98. The title row
 * fills up to the same 98 with its top margin: 98 - 50 = 48 above an icon 50 high. With equal
 * space above and below, the card is centred on the swirl.
 */
const BUTTON_GAP = 8;
/** Any smaller, and the card would hide the animation behind it. */
const SWIRL_SCALE = 1.7;

/** Publishes the journal, or a story of a published one, once its photos are uploaded. */
export const JournalPublishScreen = observer(function JournalPublishScreen({
  navigation,
  route,
}: ScreenProps<'JournalPublish'>) {
  // The route can be opened without params, which means the whole journal. The two ids are passed
  // on only in story mode.
  const { isStoryMode = false, activePage = '', activeStory = '' } = route.params ?? {};
  // Starts as 'waiting', moves to 'sending', and ends as 'published' or 'failed'.
  const stage = usePublishing(isStoryMode, navigation);
  const isPublished = stage === 'published';
  // `isLoopEnded` turns true later than `isPublished`, because the running pass of the loop is
  // finished first. The title, buttons and share icons change at once, while the swirl follows up
  // to one pass later.
  const { progress, isLoopEnded } = usePublishAnimations(isPublished);
  // Leaves 48 on each side of the centred square. In a window 390 wide the card is 294, and the
  // swirl, laid out at 294 and scaled by 1.7, is drawn about 500 wide, so its edges are cut off by
  // the hidden overflow.
  const size = useWindowSize().width - 96;
  // The stage stays 'waiting' until the next check of the queue, so this can turn false some
  // seconds before sending starts. In that gap neither the notice nor the buttons are shown.
  const isUploading = stage === 'waiting' && rootStore.journalStore.isImageUploadQueueRunning;

  // Goes to the journal tab by name, so it doesn't depend on which screen opened this one.
  const goHome = () => navigation.navigate(SCREEN_JOURNAL_TAB);
  // During 'sending' the handler doesn't navigate, which keeps the user here until the request has
  // an outcome. In the other stages it leads to the journal tab, like the button below.
  useBackButton(true, () => stage !== 'sending' && goHome());

  // The key on the swirl changes with `isLoopEnded`, so the ending is mounted as a new animation
  // with its own progress value instead of swapping the source under a running one. The
  // 'Published' title has the alert role so that screen readers announce the change, which happens
  // without any action of the user.
  return (
    <Screen>
      <Box flex={1} alignItems="center" justifyContent="center" gap={32} overflow="hidden">
        <Box alignItems="center" justifyContent="center" pointerEvents="none" style={StyleSheet.absoluteFill}>
          <Animation
            key={String(isLoopEnded)}
            source={isLoopEnded ? CONSTANT_journalPublishEnd : CONSTANT_journalPublishingLoop}
            progress={isLoopEnded ? progress.end : progress.loop}
            style={{ width: size, height: size, transform: [{ scale: SWIRL_SCALE }] }}
          />
        </Box>
        <Row
          alignItems="center"
          width={BUTTON.width}
          marginTop={2 * BUTTON.height + BUTTON_GAP - styles.success.height}
        >
          <Animation
            source={CONSTANT_journalPublishSuccess}
            progress={progress.success}
            style={styles.success}
          />
          {isPublished ? (
            <Box role="alert">
              <Text role="heading" variant="title" color="textPrimary">
                Published
              </Text>
            </Box>
          ) : (
            <AnimatedDotsText
              variant="title"
              color="textPrimary"
              text="Publishing"
              numOfDots={3}
              animationSpeed={1000}
            />
          )}
        </Row>
        <SummaryCard
          size={size}
          isPublished={isPublished}
          place={isStoryMode ? { pageId: activePage, storyId: activeStory } : undefined}
        />
        <Box alignItems="center" gap={BUTTON_GAP} height={2 * BUTTON.height + BUTTON_GAP}>
          {isUploading && (
            <Box justifyContent="center" height={BUTTON.height} paddingHorizontal={24}>
              <Text variant="small" textAlign="center" color="textSecondary">
                {rootStore.appState.isConnected
                  ? 'Your photos are still uploading.'
                  : 'Your photos are waiting for a connection.'}
                {isStoryMode ? '' : '\nIf you leave, publish again later.'}
              </Text>
            </Box>
          )}
          {isPublished && (
            <ForwardButton
              text="See My Journal"
              containerStyle={BUTTON}
              onPress={() => void openUrl(rootStore.journalStore.journalUrl)}
            />
          )}
          {(isPublished || isUploading) && (
            <ActionButton
              text="Journal Home"
              textColor={CONSTANT_seventhColor}
              color="transparent"
              icon={CONSTANT_backIcon}
              iconSize={12}
              containerStyle={BUTTON}
              action={goHome}
            />
          )}
        </Box>
      </Box>
    </Screen>
  );
});

/**
 * The height also enters the top margin of the title row, so a new value keeps the card centred
 * without further edits.
 */
const styles = StyleSheet.create({ success: { width: 50, height: 50 } });

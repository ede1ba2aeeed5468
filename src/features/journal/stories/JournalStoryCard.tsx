/*
 * Shows one story as a card with a picture, a title and a bottom row. A story that is
 * `initialized` has that row, with either the upload progress or the actions in it, depending on
 * the photos still pending in the store. One that isn't gets a blurred default picture with an
 * icon for adding images. Tapping either kind calls `onEdit`, so the caller decides what opening
 * means.
 */
import { observer } from 'mobx-react-lite';

import type { JournalStory } from '#/stores/records/Journal';
import { rootStore } from '#/stores/rootStore';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { CircularPercentIndicator } from '#/ui/common/loaders/CircularPercentIndicator';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_darkOverlayAlpha, CONSTANT_white, theme } from '#/ui/tokens/colors';
import { CONSTANT_addImageIcon } from '#/ui/tokens/glyphNames';
import { CONSTANT_elevationFive } from '#/ui/tokens/layout';

import { StoryActions, type StoryActionsProps } from './StoryActions';

/**
 * Shared by both kinds of picture, so a card keeps its height when a placeholder becomes a story.
 * The background shows until the image has loaded, and beside a contained one.
 */
const PICTURE = { height: 164, backgroundColor: theme.colors.surfaceMuted };

/** A story, or the placeholder of one. It can't be opened while its photos are being uploaded. */
export const JournalStoryCard = observer(function JournalStoryCard(props: StoryActionsProps) {
  const { story, onEdit } = props;
  // Read from the store during rendering, so the observer can update the card as the queue
  // shrinks.
  const { pendingImages } = rootStore.journalStore.storyImageQueueStatus(story.storyId);
  // A placeholder never counts as uploading, so it can always be tapped.
  const isUploading = story.initialized && pendingImages > 0;

  // The disabled touchable and the replaced actions work together: during an upload the story can
  // be neither opened, edited, deleted nor shared from here. An empty title falls back to a spoken
  // label, because the touchable would otherwise have no name for screen readers.
  return (
    <Box
      marginHorizontal={24}
      marginBottom={16}
      borderRadius={4}
      backgroundColor="surface"
      {...CONSTANT_elevationFive}
    >
      <Touchable
        aria-label={story.title || 'Story without a title'}
        disabled={isUploading}
        borderRadius={4}
        overflow="hidden"
        onPress={onEdit}
      >
        <StoryPicture story={story} />
        <Text variant="subheading" numberOfLines={2} margin={16} color="textPrimary">
          {story.title}
        </Text>
      </Touchable>
      {story.initialized && (
        <Row
          alignItems="center"
          gap={24}
          height={44}
          paddingHorizontal={16}
          borderTopWidth={1}
          borderColor="divider"
        >
          {isUploading ? (
            <UploadProgress uploaded={Object.keys(story.images ?? {}).length} pending={pendingImages} />
          ) : (
            <StoryActions {...props} />
          )}
        </Row>
      )}
    </Box>
  );
});

/**
 * Uses the story's own cover once it is initialized and the default cover before that.
 */
function StoryPicture({ story: { initialized, coverImage, defaultCoverImage } }: { story: JournalStory }) {
  const uri = (initialized ? coverImage : defaultCoverImage)?.imageUrl;
  // Without an image the card starts with its title, and no empty space is kept for the picture.
  if (!uri) return null;
  // A cover marked as `contained` is shown whole, and others are cropped to fill the area.
  if (initialized) {
    return (
      <SmartImage source={{ uri }} resizeMode={coverImage?.contained ? 'contain' : 'cover'} style={PICTURE} />
    );
  }
  // The blur and the dark layer mark the picture as a mere suggestion and make the white icon
  // stand out.
  return (
    <SmartImage source={{ uri }} blurRadius={5} style={PICTURE}>
      <Box
        flex={1}
        alignItems="center"
        justifyContent="center"
        backgroundColor={CONSTANT_darkOverlayAlpha(0.2)}
      >
        <FontIcon name={CONSTANT_addImageIcon} size={40} color={CONSTANT_white} />
      </Box>
    </SmartImage>
  );
}

/**
 * Shown only while images are pending, so the total is at least 1 and the division is sound.
 */
function UploadProgress({ uploaded, pending }: { uploaded: number; pending: number }) {
  // The images already in the story count as uploaded. With 3 of them and 2 pending the total is
  // 5, which gives 60 percent and '3 of 5 images uploaded...'.
  const total = uploaded + pending;
  return (
    <Row alignItems="center" gap={8}>
      <CircularPercentIndicator
        textHide
        percent={Math.round((100 * uploaded) / total)}
        width={20}
        height={20}
        completedColor={theme.colors.brand}
        incompleteColor={theme.colors.outline}
      />
      <Text color="textSecondary">{`${uploaded} of ${total} images uploaded...`}</Text>
    </Row>
  );
}

/*
 * Draws the square card in the middle of the publishing screen. With a `place` it shows the day
 * lines and photo thumbnails of one story, and without one the cover and title of the journal.
 * Once `isPublished` is true, a row of share icons comes in at the bottom, and on the journal card
 * the gradient turns light beneath it. What is shared matches what is shown: the story goes along
 * to `shareJournal` only if there is a `place`.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { JournalDayLines } from '#/features/journal/days/JournalDayLines';
import { shareJournal, shareLabels } from '#/features/journal/shareJournal';
import { GradientBoxCarousel } from '#/features/shared/feedWidgets/GradientBoxCarousel';
import type { JournalStory } from '#/stores/records/Journal';
import { rootStore } from '#/stores/rootStore';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { LinearGradient } from '#/ui/kit/LinearGradient';
import { Entrance } from '#/ui/motion/Entrance';
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import {
  CONSTANT_black1,
  CONSTANT_darkGradientAlpha as dark,
  CONSTANT_whiteAlpha as white,
} from '#/ui/tokens/colors';
import { CONSTANT_facebookIcon, CONSTANT_shareIcon, CONSTANT_twitterIcon } from '#/ui/tokens/glyphNames';
import { CONSTANT_elevationFive } from '#/ui/tokens/layout';

/**
 * The parent decides on size and stage, and the content is looked up in the journal store.
 */
interface SummaryCardProps {
  /**
   * Used for both width and height. The parent gives the swirl behind the card the same value.
   */
  size: number;
  /**
   * Adds the share icons and switches the journal card to its light gradient.
   */
  isPublished: boolean;
  /** The story that is being published. Without it the card shows the whole journal. */
  place?: { pageId: string; storyId: string };
}

/**
 * Listed in display order. The literal types from `as const` let each target index `shareLabels`.
 */
const SHARE_ICONS = [
  { target: 'common', icon: CONSTANT_shareIcon },
  { target: 'twitter', icon: CONSTANT_twitterIcon },
  { target: 'facebook', icon: CONSTANT_facebookIcon },
] as const;

/**
 * An observer, because the title, cover, day and images are read from the store during rendering
 * and may change while the card is shown.
 */
export const SummaryCard = observer(function SummaryCard({ size, isPublished, place }: SummaryCardProps) {
  const { journalStore } = rootStore;
  // The cover and its gradient fill the card absolutely and come before the title, so the title is
  // painted on top of them. For the whole journal `place && ...` yields undefined, and
  // `shareJournal` then falls back to the journal's own title and link.
  return (
    <Box width={size} height={size} backgroundColor="surface" {...CONSTANT_elevationFive}>
      {place ? (
        <>
          <Row gap={8} margin={24}>
            <JournalDayLines page={journalStore.getPageById(place)} />
          </Row>
          <GradientBoxCarousel firstMargin={24}>
            {journalStore.getImagesById(place).map(({ imageId, imageUrl }) => (
              <SmartImage key={imageId} source={{ uri: imageUrl }} style={styles.thumbnail} />
            ))}
          </GradientBoxCarousel>
        </>
      ) : (
        <>
          <SmartImage source={{ uri: journalStore.journalCoverImage }} style={StyleSheet.absoluteFill} />
          <SummaryGradient isPublished={isPublished} />
          <Text variant="title" numberOfLines={2} margin={16} color="textInverse">
            {journalStore.journalTitle}
          </Text>
        </>
      )}
      {isPublished && <ShareIconRow story={place && journalStore.getStoryById(place)} />}
    </Box>
  );
});

/**
 * Both colour lists need four entries, one for each location. The top 15% stays dark in both
 * cases, because the inverse-coloured title lies there. Before publishing the dark fades out by
 * 35% and the cover shows through. Afterwards white takes over from 35% and is solid at the
 * bottom, where the black share icons need a light ground.
 */
function SummaryGradient({ isPublished }: { isPublished: boolean }) {
  return (
    <LinearGradient
      colors={
        isPublished ? [dark(0.6), white(0.6), white(0.8), white(1)] : [dark(0.6), dark(0), dark(0), dark(0)]
      }
      locations={[0.15, 0.35, 0.5, 1]}
      style={StyleSheet.absoluteFill}
    />
  );
}

/**
 * The automatic top margin pushes the row to the bottom of the card, whatever is above it. The row
 * is mounted only after publishing, so that is when each icon plays its entrance.
 */
function ShareIconRow({ story }: { story?: Partial<JournalStory> }) {
  return (
    <Row justifyContent="center" gap={32} marginTop="auto" marginBottom={24}>
      {SHARE_ICONS.map(({ target, icon }) => (
        <Entrance key={target} duration={300} distance={16}>
          <Touchable
            aria-label={shareLabels[target]}
            onPress={() => shareJournal('publishScreenShare', target, story)}
          >
            <FontIcon name={icon} size={24} color={CONSTANT_black1} />
          </Touchable>
        </Entrance>
      ))}
    </Row>
  );
}

/**
 * A fixed size, so the carousel keeps its layout while the images load.
 */
const styles = StyleSheet.create({ thumbnail: { width: 64, height: 64 } });

import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { LayoutAnimation, StyleSheet } from 'react-native';

import { SCREEN_JOURNAL_START } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import { useWindowSize } from '#/platform/display/window';
import { rootStore } from '#/stores/rootStore';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { TurningArrow } from '#/ui/common/lists/TurningArrow';
import { LinearGradient } from '#/ui/kit/LinearGradient';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_darkGradientAlpha as dark, CONSTANT_white } from '#/ui/tokens/colors';
import { CONSTANT_editIcon } from '#/ui/tokens/glyphNames';
import { CONSTANT_headerHeight } from '#/ui/tokens/layout';

import { IconDisc } from './IconDisc';

const BAR_HEIGHT = 74;
/**
 * How much of the page below the unfolded cover stays visible, so that the cover doesn't look like all of it.
 */
const PEEK = 50;
/** Keeps the texts readable where a long description reaches beyond the gradient. */
const ON_PHOTO = { textShadowColor: dark(0.8), textShadowRadius: 6 };

/** The journal's title, which unfolds into its cover. */
export const JournalHeaderCard = observer(function JournalHeaderCard() {
  const { journalStore: journal } = rootStore;
  const [isExpanded, setIsExpanded] = useState(false);
  const { height } = useWindowSize();
  const { top, bottom } = useEdgeInsets();
  const time = journal.isJournalPublished ? journal.journalPublishedTime : journal.journalCreatedTime;
  const byline = `By ${journal.journalOwner}, ${time}`;

  function toggle() {
    LayoutAnimation.easeInEaseOut();
    setIsExpanded(!isExpanded);
  }

  return (
    <Box
      height={isExpanded ? height - PEEK - CONSTANT_headerHeight - top - bottom : BAR_HEIGHT}
      backgroundColor="brand"
    >
      {isExpanded ? (
        <>
          <SmartImage source={{ uri: journal.journalCoverImage }} style={StyleSheet.absoluteFill} />
          <LinearGradient
            colors={[dark(0.6), dark(0), dark(0), dark(0.6)]}
            locations={[0, 0.2, 0.8, 1]}
            flex={1}
            justifyContent="flex-end"
            gap={4}
            padding={24}
          >
            <Text variant="title" color="textInverse" {...ON_PHOTO}>
              {journal.journalTitle}
            </Text>
            <Text variant="small" color="textInverse" {...ON_PHOTO}>
              {byline}
            </Text>
            <Text variant="body" marginTop={8} color="textInverse" {...ON_PHOTO}>
              {journal.journalDesc}
            </Text>
          </LinearGradient>
          <Touchable
            aria-label="Edit title and description"
            position="absolute"
            top={21}
            left={24}
            onPress={() => navigateTo(SCREEN_JOURNAL_START, { isEditing: true })}
          >
            <IconDisc icon={CONSTANT_editIcon} size={32} color={dark(0.5)} />
          </Touchable>
        </>
      ) : (
        <Box flex={1} justifyContent="center" gap={2} paddingLeft={24} paddingRight={72}>
          <Text variant="title" numberOfLines={1} color="textInverse">
            {journal.journalTitle}
          </Text>
          <Text variant="small" numberOfLines={1} color="textInverse">
            {byline}
          </Text>
        </Box>
      )}
      <Touchable
        aria-label="Cover"
        aria-expanded={isExpanded}
        position="absolute"
        top={0}
        right={0}
        alignItems="center"
        justifyContent="center"
        width={64}
        height={BAR_HEIGHT}
        onPress={toggle}
      >
        <TurningArrow isUp={isExpanded} color={CONSTANT_white} />
      </Touchable>
    </Box>
  );
});

/*
 * Shows a badge for a region with a travel rules article, and the article itself in a modal. The
 * region code leads to a card id in the app state, the id to a request, and the request to the
 * HTML. If a step yields nothing, no badge appears. As an observer the component notices when the
 * rules in the app state change, and a new card id starts a new load.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { fetchKnowledgeCard } from '#/features/itinerary/requests';
import { WarmGradient } from '#/features/shared/itinerary/lineItems/WarmGradient';
import { useLoad } from '#/foundation/api/useLoad';
import { Modal } from '#/platform/display/Modal';
import { rootStore } from '#/stores/rootStore';
import { Header } from '#/ui/common/headers/Header';
import { HtmlView } from '#/ui/common/html/HtmlView';
import { Icon } from '#/ui/primitives/Icon';
import { Pressable } from '#/ui/primitives/Pressable';
import { Text } from '#/ui/primitives/Text';
import { Screen } from '#/ui/screen/Screen';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_primaryRegular, CONSTANT_primarySemiBold } from '#/ui/tokens/fonts';

/**
 * Compared as plain text, so a cell is removed only if its markup is exactly this. One with
 * another attribute or a space inside stays.
 */
const EMPTY_CELL = '<td class="ghq-card-content__table-cell" data-ghq-card-content-type="TABLE_CELL"></td>';

interface TravelCountryRulesProps {
  regionCode?: string;
  regionName: string;
}

/** A badge that opens the region's travel rules, where there is an article about them. */
export const TravelCountryRules = observer(function TravelCountryRules({
  regionCode = '',
  regionName,
}: TravelCountryRulesProps) {
  const [isOpen, setIsOpen] = useState(false);
  // The map is keyed in lower case, so a code of "FR" is looked up as "fr". An unknown region has
  // no card id, which keeps the load below switched off.
  const cardId = rootStore.appState.travelCountryRules[regionCode.toLowerCase()]?.getGuruId ?? '';
  // Empty table cells are taken out once, when the article arrives, and not again on each render.
  // A card without content gives undefined.
  const { data: article } = useLoad(
    async () => (await fetchKnowledgeCard(cardId)).content?.replaceAll(EMPTY_CELL, ''),
    [cardId],
    { enabled: cardId !== '' },
  );
  // Covers the time before the article is there as well as a card with no text. It has to stay
  // below the hooks, which React needs to run in the same order on every render.
  if (!article) return null;

  const title = `${regionName} travel rules`;
  // Serves the header's action as well as the modal's own request to close.
  const close = () => setIsOpen(false);
  return (
    <>
      <Pressable
        flexDirection="row"
        alignItems="center"
        gap={6}
        paddingHorizontal={10}
        paddingVertical={6}
        borderRadius={16}
        overflow="hidden"
        onPress={() => setIsOpen(true)}
      >
        <WarmGradient />
        <Svg aria-hidden width={10} height={14} viewBox="0 0 10 14" style={aboveGradient}>
          <Path d="M6 0 0 8h4l-1 6 7-9H5z" fill={theme.colors.yellow013} />
        </Svg>
        <Text variant="smallStrong" color="yellow013">
          {title}
        </Text>
        <Icon name="ChevronRight" width={10} fill="yellow013" />
      </Pressable>
      <Modal visible={isOpen} animationType="slide" onRequestClose={close}>
        <Screen header={<Header title={title} leftAction={close} />}>
          <ScrollView>
            <HtmlView html={article} styleSheet={articleStyles} containerStyle={articleBox} />
          </ScrollView>
        </Screen>
      </Modal>
    </>
  );
});

/**
 * On the web, positioned elements are painted over unpositioned ones. The icon needs a position of
 * its own to stay visible over a positioned gradient drawn before it.
 */
const aboveGradient = { position: 'relative' } as const;

const color = theme.colors.textPrimary;
/**
 * Used for both div and p, so text looks the same whichever of the two the article wraps it in.
 */
const block = {
  fontFamily: CONSTANT_primaryRegular,
  fontSize: 15,
  lineHeight: 22,
  marginVertical: 12,
  color,
};

/**
 * Sets only the space above h2 and h3, and leaves their size and font to the HTML view.
 */
const heading = { marginTop: 16 };
/**
 * The large bottom padding lets the last lines scroll well clear of the lower edge.
 */
const articleBox = { paddingHorizontal: 20, paddingBottom: 100 };
const articleStyles = {
  h2: heading,
  h3: heading,
  div: block,
  p: block,
  li: { fontFamily: CONSTANT_primaryRegular, fontSize: 15, lineHeight: 24, color },
  a: { fontFamily: CONSTANT_primarySemiBold, color: theme.colors.brand },
  em: { color },
  strong: { color },
};

/*
 * Draws a card from server-written content: a film, or a text with quote, points, links and
 * buttons. InfoCardModal supplies the frame, the scrolling and the corner button, and leaves the
 * text to Content. The content can be malformed, so lists are checked before use and the text is
 * drawn inside a boundary. Pressing a link follows it at once and closes the card a little later,
 * unless another card has taken its place by then.
 */
import { ScrollView, StyleSheet } from 'react-native';

import type { LinkTarget } from '#/foundation/links/deepLinkRouter';
import { followTripLink } from '#/foundation/links/followTripLink';
import { useWindowSize } from '#/platform/display/window';
import type { RemoteImage } from '#/stores/records/Link';
import type { VideoLink } from '#/stores/records/TripFeedWidget';
import { rootStore } from '#/stores/rootStore';
import { ActionButton } from '#/ui/common/buttons/ActionButton';
import { TextLink } from '#/ui/common/buttons/TextLink';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { ZoomModal } from '#/ui/common/modals/ZoomModal';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import {
  CONSTANT_black1,
  CONSTANT_firstColor,
  CONSTANT_shade1,
  CONSTANT_shade2,
  CONSTANT_white,
} from '#/ui/tokens/colors';
import { CONSTANT_closeIcon, CONSTANT_infoIcon } from '#/ui/tokens/glyphNames';
import { CONSTANT_quotationMarkImage } from '#/ui/tokens/images';

import { InfoCardFilm } from './InfoCardFilm';

/**
 * `text` is both the label and the React key, so the actions of one card need different texts.
 */
interface InfoCardAction {
  text: string;
  /** A glyph name of the app's icon font. */
  icon?: string;
  link?: string;
  /** The parameters for the link's screen. */
  screenProps?: object;
  /** Followed when there is no `link`. */
  deepLink?: LinkTarget;
}

/** The card's content as the back end writes it. */
export interface InfoCardContent {
  /**
   * Also names the dialog for screen readers.
   */
  title?: string;
  content?: string;
  /**
   * Drawn above the text, and likewise beneath a film when the card has both.
   */
  image?: RemoteImage;
  quote?: string;
  /**
   * The points serve as React keys, so they should differ from one another.
   */
  bulletedList?: string[];
  /** The text of the closing button. */
  cta?: string;
  actions?: InfoCardAction[];
  /**
   * Appears as a text link above the buttons, provided it has a text. It is followed in the same
   * way as an action.
   */
  modalLink?: InfoCardAction;
  /** A card with a film shows nothing else. */
  videoLink?: VideoLink;
  /** The booked trip that the message with this card is about. */
  itineraryId?: string;
}

/**
 * `isVisible` and `onClose` belong to the app, while everything inherited comes from the link's
 * data.
 */
interface InfoCardModalProps extends InfoCardContent {
  isVisible: boolean;
  onClose: () => void;
}

/** Long enough for the link's screen to appear behind the card. */
const CLOSING_DELAY = 500;

/** A card that any link can open above the app. */
export function InfoCardModal({ isVisible, onClose, ...card }: InfoCardModalProps) {
  // In a window 390 wide the card takes 342, which leaves 24 on either side. Its height follows
  // its content up to the window's height less 80, and beyond that it scrolls.
  const { width, height } = useWindowSize();
  // An empty `videoLink` object counts as no film. Otherwise it would suppress the text and leave
  // an empty player box.
  const film = card.videoLink && Object.keys(card.videoLink).length > 0 ? card.videoLink : undefined;

  return (
    <ZoomModal isVisible={isVisible} onClose={onClose}>
      <Box role="dialog" aria-label={card.title} width={width - 48}>
        <ScrollView style={[styles.card, { maxHeight: height - 80 }]}>
          {film && <InfoCardFilm key={film.vimeoId ?? film.url} {...film} width={width - 48} />}
          {card.image && <SmartImage source={card.image} style={styles.picture} />}
          {!film && (
            <WidgetBoundary data={card.title}>
              <Content {...card} onClose={onClose} />
            </WidgetBoundary>
          )}
        </ScrollView>
        <Touchable aria-label="Close" position="absolute" top={-18} right={-18} padding={8} onPress={onClose}>
          <Box
            alignItems="center"
            justifyContent="center"
            width={25}
            height={25}
            borderRadius={13}
            backgroundColor="rgba(0, 0, 0, 0.8)"
          >
            <FontIcon name={CONSTANT_closeIcon} size={16} color={CONSTANT_white} />
          </Box>
        </Touchable>
      </Box>
    </ZoomModal>
  );
}

/**
 * A component of its own, so that its rendering happens beneath the WidgetBoundary. The corner
 * button lies outside that boundary and does not depend on this content.
 */
function Content({ onClose, ...card }: InfoCardContent & { onClose: () => void }) {
  // The card's width less its padding of 24 on both sides: 390 - 96 = 294, the same as 342 - 48.
  const width = useWindowSize().width - 96;
  const { title, content, quote, cta, modalLink } = card;
  // A list that came as text counts as none.
  const points = Array.isArray(card.bulletedList) ? card.bulletedList : [];
  // Text has no `map`, so a string here would break the drawing. As an empty list it also brings
  // back the closing button.
  const actions = Array.isArray(card.actions) ? card.actions : [];

  // Shared by the text link and the action buttons. The timer starts before the link is followed
  // and does not wait for its outcome, so the card closes half a second after the press.
  function follow({ link, screenProps = {}, deepLink }: InfoCardAction) {
    const { appOverlayStore } = rootStore;
    // Remembers the card by identity, before the link can change the store. If "Market day" leads
    // to "Evening market", the store holds another object when the timer fires, and onClose is
    // skipped. Closing without this check would shut the new card.
    const opened = appOverlayStore.infoCardModal;
    // The link may have opened the next card.
    setTimeout(() => appOverlayStore.infoCardModal === opened && onClose(), CLOSING_DELAY);
    void followTripLink({ link, params: screenProps, target: deepLink, itineraryId: card.itineraryId });
  }

  // The closing button is left out when there are actions but no `cta`, as the actions then take
  // its place. With a content width of 294, an action is at least 294 / 2 - 16 = 131 wide, so two
  // of them and the gap of 8 fit in a row (270) and a third wraps.
  return (
    <Column gap={12} padding={24}>
      <Text role="heading" fontSize={20} lineHeight={24} color={CONSTANT_black1}>
        {title}
      </Text>
      {content ? (
        <Text fontSize={15} lineHeight={18} color={CONSTANT_black1}>
          {content}
        </Text>
      ) : null}
      {quote ? (
        <Row gap={8}>
          <SmartImage source={CONSTANT_quotationMarkImage} style={styles.quotationMark} />
          <Text flex={1} fontSize={17} lineHeight={22} fontStyle="italic" color={CONSTANT_shade1}>
            {quote}
          </Text>
        </Row>
      ) : null}
      {points.map((point) => (
        <Row key={point} gap={8}>
          <FontIcon name={CONSTANT_infoIcon} size={12} color={CONSTANT_shade2} style={styles.point} />
          <Text flex={1} fontSize={15} lineHeight={18} color={CONSTANT_black1}>
            {point}
          </Text>
        </Row>
      ))}
      {modalLink?.text ? (
        <TextLink alignSelf="flex-start" onPress={() => follow(modalLink)}>
          {modalLink.text}
        </TextLink>
      ) : null}
      {(cta || actions.length === 0) && (
        <ActionButton
          text={cta || 'Okay!'}
          textColor={CONSTANT_firstColor}
          color="transparent"
          hasBorder
          action={onClose}
          containerStyle={{ width }}
        />
      )}
      <Row flexWrap="wrap" gap={8}>
        {actions.map((action) => (
          <ActionButton
            key={action.text}
            text={action.text}
            textColor={CONSTANT_firstColor}
            color={CONSTANT_white}
            hasBorder
            icon={action.icon}
            iconSize={16}
            action={() => follow(action)}
            containerStyle={[styles.action, { minWidth: width / 2 - 16 }]}
          />
        ))}
      </Row>
    </Column>
  );
}

/**
 * `flexGrow: 0` overrides the ScrollView's own growth, so a short card stays short. On the
 * actions, growth fills the row, and a single button spans it.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 0, borderRadius: 5, backgroundColor: CONSTANT_white },
  picture: { height: 144 },
  quotationMark: { width: 20, height: 20 },
  point: { marginTop: 3 },
  action: { flexGrow: 1, width: 'auto', paddingHorizontal: 6 },
});

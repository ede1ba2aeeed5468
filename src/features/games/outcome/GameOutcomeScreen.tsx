/*
 * Shows a picture, a title, an optional text and one button after a game that brings no prize at
 * once. What the campaign has set in `outcome` comes first, and defaults fill the gaps. The button
 * closes the game and then follows its link, which is the explore tab unless another is given.
 */
import { SCREEN_EXPLORE_TAB } from '#/foundation/constants/routeNames';
import { deepLinkRouter } from '#/foundation/links/deepLinkRouter';
import { Picture } from '#/platform/media/Picture';
import type { GameOutcome } from '#/stores/records/Game';
import { LottieUri } from '#/ui/animations/LottieUri';
import { GradientButton } from '#/ui/common/buttons/GradientButton';
import { getImgixUrl } from '#/ui/common/images/getImgixUrl';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_game_fail, CONSTANT_lucky_draw_image } from '#/ui/tokens/images';

interface GameOutcomeScreenProps {
  outcome?: GameOutcome;
  isLuckyDraw?: boolean;
  /** Called before the button's link opens. */
  onClose: () => void;
}

/** Tells the player that they have lost, or that they take part in a lucky draw. */
export function GameOutcomeScreen({ outcome, isLuckyDraw = false, onClose }: GameOutcomeScreenProps) {
  // Defaults stand in only for undefined fields. An empty title stays empty, and the heading is
  // then left out.
  const {
    title = 'Better luck next time',
    subText,
    ctaText = 'Back to home',
    link = SCREEN_EXPLORE_TAB,
    modalData,
  } = outcome ?? {};
  // The size applies to the campaign's own picture and to the default one for a loss, but not to
  // the lucky draw's, which has fixed measures.
  const { imageUrl, jsonUrl, imageProps: size = { width: 110, height: 120 } } = outcome ?? {};

  // An animation goes before an image, and an image before the built-in pictures.
  function renderPicture() {
    if (jsonUrl) return <LottieUri uri={jsonUrl} style={size} />;
    if (imageUrl)
      return (
        <SmartImage source={{ uri: getImgixUrl({ src: imageUrl }) }} resizeMode="contain" style={size} />
      );
    return isLuckyDraw ? (
      <Picture source={CONSTANT_lucky_draw_image} contentFit="contain" style={{ width: 178, height: 159 }} />
    ) : (
      <Picture source={CONSTANT_game_fail} contentFit="contain" style={size} />
    );
  }

  // The order matters: the game fills the screen as a modal, so it has to be closed for the opened
  // screen to be seen.
  const follow = () => {
    onClose();
    deepLinkRouter(link, modalData);
  };

  return (
    <Column alignItems="center" gap={24}>
      {renderPicture()}
      <Column gap={8}>
        {title ? (
          <Text role="heading" variant="title" textAlign="center" color="textInverse">
            {title}
          </Text>
        ) : null}
        {subText ? (
          <Text fontSize={17} lineHeight={22} textAlign="center" color="primary012">
            {subText}
          </Text>
        ) : null}
      </Column>
      <GradientButton text={ctaText} minWidth={200} onPress={follow} />
    </Column>
  );
}

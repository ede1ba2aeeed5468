/*
 * Shows a prize on a square card and keeps it covered until the scratch layer reports that enough
 * has been scratched away. A single flag, isRevealed, drives the whole view. When the layer calls
 * onReveal, the flag removes the layer, opens the prize text to screen readers and selection, and
 * swaps the instruction below the card for buttons. Those buttons lead to the offers or, when
 * there is a message, also to the share sheet.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { COUPON_REWARD, LOYALTY_COINS_REWARD, rewardKind } from '#/features/shared/games/rewardKind';
import { useSubmit } from '#/foundation/api/useSubmit';
import { SCREEN_OFFER_COUPON } from '#/foundation/constants/routeNames';
import { share } from '#/foundation/links/share';
import type { Navigation } from '#/foundation/navigation/ScreenProps';
import { getGlobalPriceWithoutSymbol } from '#/foundation/utils/getGlobalPriceWithoutSymbol';
import { buildSettings } from '#/platform/buildSettings';
import { Picture } from '#/platform/media/Picture';
import type { GameReward } from '#/stores/records/Game';
import { GradientButton } from '#/ui/common/buttons/GradientButton';
import { ShareButton } from '#/ui/common/buttons/ShareButton';
import { TextLink } from '#/ui/common/buttons/TextLink';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_StrachCard } from '#/ui/tokens/images';

import { ScratchCardLayer } from './ScratchCardLayer';

interface ScratchCardRewardProps {
  /** What the card shows while there is no `coupon`. */
  points: number | string;
  /**
   * Decides the caption, and whether a missing amount is announced as a coupon still to come.
   */
  reward?: GameReward;
  /**
   * When it is not empty it takes the main line, and points then serves as the discount named in
   * the caption.
   */
  coupon?: string;
  /**
   * Without it the share button is left out and the offers button takes the main place.
   */
  shareMessage?: string;
  /** Called before the offers take the place of the game's screen. */
  onClose: () => void;
}

const SIZE = 250;
/**
 * No slash is added between the two parts, so mediaUrl has to end in one.
 */
const DOODLE = `${buildSettings.mediaUrl}images/app/supportfiles/ScratchCard-main-scratch-card-doodle.png`;

/** A prize under a cover that the player scratches away. */
export function ScratchCardReward({ points, reward, coupon, shareMessage, onClose }: ScratchCardRewardProps) {
  const navigation = useNavigation<Navigation>();
  // Goes from false to true and is not set back, so a card stays open until it is unmounted.
  const [isRevealed, setIsRevealed] = useState(false);
  const [shareWin] = useSubmit((message: string) => share({ message }));

  // Covers a coupon prize whose amount is 0 or an empty string. The main line tries coupon first,
  // so this text gives way as soon as a code arrives.
  const isUnknownCoupon = !points && rewardKind(reward) === COUPON_REWARD;
  // A coupon gets a sentence about its discount, coins get their unit, and for other rewards this
  // is false, which draws no caption. Number() is needed because points may be a string.
  const caption = coupon
    ? describeCoupon(Number(points))
    : rewardKind(reward) === LOYALTY_COINS_REWARD && 'QLM Coins';

  const openOffers = () => {
    // The game closes first, and replace then swaps its route for the offers, so going back does
    // not return to a finished game.
    onClose();
    navigation.replace(SCREEN_OFFER_COUPON);
  };

  function renderActions() {
    if (!isRevealed) {
      return (
        <Text variant="bodyStrong" letterSpacing={2} color="textInverse" userSelect="none">
          SCRATCH THE CARD
        </Text>
      );
    }
    if (!shareMessage) return <GradientButton text="View my offers" width={SIZE} onPress={openOffers} />;
    return (
      <>
        <ShareButton width={SIZE} onPress={() => void shareWin(shareMessage)} />
        <TextLink variant="body" color="textInverse" textDecorationLine="underline" onPress={openOffers}>
          View my offers page
        </TextLink>
      </>
    );
  }

  // Until the reveal, aria-hidden and userSelect keep the prize from being read aloud or selected
  // through the cover. The minimum height below the card reserves room for the buttons that follow
  // the one-line instruction.
  return (
    <Column alignItems="center" gap={32}>
      <Column
        width={SIZE}
        height={SIZE}
        justifyContent="center"
        borderRadius={12}
        overflow="hidden"
        backgroundColor="surface"
      >
        <Picture source={CONSTANT_StrachCard} style={StyleSheet.absoluteFill} />
        <Column aria-hidden={!isRevealed} gap={8} paddingHorizontal={24}>
          <Text
            variant="semiBold"
            fontSize={18}
            lineHeight={24}
            textAlign="center"
            color="textPrimary"
            userSelect={isRevealed ? 'text' : 'none'}
          >
            {coupon || (isUnknownCoupon ? 'Your coupon is on its way' : points)}
          </Text>
          {caption ? (
            <Text textAlign="center" color="textSecondary" userSelect="none">
              {caption}
            </Text>
          ) : null}
        </Column>
        {!isRevealed && (
          <ScratchCardLayer
            size={SIZE}
            brushSize={50}
            threshold={50}
            imageUrl={DOODLE}
            placeholderColor={theme.colors.brand}
            onReveal={() => setIsRevealed(true)}
          />
        )}
      </Column>
      <Column alignItems="center" gap={20} minHeight={88}>
        {renderActions()}
      </Column>
    </Column>
  );
}

function describeCoupon(amount: number): string {
  // Both 0 and NaN, which Number() gives for text that is not numeric, are falsy and fall through
  // to the general sentence.
  return amount
    ? `Use the above coupon to get upto ₹${getGlobalPriceWithoutSymbol({ amount, currency: 'INR' })} off`
    : 'Get amazing discounts on your next vacation with us';
}

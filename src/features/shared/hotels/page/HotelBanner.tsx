/*
 * Lays the back, share and wish list buttons over a gallery of a hotel's pictures. The props that
 * the banner doesn't use for itself are gathered in `wish` and handed to the wish list icon. Those
 * same props help to decide where the share button goes, because both buttons belong in the right
 * corner.
 */
import { useNavigation } from '@react-navigation/native';

import type { Wish } from '#/features/shared/wishList/changeWishList';
import { WishListIcon } from '#/features/shared/wishList/WishListIcon';
import { useWindowSize } from '#/platform/display/window';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Gallery } from '#/ui/common/gallery/Gallery';
import { useIsLoggedIn } from '#/ui/common/login/useIsLoggedIn';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Icon } from '#/ui/primitives/Icon';
import { CONSTANT_darkOverlayAlpha, theme } from '#/ui/tokens/colors';
import { CONSTANT_shareIcon } from '#/ui/tokens/glyphNames';
import { CONSTANT_hotelLargePlaceHolder } from '#/ui/tokens/images';

interface HotelBannerProps extends Wish {
  /**
   * Without pictures, or with an empty list, the gallery shows a placeholder.
   */
  images?: readonly string[];
  height?: number;
  hideDots?: boolean;
  showBackArrow?: boolean;
  /**
   * Replaces the step back in navigation, so a handler that should also leave the page must do
   * that itself.
   */
  onPressBack?: () => void;
  showWishList?: boolean;
  /**
   * The share button needs this handler and a user who is logged in.
   */
  onShare?: () => void;
}

/** Dark, because white buttons would be lost in a bright sky. */
const disc = {
  position: 'absolute',
  top: 20,
  alignItems: 'center',
  justifyContent: 'center',
  width: 32,
  height: 32,
  borderRadius: 16,
  backgroundColor: CONSTANT_darkOverlayAlpha(0.4),
} as const;

/** The pictures at the top of a hotel's page, with the page's buttons over them. */
export function HotelBanner({
  images,
  height = 240,
  hideDots,
  showBackArrow = true,
  onPressBack,
  showWishList,
  onShare,
  ...wish
}: HotelBannerProps) {
  const navigation = useNavigation();
  const { width } = useWindowSize();
  const isLoggedIn = useIsLoggedIn();
  // Moves the share button aside for the heart: 20 from the edge, 32 for a button and a gap of 12
  // make 64. Without either id the share button stays at 20.
  const hasHeart = showWishList && (wish.campaignItineraryId || wish.planningToolId);

  return (
    <Box>
      <Gallery
        images={images?.length ? images : [CONSTANT_hotelLargePlaceHolder]}
        width={width}
        height={height}
        borderRadius={0}
        hideDots={hideDots}
      />
      {showWishList && <WishListIcon {...wish} containerStyle={{ top: disc.top, right: 20 }} />}
      {onShare && isLoggedIn && (
        <Touchable aria-label="Share" right={hasHeart ? 64 : 20} {...disc} onPress={onShare}>
          <FontIcon name={CONSTANT_shareIcon} size={16} color={theme.colors.textInverse} />
        </Touchable>
      )}
      {showBackArrow && (
        <Touchable aria-label="Back" left={20} {...disc} onPress={onPressBack ?? (() => navigation.goBack())}>
          <Icon name="ArrowLeft" fill="textInverse" />
        </Touchable>
      )}
    </Box>
  );
}

import { useNavigation } from '@react-navigation/native';

import type { Wish } from '#/features/shared/wishList/changeWishList';
import { WishListIcon } from '#/features/shared/wishList/WishListIcon';
import { useWindowSize } from '#/platform/display/window';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Gallery } from '#/ui/common/gallery/Gallery';
import { useIsLoggedIn } from '#/ui/common/login/useIsLoggedIn';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { LinearGradient } from '#/ui/kit/LinearGradient';
import { Box } from '#/ui/primitives/Box';
import { Icon } from '#/ui/primitives/Icon';
import type { Color } from '#/ui/primitives/StyleProps';
import { CONSTANT_darkOverlayAlpha, CONSTANT_whiteAlpha, theme } from '#/ui/tokens/colors';
import { CONSTANT_shareIcon } from '#/ui/tokens/glyphNames';
import { CONSTANT_hotelLargePlaceHolder } from '#/ui/tokens/images';

interface HotelBannerProps extends Wish {
  images?: readonly string[];
  height?: number;
  hideDots?: boolean;
  showBackArrow?: boolean;
  onPressBack?: () => void;
  iconBgColor?: Color;
  iconColor?: Color;
  showWishList?: boolean;
  onShare?: () => void;
}

/** The pictures at the top of a hotel's page, with the page's buttons over them. */
export function HotelBanner({
  images,
  height = 240,
  hideDots,
  showBackArrow = true,
  onPressBack,
  iconBgColor = CONSTANT_whiteAlpha(0.25),
  iconColor = 'neutral001',
  showWishList,
  onShare,
  ...wish
}: HotelBannerProps) {
  const navigation = useNavigation();
  const { width } = useWindowSize();
  const isLoggedIn = useIsLoggedIn();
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
      {/* The white buttons would be lost in a bright sky. */}
      <LinearGradient
        colors={[CONSTANT_darkOverlayAlpha(0.35), CONSTANT_darkOverlayAlpha(0)]}
        position="absolute"
        width="100%"
        height={96}
        pointerEvents="none"
      />
      {showWishList && <WishListIcon {...wish} containerStyle={{ top: roundButton.top, right: 20 }} />}
      {onShare && isLoggedIn && (
        <Touchable
          aria-label="Share"
          {...roundButton}
          right={hasHeart ? 64 : 20}
          backgroundColor={iconBgColor}
          onPress={onShare}
        >
          <FontIcon name={CONSTANT_shareIcon} size={17} color={theme.colors.textInverse} />
        </Touchable>
      )}
      {showBackArrow && (
        <Touchable
          aria-label="Back"
          {...roundButton}
          left={20}
          backgroundColor={iconBgColor}
          onPress={onPressBack ?? (() => navigation.goBack())}
        >
          <Icon name="ArrowLeft" fill={iconColor} />
        </Touchable>
      )}
    </Box>
  );
}

const roundButton = {
  position: 'absolute',
  top: '8%',
  alignItems: 'center',
  justifyContent: 'center',
  width: 32,
  height: 32,
  borderRadius: 16,
} as const;

import { StyleSheet } from 'react-native';

import { readLinkValue } from '#/foundation/links/readLinkValue';
import { navigateBack } from '#/foundation/navigation/navigationService';
import { useWindowSize } from '#/platform/display/window';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { isColor } from '#/ui/common/utils/isColor';
import { LinearGradient } from '#/ui/kit/LinearGradient';
import { Box } from '#/ui/primitives/Box';
import { Icon } from '#/ui/primitives/Icon';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_darkOverlayAlpha, CONSTANT_wishListGradient } from '#/ui/tokens/colors';

interface WishListBannerProps {
  title?: string;
  name?: string;
  image?: string;
  gradientColors?: unknown;
}

export function WishListBanner({ title, name, image, gradientColors }: WishListBannerProps) {
  // On a short phone the banner is lower, so that the cards get more than half of the screen.
  const height = Math.min(380, useWindowSize().height * 0.42);
  return (
    <Box height={height} backgroundColor="textMuted">
      {image ? (
        <SmartImage source={{ uri: image }} resizeMode="cover" style={StyleSheet.absoluteFill} />
      ) : null}
      <LinearGradient
        colors={readGradient(gradientColors)}
        flex={1}
        justifyContent="flex-end"
        gap={4}
        padding={16}
        paddingBottom={40}
      >
        <Text variant="smallStrong" letterSpacing={2} color="textInverse">
          {title}
        </Text>
        <Text
          role="heading"
          variant="semiBold"
          fontSize={24}
          lineHeight={30}
          numberOfLines={2}
          color="textInverse"
        >
          {name}
        </Text>
      </LinearGradient>
      <Touchable
        aria-label="Back"
        position="absolute"
        top="30%"
        left={16}
        alignItems="center"
        justifyContent="center"
        width={40}
        height={40}
        borderRadius={20}
        backgroundColor={CONSTANT_darkOverlayAlpha(0.35)}
        onPress={() => navigateBack()}
      >
        <Icon name="ArrowLeft" width={18} fill="neutral001" />
      </Touchable>
    </Box>
  );
}

function readGradient(param: unknown): readonly [string, string, ...string[]] {
  const colors = readLinkValue(param);
  const [first, second, ...others] = Array.isArray(colors) && colors.every(isColor) ? colors : [];
  return first && second ? [first, second, ...others] : CONSTANT_wishListGradient;
}

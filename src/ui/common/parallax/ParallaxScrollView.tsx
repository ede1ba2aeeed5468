/*
 * Lays a scrolling page over a fixed picture with its title, and fades in a header as the picture
 * scrolls away. One ScrollMotion, made on the first render, links the parts: the scroll view feeds
 * its offset in, and the banner, texts and header read their shifts and opacities from it.
 * Scrolling therefore needs no React state and no new render.
 */
import { useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useWindowSize } from '#/platform/display/window';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_darkOverlayAlpha, CONSTANT_white } from '#/ui/tokens/colors';
import { CONSTANT_arrowRight } from '#/ui/tokens/glyphNames';
import { mirrored } from '#/ui/tokens/mirrored';

import { createScrollMotion } from './createScrollMotion';
import { ParallaxBanner } from './ParallaxBanner';
import { BLUR_HEADER_HEIGHT, PARALLAX_BANNER_HEIGHT, STATUS_BAR_HEIGHT } from './parallaxSizes';

export interface ParallaxScrollViewProps {
  /** The address of the picture. */
  bannerImage?: string;
  titleText?: string;
  titleNumberOfLines?: number;
  /** Below the title. */
  smallText?: string;
  /** Called by the "BACK" button, which is shown only with this. */
  backAction?: () => void;
  /** Darkens the picture, for light ones. */
  enableGradient?: boolean;
  hideStickyHeader?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A page below a large picture, which shrinks into a dark header as the page scrolls. */
export function ParallaxScrollView({
  bannerImage,
  titleText,
  titleNumberOfLines = 1,
  smallText,
  backAction,
  enableGradient = false,
  hideStickyHeader = false,
  containerStyle,
  children,
}: ParallaxScrollViewProps) {
  const window = useWindowSize();
  const insets = useEdgeInsets();
  // Passed as an initializer, so it runs once per mounted view. A new motion on each render would
  // start at offset 0 again, although the page is scrolled.
  const [motion] = useState(createScrollMotion);
  // The inset counts where it is larger than the constant, which serves as the minimum.
  const statusBarHeight = Math.max(insets.top, STATUS_BAR_HEIGHT);
  // BLUR_HEADER_HEIGHT already includes STATUS_BAR_HEIGHT, so that is swapped for the measured
  // height. With a statusBarHeight of 47 the header is 64 + 47 = 111 high, or just 47 if there is
  // neither a title nor a back button.
  const headerHeight =
    backAction || titleText ? BLUR_HEADER_HEIGHT - STATUS_BAR_HEIGHT + statusBarHeight : statusBarHeight;

  // The order is the stacking order. The scroll view lies over the banner and texts, which show
  // through its empty top padding until the white page slides over them. The header and the back
  // button come later to stay above the page; the header lets touches through and is hidden from
  // screen readers, since the title is already there as a heading.
  return (
    <View style={[styles.frame, containerStyle]}>
      <ParallaxBanner uri={bannerImage} isDarkened={enableGradient} motion={motion} />
      <Animated.View
        style={[styles.texts, { opacity: motion.textOpacity, transform: [{ translateY: motion.textShift }] }]}
      >
        <View style={styles.aboveTexts} />
        <Text {...title} role="heading" numberOfLines={titleNumberOfLines}>
          {titleText}
        </Text>
        <Text {...onPicture} width={window.width * 0.6} fontSize={14} lineHeight={16}>
          {smallText}
        </Text>
      </Animated.View>

      <Animated.ScrollView
        showsVerticalScrollIndicator={false}
        removeClippedSubviews
        scrollEventThrottle={1}
        onScroll={motion.onScroll}
        contentContainerStyle={styles.content}
      >
        {/* At least as high as the window, a short page can be scrolled over the banner too. */}
        <View style={[styles.page, { minHeight: window.height }]}>{children}</View>
      </Animated.ScrollView>

      {!hideStickyHeader && (
        <Animated.View
          aria-hidden
          style={[styles.header, { height: headerHeight, opacity: motion.headerOpacity }]}
        >
          <Text {...title} numberOfLines={1} width={window.width * 0.3} textAlign="center">
            {titleText}
          </Text>
        </Animated.View>
      )}
      {backAction && (
        <Touchable
          activeOpacity={0.8}
          position="absolute"
          top={24 + statusBarHeight}
          left={24}
          flexDirection="row"
          alignItems="center"
          gap={4}
          width={64}
          onPress={backAction}
        >
          <FontIcon name={CONSTANT_arrowRight} size={14} color={CONSTANT_white} style={mirrored} />
          <Text {...onPicture} fontSize={14} lineHeight={18}>
            BACK
          </Text>
        </Touchable>
      )}
    </View>
  );
}

// Readable on bright pictures too.
const onPicture = {
  variant: 'semiBold',
  flexShrink: 0,
  color: 'neutral001',
  textShadowColor: CONSTANT_darkOverlayAlpha(0.5),
  textShadowRadius: 6,
} as const;
const title = { ...onPicture, fontSize: 20, lineHeight: 28 };

/**
 * In texts, only the spacer shrinks, because onPicture sets flexShrink to 0. On a phone 320 wide
 * the banner is about 213 high and the block 201. A title of two lines and one small line need 144
 * + 6 + 56 + 6 + 16 = 228, so the spacer gives up about 27.
 */
const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  texts: { position: 'absolute', top: 0, left: 24, right: 24, height: PARALLAX_BANNER_HEIGHT - 12, gap: 6 },
  // Gives way to long texts on a narrow phone, where the banner is low.
  aboveTexts: { flexBasis: 144, flexShrink: 1 },
  content: { paddingTop: PARALLAX_BANNER_HEIGHT },
  page: { backgroundColor: CONSTANT_white },
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: 19,
    backgroundColor: CONSTANT_darkOverlayAlpha(0.8),
    pointerEvents: 'none',
  },
});

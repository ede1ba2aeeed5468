/*
 * Draws a voucher's header: a darkened picture, texts in the middle, document links below them and
 * a ticket-like edge at the bottom. The caller owns the scroll value and feeds it; here it only
 * moves the picture, so that it seems to scroll more slowly than the rest. Each text and link
 * depends on its own data, while the height depends on the status bar alone.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { recordEvent } from '#/foundation/analytics/recordEvent';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';
import { openUrl } from '#/foundation/links/openUrl';
import { TextLink } from '#/ui/common/buttons/TextLink';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import type { PictureSource } from '#/ui/common/images/pictures';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_darkOverlayAlpha } from '#/ui/tokens/colors';
import { CONSTANT_semiCircleShape } from '#/ui/tokens/images';

export interface VoucherHeaderContent {
  image?: PictureSource;
  /** Stands above the title, if there is one. */
  infoText?: string;
  /**
   * Without a title `infoText` is left out too, as it is only the label of it; `children` are
   * still drawn.
   */
  title?: string;
  /** Drawn above `infoText` and the title. */
  children?: ReactNode;
  /**
   * Takes precedence over the note that vouchers are on the way. Without either, the right side
   * stays empty.
   */
  voucherUrl?: string;
  /**
   * An empty box takes this link's place when it is missing, so that the voucher link stays on the
   * right.
   */
  boardingPassLink?: string;
}

interface VoucherParallaxHeaderProps extends VoucherHeaderContent {
  /** The trip is still being booked, so a document that is missing will follow. */
  isBeingBooked: boolean;
  /** How far the screen has scrolled. */
  scroll: Animated.Value;
}

/** The height without the status bar, behind which the header begins. */
export const HEADER_HEIGHT = 214;

/**
 * The size of the half circle. Its height is also that of the bottom strip, and the links keep 8
 * more above it.
 */
const NOTCH = { width: 40, height: 16 };

/** The picture at the top of a voucher, cut out at the bottom like a ticket. */
export function VoucherParallaxHeader({
  image,
  infoText,
  title,
  children,
  voucherUrl,
  boardingPassLink,
  isBeingBooked,
  scroll,
}: VoucherParallaxHeaderProps) {
  const { top } = useEdgeInsets();
  // With a status bar of 44 this is 258. `HEADER_HEIGHT` leaves that part out, so whoever compares
  // it with a scroll offset must do so too.
  const height = HEADER_HEIGHT + top;
  // Moves the picture down by half of what was scrolled: at 100 the header has gone up by 100 and
  // the picture within it down by 50, so it seems to rise by 50. The clamp holds it still outside
  // the range, for instance when the offset turns negative.
  const translateY = scroll.interpolate({
    inputRange: [0, height],
    outputRange: [0, height / 2],
    extrapolate: 'clamp',
  });

  // The order is that of the layers: picture and gradient lie lowest, and the strip comes last to
  // cover them. The hidden overflow cuts off the picture where its shift takes it below the
  // header.
  return (
    <Box height={height} paddingTop={top} overflow="hidden" backgroundColor="primary007">
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateY }] }]}>
        <SmartImage source={image} style={StyleSheet.absoluteFill} />
        <LinearGradient
          colors={[0.35, 0.45, 0.55, 0.75].map(CONSTANT_darkOverlayAlpha) as [string, string]}
          locations={[0.25, 0.5, 0.6, 1]}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>

      <Column flex={1} alignItems="center" justifyContent="center" paddingHorizontal={56}>
        <WidgetBoundary data={title}>
          {children}
          <HeaderLabel>{title && infoText}</HeaderLabel>
          <HeaderTitle>{title}</HeaderTitle>
        </WidgetBoundary>
      </Column>

      <Row justifyContent="space-between" paddingHorizontal={24} paddingBottom={NOTCH.height + 8}>
        {boardingPassLink ? <HeaderLink text="View Boarding Pass" url={boardingPassLink} /> : <Box />}
        {voucherUrl ? (
          <HeaderLink text="View Voucher" url={voucherUrl} />
        ) : (
          isBeingBooked && <Text {...linkText}>Your vouchers are on the way</Text>
        )}
      </Row>

      <Row position="absolute" left={0} right={0} bottom={0} height={NOTCH.height}>
        <Box flex={1} backgroundColor="surface" />
        <SmartImage source={CONSTANT_semiCircleShape} style={NOTCH} />
        <Box flex={1} backgroundColor="surface" />
      </Row>
    </Box>
  );
}

function HeaderLabel({ children }: { children?: string }) {
  return children ? (
    <Text
      variant="semiBold"
      marginTop={4}
      fontSize={13}
      lineHeight={18}
      letterSpacing={1}
      color="textInverse"
    >
      {children}
    </Text>
  ) : null;
}

function HeaderTitle({ children }: { children?: string }) {
  return children ? (
    <Text
      variant="semiBold"
      fontSize={26}
      lineHeight={32}
      numberOfLines={2}
      textAlign="center"
      color="textInverse"
    >
      {children}
    </Text>
  ) : null;
}

/**
 * Serves the voucher and the boarding pass alike; both record the same event.
 */
function HeaderLink({ text, url }: { text: string; url: string }) {
  const open = () => {
    recordEvent(analyticsEvents.voucherHeaderViewVoucherClick);
    openUrl(url);
  };
  return (
    <TextLink {...linkText} onPress={open}>
      {text}
    </TextLink>
  );
}

/**
 * Shared by the links and the note in their place, so the line looks the same either way.
 */
const linkText = { fontSize: 14, lineHeight: 20, color: 'neutral001' } as const;

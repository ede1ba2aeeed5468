/*
 * Draws the bar at the foot of an introduction, with "Back" on the left, the dots of the pages in
 * the middle and "Next" on the right. It keeps no page number of its own: the caller passes the
 * scroll position and what each press does. The scroll position drives the dots and the opacity of
 * "Back", so both follow a finger between two pages.
 */
import { ActivityIndicator, Animated, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { useWindowSize } from '#/platform/display/window';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { PageDots } from '#/ui/common/pages/PageDots';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_white } from '#/ui/tokens/colors';
import { CONSTANT_arrowRight } from '#/ui/tokens/glyphNames';
import { mirrored } from '#/ui/tokens/mirrored';

import type { IntroPage } from './IntroCarousel';

interface IntroActionBarProps {
  /**
   * Just the number of pages is used here, for the dots.
   */
  appIntroData: readonly IntroPage[];
  /** "Back" fades in as the first page is left. */
  hasBackButton?: boolean;
  /** How far the pages are scrolled. */
  scrollX?: Animated.Value;
  clickNextButton?: () => void;
  /** "Next" shows a spinner. */
  isBusy?: boolean;
  /** Undefined on the first page. */
  clickBackButton?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

export function IntroActionBar({
  appIntroData,
  hasBackButton = false,
  scrollX,
  clickNextButton,
  isBusy = false,
  clickBackButton,
  containerStyle,
}: IntroActionBarProps) {
  const { width } = useWindowSize();
  // In a window 400 wide, a scroll of 200 gives an opacity of 0.5, and 400 gives 1. Clamping holds
  // it at 1 on later pages, where it would otherwise go on to 2 and 3. Without `scrollX` it is 0,
  // and "Back" stays invisible.
  const backOpacity =
    scrollX?.interpolate({ inputRange: [0, width], outputRange: [0, 1], extrapolate: 'clamp' }) ?? 0;

  // The left slot is drawn even without a button, since two slots of equal width keep the dots in
  // the middle. An opacity of 0 neither stops presses nor hides the button from screen readers, so
  // `disabled` and `aria-hidden` do that while there is no `clickBackButton`.
  return (
    <Row
      alignItems="center"
      justifyContent="space-between"
      height={56}
      borderRadius={4}
      backgroundColor="brand"
      style={containerStyle}
    >
      <Animated.View aria-hidden={!clickBackButton} style={[styles.slot, { opacity: backOpacity }]}>
        {hasBackButton && (
          <Touchable
            {...styles.button}
            activeOpacity={0.8}
            disabled={!clickBackButton}
            onPress={clickBackButton}
          >
            <FontIcon name={CONSTANT_arrowRight} size={16} color={CONSTANT_white} style={mirrored} />
            <Text variant="semiBold" fontSize={17} color="textInverse">
              Back
            </Text>
          </Touchable>
        )}
      </Animated.View>
      <PageDots count={appIntroData.length} scrollX={scrollX} color={CONSTANT_white} />
      <Box style={styles.slot}>
        <Touchable {...styles.button} activeOpacity={0.8} onPress={clickNextButton}>
          <Text variant="semiBold" fontSize={17} color="textInverse">
            Next
          </Text>
          {isBusy ? (
            <ActivityIndicator size={16} color={CONSTANT_white} />
          ) : (
            <FontIcon name={CONSTANT_arrowRight} size={16} color={CONSTANT_white} />
          )}
        </Touchable>
      </Box>
    </Row>
  );
}

/**
 * `button` is spread into `Touchable` as props and not passed as a style, so it may hold only what
 * `Touchable` takes as props.
 */
const styles = StyleSheet.create({
  slot: { width: 88, height: '100%' },
  button: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
});

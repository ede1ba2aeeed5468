/*
 * Plays a short splash and then offers the ways into the app: planning a holiday, finding bookings
 * or opening saved itineraries. A hook runs the splash and reports two moments, one when the
 * choices may appear and a later one when the splash is to vanish. Between them both are on
 * screen, so the order in which the layers are drawn matters. The choices navigate or open legal
 * pages, and the handlers that report to analytics share one event.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

import { recordEvent } from '#/foundation/analytics/recordEvent';
import { CONSTANT_productUrl } from '#/foundation/config/envConfig';
import { CONSTANT_StarterScreen } from '#/foundation/constants/analyticsEvents';
import { CONSTANT_privacyPolicy, CONSTANT_termsAndConditions } from '#/foundation/constants/appConstants';
import {
  SCREEN_APP_LOGIN,
  SCREEN_PRE_TRIP_INTRO,
  SCREEN_SAVED_ITINERARIES,
} from '#/foundation/constants/routeNames';
import { CONSTANT_starterScreenText } from '#/foundation/constants/uiTexts';
import { openUrl } from '#/foundation/links/openUrl';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { hasNativeAnimation } from '#/platform/display/nativeAnimation';
import { Picture } from '#/platform/media/Picture';
import { ActionButton } from '#/ui/common/buttons/ActionButton';
import { TextLink } from '#/ui/common/buttons/TextLink';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_firstColor, CONSTANT_firstColorAlpha, CONSTANT_shade1 } from '#/ui/tokens/colors';
import { CONSTANT_qlmLogoBlack } from '#/ui/tokens/images';

import { SplashAnimationView } from './SplashAnimationView';
import { StarterTopImageSlide } from './StarterTopImageSlide';

/** In milliseconds. What there is to choose comes in while the animation still runs. */
const BOOT_TIME = 350;
/**
 * Must stay below BOOT_TIME for the two to overlap. With 220 of 350 ms, the choices come in at
 * about 63% of the linear animation and share the screen with it for 130 ms.
 */
const CHOICES_AFTER = 220;

const { event, click } = CONSTANT_StarterScreen;
/**
 * All clicks go out under the same event name; only the click value tells them apart.
 */
const recordClick = (value: string) => recordEvent(event, { click: value });

/** The ways into the app. Only links lead here. */
export function StarterScreen({ navigation }: ScreenProps) {
  // Later siblings lie on top: the sliding picture is under the splash and the choices are above
  // it. After booting, the splash stays mounted with opacity 0, and as it lets touches through it
  // blocks nothing.
  const { progress, isBooting, hasChoices } = useBootAnimation();
  return (
    <Screen edges={[]}>
      {hasChoices && <StarterTopImageSlide />}
      <SplashAnimationView animationProgress={progress} opacity={isBooting ? 1 : 0} />
      {hasChoices && <Choices navigate={navigation.navigate} />}
    </Screen>
  );
}

function useBootAnimation() {
  // The initializer function creates the Animated.Value once; a new one on each render would
  // restart the effect below.
  const [progress] = useState(() => new Animated.Value(0));
  const [isBooting, setIsBooting] = useState(true);
  const [hasChoices, setHasChoices] = useState(false);

  // The animation and the timer start together on mount. Since progress keeps its identity, the
  // effect doesn't run again on re-renders.
  useEffect(() => {
    const animation = Animated.timing(progress, {
      toValue: 1,
      duration: BOOT_TIME,
      easing: Easing.linear,
      useNativeDriver: hasNativeAnimation,
    });
    // The callback runs when the animation ends, whether completed or stopped, so the splash is
    // hidden either way.
    animation.start(() => setIsBooting(false));
    const timer = setTimeout(() => setHasChoices(true), CHOICES_AFTER);
    // Leaving within the first 220 ms cancels the timer, so no state is set after unmounting.
    return () => clearTimeout(timer);
  }, [progress]);

  return { progress, isBooting, hasChoices };
}

/**
 * Mounted only once the choices are due. It gets just the navigate function, not the whole
 * navigation object.
 */
function Choices({ navigate }: { navigate: ScreenProps['navigation']['navigate'] }) {
  const { bottom } = useEdgeInsets();

  const planHoliday = () => {
    recordClick(click.planVacation);
    navigate(SCREEN_PRE_TRIP_INTRO);
  };
  // Opens the same login as the saved itineraries link, but without a resetTarget, which that link
  // sets to the itineraries screen.
  const findBookings = () => {
    navigate(SCREEN_APP_LOGIN);
    recordClick(click.findBooking);
  };
  const openTerms = () => {
    // The parts are joined as they are, so any slash between them must come from the constants.
    openUrl(CONSTANT_productUrl + CONSTANT_termsAndConditions);
    recordClick(click.termsAndConditions);
  };
  const openPrivacy = () => {
    openUrl(CONSTANT_productUrl + CONSTANT_privacyPolicy);
    recordClick(click.privacyPolicy);
  };

  // The column fills the screen and centres its content. The terms add the bottom inset to their
  // own distance: an inset of 34 puts them 58 above the edge.
  return (
    <Column style={StyleSheet.absoluteFill} alignItems="center" justifyContent="center" gap={16}>
      <Picture
        source={CONSTANT_qlmLogoBlack}
        contentFit="contain"
        accessibilityLabel="Quilmora"
        style={{ width: 200, height: 62 }}
      />
      <ActionButton
        text={CONSTANT_starterScreenText.exploreButton}
        textColor="white"
        color={CONSTANT_firstColor}
        underlayColor={CONSTANT_firstColorAlpha(0.7)}
        action={planHoliday}
        containerStyle={styles.button}
        textStyle={styles.buttonText}
      />
      <ActionButton
        text={CONSTANT_starterScreenText.mainButton}
        textColor={CONSTANT_shade1}
        color="white"
        hasBorder
        action={findBookings}
        containerStyle={styles.button}
        textStyle={styles.buttonText}
      />
      <Text fontSize={13} color="textMuted">
        {'or, check '}
        <TextLink
          variant="semiBold"
          fontSize={14}
          onPress={() => navigate(SCREEN_APP_LOGIN, { resetTarget: SCREEN_SAVED_ITINERARIES })}
        >
          saved itineraries
        </TextLink>
      </Text>
      <Text
        fontSize={10}
        lineHeight={16}
        textAlign="center"
        color="textMuted"
        style={[styles.terms, { bottom: bottom + 24 }]}
      >
        {'By using Quilmora app you agree to our '}
        <TextLink variant="semiBold" color="neutral005" onPress={openTerms}>
          Terms and Conditions
        </TextLink>
        {' and all your data will be protected by our '}
        <TextLink variant="semiBold" color="neutral005" onPress={openPrivacy}>
          Privacy Policy
        </TextLink>
      </Text>
    </Column>
  );
}

/**
 * The terms are positioned absolutely, so they take no part in the centring of the logo and
 * buttons.
 */
const styles = StyleSheet.create({
  button: { width: 220, height: 48 },
  buttonText: { fontSize: 18 },
  terms: { position: 'absolute', right: 48, left: 48 },
});

import { use, useEffect, useState, type PropsWithChildren } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { logError } from '#/foundation/logging/logError';
import { navigationDispatcher } from '#/foundation/navigation/navigationService';
import { resetToExploreTab } from '#/foundation/navigation/resetActions';
import { hasNativeAnimation } from '#/platform/display/nativeAnimation';
import { useWindowSize } from '#/platform/display/window';
import { Animation } from '#/ui/animations/Animation';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_visaSuccessAnimation } from '#/ui/tokens/animations';

import type { AppLoginProps } from './AppLoginScreen';
import { leaveLogin } from './leaveLogin';
import { LoginContext } from './LoginContext';
import { removeFromStack } from '#/foundation/navigation/removeFromStack';

/** Welcomes a user who has just signed in, until the next screen is ready. */
export function PostLoginView({ navigation, route }: AppLoginProps) {
  const { isNewUser } = use(LoginContext);
  const [progress, setProgress] = useState(0);

  // Only the first drawing matters: the user signs in once.
  const [leave] = useState(() => () => leaveLogin({ navigation, route, isNewUser, onProgress: setProgress }));
  useEffect(() => {
    leave().catch((error: unknown) => {
      logError(error);
      navigationDispatcher(resetToExploreTab());
    });
  }, [leave]);

  // Whoever comes back from the next screen is past the sign-in.
  useEffect(
    () => navigation.addListener('blur', () => removeFromStack(navigation, ({ key }) => key === route.key)),
    [navigation, route.key],
  );

  return (
    <SlideIn>
      <Text
        role="heading"
        variant="semiBold"
        fontSize={26}
        lineHeight={34}
        textAlign="center"
        color="textPrimary"
      >
        {'Wohoo! \nGet ready to plan your next trip'}
      </Text>
      <Text fontSize={16} lineHeight={22} marginTop={12} textAlign="center" color="textSecondary">
        {'Handcrafting personalised travel \nrecommendations for you'}
      </Text>
      <ProgressBar progress={progress} />
      <Box width={160} height={160} marginTop={24}>
        <Animation source={CONSTANT_visaSuccessAnimation} autoPlay />
      </Box>
    </SlideIn>
  );
}

function ProgressBar({ progress }: { progress: number }) {
  return (
    <Box
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={progress * 100}
      width={72}
      height={4}
      marginTop={24}
      borderRadius={2}
      backgroundColor="brandTint"
      overflow="hidden"
    >
      <Box width={`${progress * 100}%`} height="100%" borderRadius={2} backgroundColor="brand" />
    </Box>
  );
}

function SlideIn({ children }: PropsWithChildren) {
  const { width } = useWindowSize();
  const [presence] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(presence, { toValue: 1, duration: 1250, useNativeDriver: hasNativeAnimation }).start();
  }, [presence]);

  const translateX = presence.interpolate({ inputRange: [0, 1], outputRange: [width, 0] });
  return (
    <Animated.View style={[styles.page, { opacity: presence, transform: [{ translateX }] }]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
});

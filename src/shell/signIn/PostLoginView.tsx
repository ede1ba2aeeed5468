/*
 * Shows a welcome with a progress bar while `leaveLogin` runs. That call starts after the first
 * render and reports back through `setProgress`, which redraws the bar. If it fails, the error is
 * logged and the user is sent to the explore tab.
 */
import { use, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { logError } from '#/foundation/logging/logError';
import { navigationDispatcher } from '#/foundation/navigation/navigationService';
import { resetToExploreTab } from '#/foundation/navigation/resetActions';
import { useWindowSize } from '#/platform/display/window';
import { Animation } from '#/ui/animations/Animation';
import { Entrance } from '#/ui/motion/Entrance';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_visaSuccessAnimation } from '#/ui/tokens/animations';

import type { AppLoginProps } from './AppLoginScreen';
import { leaveLogin } from './leaveLogin';
import { LoginContext } from './LoginContext';

/** Welcomes a user who has just signed in, until the next screen is ready. */
export function PostLoginView({ navigation, route }: AppLoginProps) {
  const { isNewUser } = use(LoginContext);
  const { width } = useWindowSize();
  const [progress, setProgress] = useState(0);

  // Kept from the first render, because the user must be led on only once.
  const [leave] = useState(() => () => leaveLogin({ navigation, route, isNewUser, onProgress: setProgress }));
  // `leave` keeps its identity, so the renders caused by each progress report don't start it
  // again. It also keeps the `isNewUser` and `route` of the first render; later changes to them
  // don't reach it.
  useEffect(() => {
    // Without this fallback a rejected promise would leave the user on the welcome, which has no
    // button to get away.
    leave().catch((error: unknown) => {
      logError(error);
      navigationDispatcher(resetToExploreTab());
    });
  }, [leave]);

  return (
    <Entrance motion="fromRight" distance={width} duration={1250} style={styles.page}>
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
    </Entrance>
  );
}

/**
 * Takes progress as a fraction of one: 0.25 is announced as 25 and fills 18 of the 72 units of
 * width.
 */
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

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
});

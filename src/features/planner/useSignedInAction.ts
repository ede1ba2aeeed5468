/*
 * Wraps a step's action so that it runs at once for a signed-in traveller and after the login
 * screen for a guest. It returns a function that starts the action and a flag that tells whether
 * it is running.
 */
import { CommonActions } from '@react-navigation/native';

import { useSubmit } from '#/foundation/api/useSubmit';
import { SCREEN_APP_LOGIN } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { isLoggedIn } from '#/foundation/session/sessionCredential';
import { rootStore } from '#/stores/rootStore';

/** Runs `action` on the step, where a guest comes back to after signing in. Presses meanwhile are ignored. */
export function useSignedInAction({ navigation, route }: ScreenProps, action: () => Promise<void>) {
  const [run, isRunning] = useSubmit(action);

  // Handed to the login screen as its callback. The step is brought to the front first, so the
  // action runs there.
  function comeBackAndRun() {
    navigation.dispatch(CommonActions.navigate(route.name));
    void run();
  }

  async function start() {
    if (await isLoggedIn()) return run();

    navigation.navigate(SCREEN_APP_LOGIN, {
      selectPreferredLanguage: true,
      regionCode: rootStore.pdgStore.selectedValue.region,
      passThrough: { callback: comeBackAndRun },
    });
  }

  return [start, isRunning] as const;
}

import { useNavigation } from '@react-navigation/native';

import { recordEvent } from '#/foundation/analytics/recordEvent';
import { SCREEN_APP_LOGIN } from '#/foundation/constants/routeNames';
import type { Navigation } from '#/foundation/navigation/ScreenProps';

import { useGcmContext } from './gcmFlow';
import type { StepParams } from './GCMParams';
import type { GCMState } from './GCMState';

/** Returns a function that completes a step. Without `eventAttributes` it records no event. */
export function useCompleteStep({ cta, nextScreen, eventName, loginScreenParams }: StepParams = {}) {
  const navigation = useNavigation<Navigation>();
  const [, { choose }] = useGcmContext();

  return function completeStep(choice: Partial<GCMState>, eventAttributes?: object) {
    // A second tap can land while the step slides away.
    if (!navigation.isFocused()) return;

    const state = choose(choice);
    cta?.(state);
    if (nextScreen === SCREEN_APP_LOGIN) navigation.navigate(nextScreen, loginScreenParams);
    else if (nextScreen) navigation.navigate(nextScreen);
    if (eventName && eventAttributes) recordEvent(eventName, eventAttributes);
  };
}

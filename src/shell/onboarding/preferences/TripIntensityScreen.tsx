/*
 * Asks how full a holiday should be and leads on to the budget question. The selection stays in
 * local state until Continue writes it to the travel profile store. Skip leaves the profile alone
 * and records the skipped route instead, but goes to the same next screen.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { SCREEN_BUDGET_PREFERENCES, SCREEN_TRIP_INTENSITY } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { skipQuestion } from '#/shell/onboarding/skipQuestion';
import { rootStore } from '#/stores/rootStore';
import type { AnimationSource } from '#/ui/animations/AnimationSource';
import { formatEnumLabel } from '#/ui/common/utils/formatEnumLabel';
import {
  CONSTANT_laidBackIntensityAnimation,
  CONSTANT_moderateIntensityAnimation,
  CONSTANT_packedIntensityAnimation,
} from '#/ui/tokens/animations';

import { SingleChoicePage } from './SingleChoicePage';

/**
 * Any value not listed, such as the packed one, gets the packed animation through the fallback
 * below.
 */
const animations: Readonly<Record<string, AnimationSource>> = {
  LAID_BACK: CONSTANT_laidBackIntensityAnimation,
  MODERATE: CONSTANT_moderateIntensityAnimation,
};

/** How much is to happen on a holiday. */
export const TripIntensityScreen = observer(function TripIntensityScreen({ navigation }: ScreenProps) {
  const { travelProfileStore, welcomeStateStore } = rootStore;
  // Preselected, so Continue without a press saves LAID_BACK.
  const [intensity, setIntensity] = useState('LAID_BACK');

  // The patch runs in the background. The profile is updated before navigating, so the store holds
  // this answer when the budget screen opens.
  const save = () => {
    void welcomeStateStore.patchWelcomeState('seenTripIntensity', true);
    travelProfileStore.updateTravelProfileData({ tripIntensity: intensity });
    navigation.navigate(SCREEN_BUDGET_PREFERENCES);
  };

  // The preselected value is dropped here: nothing is written to tripIntensity.
  const skip = () => {
    skipQuestion(SCREEN_TRIP_INTENSITY);
    navigation.navigate(SCREEN_BUDGET_PREFERENCES);
  };

  return (
    <SingleChoicePage
      title="How do you like your holidays?"
      description="A relaxing getway, an adventure-packed trip, or somewhere in between?"
      animation={animations[intensity] ?? CONSTANT_packedIntensityAnimation}
      choices={travelProfileStore.tripIntensityOptions.map((value) => ({
        value,
        label: formatEnumLabel(value),
      }))}
      chosen={intensity}
      onChoose={setIntensity}
      onContinue={save}
      onSkip={skip}
      onBack={navigation.goBack}
    />
  );
});

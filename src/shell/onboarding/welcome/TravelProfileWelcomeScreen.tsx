/*
 * Opens the travel questions and loads the choices that they offer. The intro's button opens a
 * sheet, whose two answers both lead to the country picker, while Skip ends the questions
 * altogether. Loading starts on mount and runs beside all this, so the user can move on before it
 * is done.
 */
import { useEffect, useRef } from 'react';

import {
  SCREEN_TRAVEL_COUNTRY_PICKER,
  SCREEN_TRAVEL_PROFILE_WELCOME,
} from '#/foundation/constants/routeNames';
import { CONSTANT_travelProfileFailureText } from '#/foundation/constants/uiTexts';
import { navigationDispatcher } from '#/foundation/navigation/navigationService';
import { resetToExploreTab } from '#/foundation/navigation/resetActions';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { showAlert } from '#/foundation/utils/showAlert';
import { skipQuestion } from '#/shell/onboarding/skipQuestion';
import { QuestionPage } from '#/shell/onboarding/widgets/QuestionPage';
import { rootStore } from '#/stores/rootStore';
import { ISnapPointsEnum, type ActionSheetHandle } from '#/ui/common/modals/InteractableActionSheet';

import { FirstHolidaySheet } from './FirstHolidaySheet';
import { TravelProfileIntro } from './TravelProfileIntro';

/** The first of the questions about how the user likes to travel. Only links lead here. */
export function TravelProfileWelcomeScreen({ navigation }: ScreenProps) {
  const sheet = useRef<ActionSheetHandle>(null);
  // The void makes the effect return undefined; React would take a returned value for a cleanup
  // function.
  useEffect(() => void loadChoices(), []);

  // The answer is both stored and passed on as isPositive, so the picker gets it as a route
  // parameter.
  const answer = (isFirstHoliday: boolean) => {
    rootStore.travelProfileStore.updateTravelProfileData({ firstTimeTraveller: isFirstHoliday });
    void rootStore.welcomeStateStore.patchWelcomeState('seenWelcomeScreen', true);
    navigation.navigate(SCREEN_TRAVEL_COUNTRY_PICKER, { isPositive: isFirstHoliday });
  };

  // Records the skip, then resets the navigation, so this screen doesn't stay behind the explore
  // tab.
  const skip = () => {
    skipQuestion(SCREEN_TRAVEL_PROFILE_WELCOME);
    navigationDispatcher(resetToExploreTab());
  };

  return (
    <QuestionPage onSkip={skip}>
      <TravelProfileIntro onClickContinue={() => sheet.current?.snapTo({ index: ISnapPointsEnum.open })} />
      <FirstHolidaySheet
        actionSheetRef={sheet}
        positiveAction={() => answer(true)}
        negativeAction={() => answer(false)}
      />
    </QuestionPage>
  );
}

/** What this question and the next ones offer. Those that can't be loaded offer what was loaded last. */
async function loadChoices(): Promise<void> {
  const { travelProfileStore } = rootStore;
  // The loads run side by side, and the check waits for the slowest. A load reports failure by
  // resolving to false; a rejection would end the wait and bypass the alert.
  const hasLoaded = await Promise.all([
    travelProfileStore.loadCountriesList(),
    travelProfileStore.loadMaritalStatusOptionImages(),
    travelProfileStore.loadTravelProfileOptions(),
  ]);
  const { header, message } = CONSTANT_travelProfileFailureText;
  // One alert covers all three loads: [false, true, false] shows it once.
  if (hasLoaded.includes(false)) showAlert(header, message);
}

/*
 * Asks for the trip budget, stores the answer and then leaves the questions. The chosen value
 * lives in local state until Continue copies it into the travel profile store; Skip writes only
 * the skip mark. Both ways end in one function that checks the login and picks the next screen.
 * The options come from the store, while this code supplies their labels and animations, keyed by
 * the same option values.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { SCREEN_APP_LOGIN, SCREEN_BUDGET_PREFERENCES } from '#/foundation/constants/routeNames';
import { logError } from '#/foundation/logging/logError';
import { navigationDispatcher } from '#/foundation/navigation/navigationService';
import { FROM_WELCOME_FLOW, resetToExploreTab } from '#/foundation/navigation/resetActions';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { isLoggedIn } from '#/foundation/session/sessionCredential';
import { skipQuestion } from '#/shell/onboarding/skipQuestion';
import { rootStore } from '#/stores/rootStore';
import type { AnimationSource } from '#/ui/animations/AnimationSource';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import {
  CONSTANT_dealHunterAnimation,
  CONSTANT_flexibleAnimation,
  CONSTANT_midRangeAnimation,
} from '#/ui/tokens/animations';
import { CONSTANT_ZESTImageUrl } from '#/ui/tokens/images';

import { SingleChoicePage } from './SingleChoicePage';

/**
 * Keys are the option values the store offers and the profile saves; only the label is shown. A
 * value without an entry here still gets a pill, but with an empty label, so a new option needs a
 * line here too.
 */
export const budgetPreferenceLabelValueMap: Readonly<Record<string, string>> = {
  DEAL_HUNTER: 'Modest',
  VALUE_FOR_MONEY: 'Mid-range',
  FLEXIBLE: 'Indulgent',
};

/**
 * FLEXIBLE has no entry on purpose of the lookup below: it, like any unlisted value, falls through
 * to the flexible animation.
 */
const animations: Readonly<Record<string, AnimationSource>> = {
  DEAL_HUNTER: CONSTANT_dealHunterAnimation,
  VALUE_FOR_MONEY: CONSTANT_midRangeAnimation,
};

/** What a holiday may cost. It is the last of the questions. */
export const BudgetPreferencesScreen = observer(function BudgetPreferencesScreen({
  navigation,
}: ScreenProps) {
  const { deviceLocaleStore, travelProfileStore, welcomeStateStore } = rootStore;
  // One answer is preselected, so pressing Continue straight away saves DEAL_HUNTER.
  const [budget, setBudget] = useState('DEAL_HUNTER');

  const save = () => {
    // Not awaited: the next screen doesn't wait for the welcome state to be patched.
    void welcomeStateStore.patchWelcomeState('seenBudgetPreferences', true);
    travelProfileStore.updateTravelProfileData({ tripBudget: budget });
    void finish();
  };

  const skip = () => {
    skipQuestion(SCREEN_BUDGET_PREFERENCES);
    void finish();
  };

  // Shared by save and skip, so a guest is sent to the login whether or not the question was
  // answered.
  async function finish() {
    // A failed check is logged and counts as logged in, so the user lands on the explore tab and
    // isn't held up by a login.
    const isKnown = await isLoggedIn().catch((error: unknown) => {
      logError(error);
      return true;
    });
    if (isKnown) navigationDispatcher(resetToExploreTab({ source: 'TravelProfileFlow' }));
    else navigation.navigate(SCREEN_APP_LOGIN, FROM_WELCOME_FLOW);
  }

  return (
    <SingleChoicePage
      title="What’s your budget preference?"
      description="This will allow us to offer you the best suited travel plans for your holiday."
      animation={animations[budget] ?? CONSTANT_flexibleAnimation}
      choices={travelProfileStore.budgetRangeOptions.map((value) => ({
        value,
        label: budgetPreferenceLabelValueMap[value] ?? '',
      }))}
      chosen={budget}
      onChoose={setBudget}
      note={deviceLocaleStore.deviceLocale === 'in' && <InstalmentNote />}
      onContinue={save}
      onSkip={skip}
      onBack={navigation.goBack}
    />
  );
});

/**
 * Shown only when the device locale is 'in'; for other locales the note is false, which React
 * draws as nothing.
 */
function InstalmentNote() {
  return (
    <Row alignItems="center" justifyContent="center" gap={6} marginHorizontal={32} marginBottom={8}>
      <Text fontSize={12} lineHeight={15} color="textMuted">
        Avail easy No Cost EMIs with
      </Text>
      <SmartImage
        source={{ uri: CONSTANT_ZESTImageUrl }}
        resizeMode="contain"
        style={{ width: 68, height: 22 }}
      />
    </Row>
  );
}

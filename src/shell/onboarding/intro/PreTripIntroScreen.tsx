import { SCREEN_PRETRIP_HOME_TABS } from '#/foundation/constants/routeNames';
import { logError } from '#/foundation/logging/logError';
import { FROM_WELCOME_FLOW } from '#/foundation/navigation/resetActions';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useWindowSize } from '#/platform/display/window';
import { writeItem } from '#/platform/storage/storage';
import { PRE_TRIP_INTRO_ITEM } from '#/shell/launch/launchRouting';
import { rootStore } from '#/stores/rootStore';
import { IntroCarousel, type IntroPage } from '#/ui/common/intro/IntroCarousel';
import {
  CONSTANT_customize_value_prop,
  CONSTANT_rewards_value_prop,
  CONSTANT_umbrella_animation,
} from '#/ui/tokens/animations';

const pages: readonly IntroPage[] = [
  {
    title: 'Your Trip. Your Way.',
    description: 'Create & customise your vacation based on your interests.',
    animation: CONSTANT_customize_value_prop,
  },
  {
    title: 'Load your pockets',
    description: 'Travel & earn QLM Coins, along with the best deals & offers.',
    animation: CONSTANT_rewards_value_prop,
  },
  {
    title: 'Get used to feeling special',
    description: 'Enjoy hassle-free vacations with the best customer service.',
    animation: CONSTANT_umbrella_animation,
  },
];

/** Says once, to whoever has just installed the app, what it is good for. */
export function PreTripIntroScreen({ navigation }: ScreenProps) {
  const { height } = useWindowSize();

  async function finish() {
    try {
      await writeItem(PRE_TRIP_INTRO_ITEM, 'true');
    } catch (error) {
      logError(error);
      return;
    }
    rootStore.appOverlayStore.onWelcomeStoriesModalOpen('NEW_USER');
    // Nobody wants to come back here.
    navigation.replace(SCREEN_PRETRIP_HOME_TABS, FROM_WELCOME_FLOW);
  }

  return (
    <IntroCarousel
      preTripIntro
      introData={pages}
      nextScreen={() => void finish()}
      coverImageContainerStyle={{ height: height * 0.85 }}
      titleTextStyle={{ fontSize: 22, lineHeight: 26 }}
      descriptionTextStyle={{ fontSize: 18, lineHeight: 24, textAlign: 'center', maxWidth: 282 }}
    />
  );
}

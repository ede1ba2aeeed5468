/*
 * Loads the trip's visas and shows a welcome with one button, which starts the process or leads to
 * support. A load that finds the process already begun and a successful start both end in
 * `leaveFor`, which swaps this screen for the next one. The details come from the store, while the
 * hook supplies the state of the load around them.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView } from 'react-native';

import { isFilled } from '#/features/visa/isFilled';
import { recordVisaClick } from '#/features/visa/recordVisaClick';
import { useLoad } from '#/foundation/api/useLoad';
import { useSubmit } from '#/foundation/api/useSubmit';
import {
  SCREEN_SUPPORT_CENTER,
  SCREEN_VISA_SELECTOR,
  SCREEN_VISA_STATUS,
} from '#/foundation/constants/routeNames';
import { CONSTANT_visaScreenText } from '#/foundation/constants/uiTexts';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { untilFocused } from '#/foundation/navigation/untilFocused';
import { toastBottom } from '#/foundation/utils/toasts';
import { useWindowSize } from '#/platform/display/window';
import { Picture } from '#/platform/media/Picture';
import type { VisaListEntry } from '#/stores/records/Visa';
import { rootStore } from '#/stores/rootStore';
import { ActionButton } from '#/ui/common/buttons/ActionButton';
import { renderStackHeader } from '#/ui/common/headers/renderStackHeader';
import { Loaded } from '#/ui/screen/Loaded';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_white } from '#/ui/tokens/colors';

import { loadVisaHome } from './loadVisaHome';
import { VisaWelcomeMessage } from './VisaWelcomeMessage';

/** Welcomes the traveller to the visa process and starts it. A trip without a visa is sent to the help desk. */
export const VisaScreen = observer(function VisaScreen({ navigation }: ScreenProps<'Visa'>) {
  const { visaStore } = rootStore;
  const { homeScreenDetails, isVisaAvailable } = visaStore;
  const { height } = useWindowSize();

  // One visa leads straight to its status and any other number to the selector: ["A"] opens A,
  // while ["A", "B"] and an empty list open the selector. Replacing this screen keeps it out of
  // the back stack. If it stayed there, going back would land on a welcome to a process that has
  // already begun.
  async function leaveFor([first, ...others]: readonly VisaListEntry[]) {
    // The reply may come while another screen lies on top, so the replacement waits until this one
    // has focus.
    await untilFocused(navigation);
    if (first && others.length === 0) navigation.replace(SCREEN_VISA_STATUS, { visaId: first.visaId });
    else navigation.replace(SCREEN_VISA_SELECTOR);
  }

  // The callback reads the flags from the store again, because those taken out above belong to a
  // render that may be older than the reply.
  const load = useLoad(loadVisaHome, [], {
    // The process may have begun elsewhere, and then the reply holds no welcome.
    onSuccess: () =>
      visaStore.isVisaAvailable && visaStore.isVisaInitialized && void leaveFor(visaStore.visaList),
  });

  // The click is recorded first, so it counts whether the press starts the process, leads to
  // support or fails.
  const [startVisa, isStarting] = useSubmit(async () => {
    recordVisaClick('initializeVisa');
    if (!isVisaAvailable) return navigation.navigate(SCREEN_SUPPORT_CENTER);
    // An empty list counts as a failure. The toast is shown and the welcome stays, so the button
    // can be pressed again.
    const visas = await visaStore.initiateVisa();
    if (visas.length > 0) await leaveFor(visas);
    else toastBottom(CONSTANT_visaScreenText.failedToLoadVisaData);
  });

  return (
    <Screen
      header={renderStackHeader({ headerText: 'Visa', leftAction: () => navigation.goBack() })}
      edges={['top']}
    >
      <Loaded load={{ ...load, data: homeScreenDetails }} isEmpty={(details) => !isFilled(details)}>
        {({ coverImage, title, body, totalPax, departureDate }) => (
          <ScrollView contentContainerStyle={{ flexGrow: 1, alignItems: 'center', gap: 40, paddingTop: 48 }}>
            <VisaWelcomeMessage name={title} message={body} numOfPax={totalPax} date={departureDate} />
            <ActionButton
              text={isVisaAvailable ? "Let's get started" : 'Visit Help Desk'}
              textColor={CONSTANT_white}
              textStyle={{ fontSize: 16 }}
              containerStyle={{ width: 200, height: 56 }}
              disabled={isStarting}
              action={() => void startVisa()}
            />
            <Picture
              source={coverImage}
              accessibilityLabel=""
              style={{ flexGrow: 1, width: '100%', maxHeight: height / 2, marginTop: 'auto' }}
            />
          </ScrollView>
        )}
      </Loaded>
    </Screen>
  );
});

/*
 * Shows the help desk from what the support store holds and has the store load anew behind it. The
 * topics, the bar of conversations and the spinner are all read from the store, so this observer
 * renders again as the loads fill it. The trip is the one selected in the store, not one from the
 * route's params.
 */
import { observer } from 'mobx-react-lite';

import { useStoreLoad } from '#/features/support/useStoreLoad';
import { CONSTANT_defaultSupportType } from '#/foundation/constants/appConstants';
import { SCREEN_CONTACT_US, SCREEN_FAQ, SCREEN_YOUR_TICKETS } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { wait } from '#/foundation/utils/wait';
import { rememberTrip } from '#/stores/machinery/trips';
import { rootStore } from '#/stores/rootStore';
import { renderStackHeader } from '#/ui/common/headers/renderStackHeader';
import { goBackToParentScreen, withParentScreenBack } from '#/ui/common/headers/withParentScreenBack';
import { Screen } from '#/ui/screen/Screen';

import { HelpDeskView } from './HelpDeskView';
import { MessageUsTile } from './MessageUsTile';

/** What is stored shows at once, so the requests can wait until the screen has slid in. */
const LOAD_DELAY = 1000;

async function loadHelpDesk() {
  const { supportStore } = rootStore;
  // Has to be taken before the wait: another trip may be selected by the end of it, and both loads
  // below run through `inItsTrip`.
  const inItsTrip = rememberTrip();
  await wait(LOAD_DELAY);
  // Not awaited, so the topics neither wait for the conversations nor fail with them. The caller
  // gets the promise of the FAQs alone.
  void inItsTrip(supportStore.loadConversation);
  return inItsTrip(supportStore.loadFaqDetails);
}

export const SupportCenterScreen = withParentScreenBack(
  observer(function SupportCenterScreen({ navigation, route }: ScreenProps<'SupportCenter'>) {
    const { supportStore } = rootStore;
    const itineraryId = rootStore.itineraries.selectedItineraryId;
    const topics = Object.keys(supportStore.faqDetails).map((title) => ({
      title,
      action: () => navigation.navigate(SCREEN_FAQ, { title, itineraryId }),
    }));
    // The topics in the store are passed along with the load, so they needn't wait for it. The
    // trip is the dependency of the load.
    const faqSections = useStoreLoad(topics, loadHelpDesk, [itineraryId]);
    const hasConversations = supportStore.getConversationsByItineraryId(itineraryId).length > 0;
    // Needs no `ctaText`, since the bold look has no pill.
    const conversationsBar = {
      text: 'Your Conversations',
      isTitleBold: true,
      ctaAction: () => navigation.navigate(SCREEN_YOUR_TICKETS),
    };

    // A pull refreshes the conversations alone, and the spinner follows their flag; the FAQs
    // aren't loaded again by it.
    return (
      <Screen
        header={renderStackHeader({
          headerText: 'Help Desk',
          leftAction: () => goBackToParentScreen({ navigation, route }),
        })}
        footer={
          <MessageUsTile
            contactAction={() =>
              navigation.navigate(SCREEN_CONTACT_US, { type: CONSTANT_defaultSupportType })
            }
          />
        }
      >
        <HelpDeskView
          faqSections={faqSections}
          topBar={hasConversations ? conversationsBar : undefined}
          selectedItineraryId={itineraryId}
          refreshing={supportStore.isConversationLoading}
          onRefresh={() => void supportStore.loadConversation()}
        />
      </Screen>
    );
  }),
);

/*
 * Lists the answers that the support store holds for the topic in the route's params, with a
 * footer that leads to the chat. It starts no load itself, but as an observer it renders again
 * when the entries it has read change.
 */
import { observer } from 'mobx-react-lite';

import { MessageUsTile } from '#/features/support/helpDesk/MessageUsTile';
import { CONSTANT_defaultSupportType } from '#/foundation/constants/appConstants';
import { SCREEN_PELMAR_CHAT } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { rootStore } from '#/stores/rootStore';
import { renderStackHeader } from '#/ui/common/headers/renderStackHeader';
import { Screen } from '#/ui/screen/Screen';

import { FaqAccordionList, toFaqSection } from './FaqAccordionList';

/** The answers of one topic of the help desk. */
export const FaqScreen = observer(function FaqScreen({ navigation, route }: ScreenProps<'FAQ'>) {
  // Without a title, the default support type serves as the header, as the topic to look up and as
  // the type of the ticket.
  const { title = CONSTANT_defaultSupportType, itineraryId, disableMessaging } = route.params ?? {};
  const raiseTicket = () => navigateTo(SCREEN_PELMAR_CHAT, { type: title, itineraryId });

  // `disableMessaging` takes the footer away, and with it this screen's way to the chat.
  return (
    <Screen
      header={renderStackHeader({ headerText: title, leftAction: () => navigation.goBack() })}
      footer={!disableMessaging && <MessageUsTile contactAction={raiseTicket} />}
      backgroundColor="surfaceMuted"
    >
      <FaqAccordionList faqSections={rootStore.supportStore.getFaqByType(title).map(toFaqSection)} />
    </Screen>
  );
});

import { observer } from 'mobx-react-lite';

import { MessageUsTile } from '#/features/support/helpDesk/MessageUsTile';
import { useStoreLoad } from '#/features/support/useStoreLoad';
import { CONSTANT_defaultSupportType } from '#/foundation/constants/appConstants';
import { SCREEN_CONTACT_US, SCREEN_TICKETS_CONVERSATION } from '#/foundation/constants/routeNames';
import { navigateTo } from '#/foundation/navigation/navigationService';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { readRecords } from '#/foundation/utils/readRecords';
import type { HelpDeskConversation } from '#/stores/records/Support';
import { rootStore } from '#/stores/rootStore';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { renderStackHeader } from '#/ui/common/headers/renderStackHeader';
import { RefreshScrollView } from '#/ui/common/loaders/RefreshScrollView';
import { Loaded } from '#/ui/screen/Loaded';
import { Screen } from '#/ui/screen/Screen';

import { BadgeSectionTitle } from './BadgeSectionTitle';
import { formatMessageTime } from './formatMessageTime';
import { TicketSummaryRow } from './TicketSummaryRow';

export const YourTicketsScreen = observer(function YourTicketsScreen({ navigation }: ScreenProps) {
  const { supportStore } = rootStore;
  const itineraryId = rootStore.itineraries.selectedItineraryId;
  const held = readRecords(supportStore.getConversationsByItineraryId(itineraryId));
  const load = useStoreLoad(held, supportStore.loadConversation, [itineraryId]);

  return (
    <Screen
      header={renderStackHeader({ headerText: 'Your Tickets', leftAction: () => navigation.goBack() })}
      footer={
        <MessageUsTile
          contactText="Would you like to start a new conversation?"
          contactAction={() => navigation.navigate(SCREEN_CONTACT_US, { type: CONSTANT_defaultSupportType })}
        />
      }
    >
      <BadgeSectionTitle title="Your conversations" />
      <Loaded load={load}>
        {(conversations) => (
          <RefreshScrollView
            scrollComponent="FlatList"
            data={conversations}
            keyExtractor={({ ticketId }) => ticketId}
            refreshing={supportStore.isConversationLoading}
            onRefresh={() => void load.reload()}
            renderItem={({ item }) => (
              <WidgetBoundary data={item}>
                <Conversation conversation={item} />
              </WidgetBoundary>
            )}
          />
        )}
      </Loaded>
    </Screen>
  );
});

const Conversation = observer(function Conversation({
  conversation,
}: {
  conversation: HelpDeskConversation;
}) {
  const { ticketId, title, closed, lastMsg, lastMsgTime, lastSeenMsgId = 0, maxMsgId = 0 } = conversation;
  const subject = rootStore.supportStore.getFaqDetailsByCategory(title).categoryDisplayStr ?? title;
  return (
    <TicketSummaryRow
      subject={subject}
      message={lastMsg}
      time={formatMessageTime(lastMsgTime, ' -')}
      isClosed={closed}
      unReadCount={lastSeenMsgId < maxMsgId ? 1 : 0}
      action={() =>
        navigateTo(SCREEN_TICKETS_CONVERSATION, {
          title: subject,
          status: closed ? 'Closed' : 'Open',
          ticketId,
        })
      }
    />
  );
});

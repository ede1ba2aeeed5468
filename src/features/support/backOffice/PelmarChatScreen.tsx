import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Keyboard } from 'react-native';

import { ChatInput } from '#/features/support/chat/ChatInput';
import { SCREEN_SUPPORT_TAB } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useReturn } from '#/foundation/navigation/useReturn';
import { rootStore } from '#/stores/rootStore';
import { renderStackHeader } from '#/ui/common/headers/renderStackHeader';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_PelmarChatSendIcon } from '#/ui/tokens/images';

import { PelmarProvider, usePelmarContext } from './pelmarFlow';
import { PelmarMessageList } from './PelmarMessageList';

/** A ticket of the back office, in the shape of a chat. */
export const PelmarChatScreen = observer(function PelmarChatScreen({
  navigation,
  route,
}: ScreenProps<'PelmarChat'>) {
  const {
    ticket_id: openedTicketId,
    type = 'Other',
    itineraryId = rootStore.itineraries.selectedItineraryId,
  } = route.params ?? {};
  // A link can bring any text. The back office numbers its tickets.
  const ticketNumber = Number(openedTicketId);
  const headerText = `Customer Support ${ticketNumber ? `(Ticket no: ${ticketNumber})` : ''}`;

  function leave() {
    Keyboard.dismiss();
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.navigate(SCREEN_SUPPORT_TAB);
  }

  return (
    <Screen header={renderStackHeader({ headerText, leftAction: leave })} avoidKeyboard>
      {/* A link can hand another ticket to the open screen. */}
      <PelmarProvider key={openedTicketId} initialState={{ openedTicketId, type, itineraryId }}>
        <PelmarChat />
      </PelmarProvider>
    </Screen>
  );
});

const PelmarChat = observer(function PelmarChat() {
  const [{ isClosed }, { open, catchUp, readMessage, setMessage, sendMessage }] = usePelmarContext();
  useEffect(() => {
    void open();
  }, [open]);
  useReturn(catchUp);

  return (
    <>
      <PelmarMessageList />
      {!isClosed && (
        <ChatInput
          text={readMessage()}
          sendIcon={CONSTANT_PelmarChatSendIcon}
          onChangeText={setMessage}
          onSend={sendMessage}
        />
      )}
    </>
  );
});

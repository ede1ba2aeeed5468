import { observer } from 'mobx-react-lite';
import { Keyboard } from 'react-native';

import { useScrollToEnd } from '#/features/support/chat/useScrollToEnd';
import { useStoreLoad } from '#/features/support/useStoreLoad';
import { CONSTANT_helpDeskText } from '#/foundation/constants/uiTexts';
import { useAskingOnBack } from '#/foundation/navigation/askingScreens';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useBackButton } from '#/foundation/navigation/useBackButton';
import { useReturn } from '#/foundation/navigation/useReturn';
import { showAlert } from '#/foundation/utils/showAlert';
import type { HelpDeskMessage } from '#/stores/records/Support';
import { rootStore } from '#/stores/rootStore';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { MessageInput } from '#/ui/common/forms/MessageInput';
import { renderStackHeader } from '#/ui/common/headers/renderStackHeader';
import { RefreshScrollView } from '#/ui/common/loaders/RefreshScrollView';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { Screen } from '#/ui/screen/Screen';

import { BadgeSectionTitle } from './BadgeSectionTitle';
import { formatMessageTime } from './formatMessageTime';
import { statusPill } from './statusPill';
import { TicketActionBar } from './TicketActionBar';
import { TicketMessageBlob } from './TicketMessageBlob';
import { useTicketReply } from './useTicketReply';

const { queryClosedText, queryOpenText } = CONSTANT_helpDeskText;

export const TicketsConversationScreen = observer(function TicketsConversationScreen({
  navigation,
  route,
}: ScreenProps<'TicketsConversation'>) {
  const { title = '', status, ticketId = '' } = route.params ?? {};
  const { supportStore } = rootStore;
  const reply = useTicketReply(ticketId);
  const messages = useStoreLoad(
    supportStore.getMessagesByTicket(ticketId).reverse(),
    () => supportStore.loadTickets(ticketId),
    [ticketId],
  );
  useReturn(messages.reload);
  const { ref, ...scrolling } = useScrollToEnd<HelpDeskMessage>();
  const isClosed = status === 'Closed';

  function leave() {
    Keyboard.dismiss();
    navigation.goBack();
  }

  function discard() {
    if (!navigation.isFocused()) return;
    reply.setText('');
    leave();
  }

  function cancel() {
    if (!reply.text || reply.isSending) return leave();
    showAlert('Are you sure?', 'Your current message will be discarded', [
      { text: 'Stay here', style: 'cancel' },
      { text: 'Go Back', onPress: discard },
    ]);
  }
  useBackButton(reply.text !== '', cancel);
  useAskingOnBack(reply.text !== '');

  return (
    <Screen
      header={renderStackHeader({ headerText: title, leftAction: leave })}
      footer={
        <TicketActionBar
          cancelAction={cancel}
          sendAction={() => void reply.send()}
          disabledSendButton={reply.isSending}
        />
      }
      avoidKeyboard
    >
      <BadgeSectionTitle title={isClosed ? queryClosedText : queryOpenText} {...statusPill(isClosed)} />
      <RefreshScrollView
        {...scrolling}
        scrollComponent="FlatList"
        scrollRef={ref}
        data={reply.isUserLoading ? [] : messages.data}
        keyboardShouldPersistTaps="handled"
        removeClippedSubviews={false}
        refreshing={supportStore.isMessagesLoading || reply.isUserLoading}
        onRefresh={() => void messages.reload()}
        renderItem={({ item }) => (
          <WidgetBoundary data={item}>
            <TicketMessageBlob
              isAdmin={!reply.isOwn(item)}
              name={reply.isOwn(item) ? 'YOU' : `Reply from ${item.userName || 'Admin'}`.toUpperCase()}
              message={item.msg}
              time={formatMessageTime(item.msgTime, ' - ')}
            />
          </WidgetBoundary>
        )}
        ListEmptyComponent={messages.hasFailed ? <LoadFailed onRetry={messages.reload} /> : null}
        ListFooterComponent={
          <MessageInput
            label="YOU"
            textPlaceholder="Type your message here..."
            text={reply.text}
            containerStyle={{ paddingTop: 12, paddingHorizontal: 24, paddingBottom: 36 }}
            inputStyle={{ minHeight: 80 }}
            onChangeText={reply.setText}
          />
        }
      />
    </Screen>
  );
});

import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { Keyboard, ScrollView } from 'react-native';

import { sendTicketMessage } from '#/features/support/requests';
import { showSendFailure } from '#/features/support/showSendFailure';
import { useSubmit } from '#/foundation/api/useSubmit';
import { CONSTANT_defaultSupportType as GENERAL } from '#/foundation/constants/appConstants';
import { useAskingOnBack } from '#/foundation/navigation/askingScreens';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { untilFocused } from '#/foundation/navigation/untilFocused';
import { useBackButton } from '#/foundation/navigation/useBackButton';
import { showAlert } from '#/foundation/utils/showAlert';
import { rootStore } from '#/stores/rootStore';
import { MessageInput } from '#/ui/common/forms/MessageInput';
import { renderStackHeader } from '#/ui/common/headers/renderStackHeader';
import { CheckBoxItem } from '#/ui/common/lists/CheckBoxItem';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { Screen } from '#/ui/screen/Screen';

import { TicketActionBar } from './TicketActionBar';

/** The form for a new ticket of the help desk. */
export const ContactUsScreen = observer(function ContactUsScreen({
  navigation,
  route,
}: ScreenProps<'ContactUs'>) {
  const { type = '', subject: givenSubject = '', optionList = [], checkboxList = [] } = route.params ?? {};
  const { supportStore, messageDraftStore: drafts, itineraries } = rootStore;
  const [chat] = useState(`helpDesk/new/${itineraries.selectedItineraryId}`);
  const message = drafts.textOf(chat);
  const [chosenSubject, setChosenSubject] = useState(type);
  const [typedSubject, setTypedSubject] = useState(drafts.textOf(`${chat}/subject`) || undefined);
  const [hasAgreed, setHasAgreed] = useState(false);
  const form = useRef<ScrollView>(null);

  const categories = Object.keys(supportStore.faqDetails).map((label) => ({
    label,
    value: label === 'Others' ? GENERAL : label,
  }));
  const options = optionList.length > 0 ? optionList : categories;
  const isFreeText = chosenSubject === GENERAL || (options.length === 0 && !chosenSubject);
  const subject = isFreeText ? (typedSubject ?? givenSubject) : chosenSubject;

  const [send, isSending] = useSubmit(async () => {
    if (!(await createTicket(subject.trim(), message))) return;
    discardDraft();
    await untilFocused(navigation);
    navigation.goBack();
  });

  function typeSubject(typed: string) {
    setTypedSubject(typed);
    drafts.keep(`${chat}/subject`, typed);
  }

  function discardDraft() {
    drafts.keep(chat, '');
    drafts.keep(`${chat}/subject`, '');
  }

  function discardAndLeave() {
    if (!navigation.isFocused()) return;
    discardDraft();
    navigation.goBack();
  }

  function leave(hasDraft: boolean) {
    Keyboard.dismiss();
    if (!hasDraft) return navigation.goBack();
    showAlert(
      'You have a draft message...',
      'If you go back now, your message will be lost!',
      [{ text: 'Go ahead', onPress: discardAndLeave }, { text: 'Stay here' }],
      { cancelable: false },
    );
  }
  const hasTyped = Boolean(typedSubject || message);
  useBackButton(hasTyped, () => leave(true));
  useAskingOnBack(hasTyped);

  return (
    <Screen
      header={renderStackHeader({ headerText: 'Contact Us', leftAction: () => leave(hasTyped) })}
      footer={
        <TicketActionBar
          cancelAction={() => leave(Boolean(subject || message))}
          sendAction={() => void send()}
          sendingText={isSending ? 'Creating Ticket...' : undefined}
          disabledSendButton={checkboxList.length > 0 && !hasAgreed}
        />
      }
      avoidKeyboard
      isSending={isSending}
    >
      <ScrollView
        ref={form}
        onContentSizeChange={() => message && form.current?.scrollToEnd()}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ gap: 24, padding: 24 }}
      >
        <MessageInput
          label="SUBJECT"
          isSelectionMode={!isFreeText}
          textPlaceholder="Enter message title here..."
          text={subject}
          options={options}
          selectedOption={chosenSubject}
          onChangeText={typeSubject}
          onOptionsChange={setChosenSubject}
        />
        <MessageInput
          label="MESSAGE"
          textPlaceholder="Type your message here..."
          text={message}
          inputStyle={{ minHeight: 160 }}
          onChangeText={(typed) => drafts.keep(chat, typed)}
        />
        {checkboxList.length > 0 && (
          <Box>
            <Text variant="semiBold" marginBottom={16} color="textPrimary">
              Please read and agree:
            </Text>
            {checkboxList.map(({ label }) => (
              <CheckBoxItem
                key={label}
                text={label}
                checkIconSize={12}
                isChecked={hasAgreed}
                action={() => setHasAgreed(!hasAgreed)}
              />
            ))}
          </Box>
        )}
      </ScrollView>
    </Screen>
  );
});

/** Tells the traveller how it went, and resolves to whether there is a ticket now. */
async function createTicket(title: string, msg: string): Promise<boolean> {
  const { infoStore, supportStore, itineraries } = rootStore;
  if (!msg.trim()) {
    infoStore.setError({
      title: 'Your ticket does not have a message',
      message: 'Please add your message to our admin...',
    });
    return false;
  }
  if (!title) {
    infoStore.setError({
      title: 'Your ticket is missing the subject',
      message: 'Please add a valid subject...',
    });
    return false;
  }
  const { category: ticketType = GENERAL } = supportStore.getFaqDetailsByName(title);
  try {
    await sendTicketMessage({
      itineraryId: itineraries.selectedItineraryId,
      msg,
      ticketId: '',
      ticketType,
      title,
    });
  } catch (error) {
    showSendFailure(error, 'Unable to Create Ticket!');
    return false;
  }
  void supportStore.loadConversation();
  infoStore.setSuccess({
    title: 'Ticket Created!',
    message: 'We will get back to you as early as possible...',
  });
  return true;
}

/*
 * Lets the traveller write a request to the consultant and send it over WhatsApp. The text starts
 * as a greeting and goes to `sendChangeRequest` together with the route's parameters; once that
 * succeeds, it is remembered as sent. Closing compares the current text with the remembered one to
 * decide whether to ask first. The online dot and the promised reply time depend on the hour at
 * which the screen was opened.
 */
import { useState } from 'react';
import { Keyboard, ScrollView } from 'react-native';

import { CloseHeader } from '#/features/consultant/CloseHeader';
import { ConsultantPicture } from '#/features/consultant/ConsultantPicture';
import { useSubmit } from '#/foundation/api/useSubmit';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { PrimaryButton } from '#/ui/common/buttons/PrimaryButton';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { useConfirmedBack } from '#/ui/navigation/useConfirmedBack';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { TextInput } from '#/ui/primitives/TextInput';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_whatsappColorIcon } from '#/ui/tokens/images';

import { sendChangeRequest } from './sendChangeRequest';

const GREETING = 'Hey! I would like to make changes to this itinerary';

/**
 * Hours on the device's own clock. The first is included and the second is not: at 10 and 19 the
 * office is open, at 9 and 20 it is closed.
 */
const OFFICE_OPENS = 10;
const OFFICE_CLOSES = 20;

const whatsappIcon = {
  element: <SmartImage source={CONSTANT_whatsappColorIcon} style={{ width: 22, height: 22 }} />,
};

export function ItineraryWhatsappRequest({ navigation, route }: ScreenProps<'ItineraryRequestChange'>) {
  const { name, imageUrl, tripsPlanned } = route.params ?? {};
  const [message, setMessage] = useState(GREETING);
  // Starts as the greeting, so an untouched screen can be left without a question.
  const [sent, setSent] = useState(GREETING);
  // The initialiser runs once, so a screen opened at 19:50 still shows the office as open after
  // 20:00.
  const [hour] = useState(() => new Date().getHours());
  const [send, isSending] = useSubmit(async () => {
    await sendChangeRequest(message, route.params);
    // Skipped if the sending throws, so the text still counts as unsent. `message` is the text
    // from when the sending began; words typed in the meantime are not covered by it.
    setSent(message);
  });
  // Blank text is no loss, and nothing is asked while a sending is under way. If "First" fails to
  // go out, `sent` is still the greeting, the two differ, and closing asks.
  const wouldLose = !isSending && message.trim() !== '' && message !== sent;
  const goBack = useConfirmedBack(wouldLose, 'journalTitleCreation', navigation);

  const isOfficeOpen = hour >= OFFICE_OPENS && hour < OFFICE_CLOSES;
  const sendButton = (
    <Box paddingHorizontal={20} paddingVertical={12} opacity={isSending ? 0.6 : 1}>
      <PrimaryButton
        text="Send on WhatsApp"
        icon={whatsappIcon}
        buttonStyle={{ height: 48, borderRadius: 8 }}
        disable={isSending}
        clickAction={() => void send()}
      />
    </Box>
  );

  return (
    <Screen header={<CloseHeader onPress={goBack} />} footer={sendButton} avoidKeyboard>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ paddingHorizontal: 20 }}>
        <Column alignItems="center" gap={4} marginBottom={24}>
          <Box marginTop={4} marginBottom={8}>
            <ConsultantPicture url={imageUrl} />
            {name && isOfficeOpen ? <Box role="img" aria-label="Online" {...onlineDot} /> : null}
          </Box>
          <Text role="heading" variant="title" color="textPrimary">
            {name || 'Quilmora'}
          </Text>
          {tripsPlanned ? (
            <Text textAlign="center" color="textMuted">
              {`${tripsPlanned}+ trips planned${isOfficeOpen ? '  •  Replies within 10 mins' : ''}`}
            </Text>
          ) : null}
        </Column>
        <TextInput
          aria-label="Message"
          placeholder="Let us know your interests..."
          value={message}
          multiline
          autoFocus
          height={168}
          padding={16}
          borderWidth={1}
          borderRadius={8}
          borderColor="outline"
          outlineWidth={0}
          fontSize={15}
          textAlignVertical="top"
          color="textPrimary"
          onChangeText={setMessage}
          onBlur={Keyboard.dismiss}
        />
      </ScrollView>
    </Screen>
  );
}

/**
 * May stand below the component because it is read on rendering, after the module has been
 * evaluated.
 */
const onlineDot = {
  position: 'absolute',
  top: -2,
  right: -2,
  width: 18,
  height: 18,
  borderWidth: 3,
  borderRadius: 9,
  borderColor: 'surface',
  backgroundColor: 'brand',
} as const;

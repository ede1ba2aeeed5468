/*
 * Shows the intro first and the conversation after it, both under one provider so that header,
 * list and input share the same state. The connection is started on mount, behind the intro, while
 * the greeting waits until the message list appears.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { ChatInput } from '#/features/support/chat/ChatInput';
import { Picture } from '#/platform/media/Picture';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_BotBg, CONSTANT_chatSendIcon } from '#/ui/tokens/images';

import { ChatProvider, useChatContext } from './botFlow';
import { BotHeader } from './BotHeader';
import { BotIntro } from './BotIntro';
import { BotMessageList } from './BotMessageList';

/** Zuppo, the bot for travellers who are still choosing a holiday. */
export function PreTripChatScreen() {
  return (
    <ChatProvider>
      <BotChat />
    </ChatProvider>
  );
}

/**
 * Separate from the screen because the context can only be read below its provider.
 */
function BotChat() {
  const [{ message, botTyping }, { connect, setMessage, sendTyped }] = useChatContext();
  const [isIntroDone, setIsIntroDone] = useState(false);
  useEffect(() => {
    void connect();
  }, [connect]);

  // Returning the intro alone keeps the message list unmounted. Rendering the list earlier would
  // send the greeting while the intro still covers it.
  if (!isIntroDone) {
    return (
      <Screen edges={[]}>
        <BotIntro onDone={() => setIsIntroDone(true)} />
      </Screen>
    );
  }

  return (
    <Screen avoidKeyboard>
      <Picture source={CONSTANT_BotBg} accessibilityLabel="" style={styles.background} />
      <BotHeader isTyping={botTyping} />
      <BotMessageList />
      <ChatInput
        text={message}
        sendIcon={CONSTANT_chatSendIcon}
        onChangeText={setMessage}
        onSend={sendTyped}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  background: { position: 'absolute', right: 0, bottom: 0, width: 360, height: 482, opacity: 0.5 },
});

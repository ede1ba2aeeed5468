/*
 * Draws the row in which a message is typed and sent. It holds no text itself: an edit goes out
 * through `onChangeText` and shows once the caller passes it back as `text`.
 */
import { Picture } from '#/platform/media/Picture';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Row } from '#/ui/primitives/Row';
import { TextInput } from '#/ui/primitives/TextInput';

interface ChatInputProps {
  text: string;
  sendIcon: number;
  onChangeText: (text: string) => void;
  /**
   * Called by the button and by the keyboard's send key. Only the button is disabled for a blank
   * text, so the handler has to cope with one.
   */
  onSend: () => void;
}

export function ChatInput({ text, sendIcon, onChangeText, onSend }: ChatInputProps) {
  // Spaces alone count as empty, but `text` itself isn't trimmed.
  const isEmpty = !text.trim();
  // `blurOnSubmit` is off so that the keyboard stays open for the next message.
  return (
    <Row
      alignItems="center"
      alignSelf="center"
      gap={8}
      width="92%"
      marginVertical={12}
      padding={6}
      paddingLeft={20}
      borderWidth={1}
      borderRadius={28}
      borderColor="outline"
      backgroundColor="surface"
    >
      <TextInput
        placeholder="Type your message"
        value={text}
        returnKeyType="send"
        blurOnSubmit={false}
        flex={1}
        height={40}
        outlineWidth={0}
        fontSize={15}
        onChangeText={onChangeText}
        onSubmitEditing={onSend}
      />
      <Touchable
        aria-label="Send"
        alignItems="center"
        justifyContent="center"
        width={40}
        height={40}
        borderRadius={20}
        backgroundColor={isEmpty ? 'neutral003' : 'primary002'}
        disabled={isEmpty}
        onPress={onSend}
      >
        <Picture
          source={sendIcon}
          contentFit="contain"
          accessibilityLabel=""
          style={{ width: 20, height: 20 }}
        />
      </Touchable>
    </Row>
  );
}

import { useCallback, useEffect, useState } from 'react';
import { ActivityIndicator, FlatList, Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import type { TextInputKeyPressEvent } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import Svg, { Path } from 'react-native-svg';

import { KeyboardAvoidingView } from '#/platform/display/KeyboardAvoidingView';
import { Modal } from '#/platform/display/Modal';

import * as liveChat from './liveChat';
import { LiveChatMessage } from './LiveChatMessage';
import type { ShownMessage } from './LiveChatMessage';

const BACK_ARROW = 'M15 5l-7 7 7 7';
const SPEECH_BUBBLE = 'M4 5h16v11H11l-4 4v-4H4z';
const ARROW_UP = 'M12 20V5M5 11l7-7 7 7';

/** The user's conversation with the travel team. */
export function LiveChatScreen() {
  const { conversation, unsent } = liveChat.useLiveChat();
  const [hasFailed, setHasFailed] = useState(false);

  const load = useCallback(() => {
    liveChat.refresh().catch(() => setHasFailed(true));
  }, []);

  useEffect(load, [load]);

  function retry() {
    setHasFailed(false);
    load();
  }

  const messages: ShownMessage[] = [...(conversation?.messages ?? []), ...unsent].reverse();

  return (
    <Modal
      animationType="slide"
      onRequestClose={liveChat.close}
      statusBarTranslucent
      navigationBarTranslucent
    >
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <SafeAreaView style={styles.screen}>
          <Header />
          <KeyboardAvoidingView style={styles.content}>
            {messages.length > 0 ? (
              <FlatList
                inverted
                data={messages}
                keyExtractor={({ id }) => String(id)}
                contentContainerStyle={styles.messages}
                renderItem={({ item, index }) => (
                  <LiveChatMessage message={item} previous={messages[index + 1]} />
                )}
              />
            ) : (
              <Beginning isLoading={!conversation && !hasFailed} hasFailed={hasFailed} onRetry={retry} />
            )}
            <Composer />
          </KeyboardAvoidingView>
        </SafeAreaView>
      </SafeAreaProvider>
    </Modal>
  );
}

function Header() {
  return (
    <View style={styles.header}>
      <Pressable
        role="button"
        aria-label="Close chat"
        hitSlop={8}
        style={styles.back}
        onPress={liveChat.close}
      >
        <Icon path={BACK_ARROW} color="#1f2a27" />
      </Pressable>
      <View style={styles.avatar}>
        <Icon path={SPEECH_BUBBLE} color="#fff" size={20} />
      </View>
      <View>
        <Text role="heading" style={styles.title}>
          Your travel team
        </Text>
        <Text style={styles.subtitle}>Here for everything about your trip</Text>
      </View>
    </View>
  );
}

interface BeginningProps {
  isLoading: boolean;
  hasFailed: boolean;
  onRetry: () => void;
}

function Beginning({ isLoading, hasFailed, onRetry }: BeginningProps) {
  if (isLoading) return <ActivityIndicator color="#00774f" style={styles.beginning} />;
  return (
    <View style={styles.beginning}>
      <Text style={styles.greeting}>
        {hasFailed ? 'The chat can’t be reached' : 'Hello! How can we help?'}
      </Text>
      <Text style={styles.hint}>
        {hasFailed
          ? 'Please check your internet connection.'
          : 'Write to us, and someone from your travel team will answer here.'}
      </Text>
      {hasFailed && (
        <Pressable role="button" style={styles.retry} onPress={onRetry}>
          <Text style={styles.retryLabel}>Try again</Text>
        </Pressable>
      )}
    </View>
  );
}

function Composer() {
  const [text, setText] = useState(liveChat.readDraft);
  const isEmpty = text.trim() === '';

  function write(typed: string) {
    setText(typed);
    liveChat.keepDraft(typed);
  }

  function send() {
    if (isEmpty) return;
    write('');
    void liveChat.send(text.trim());
  }

  /** Browsers, which alone tell of the shift key, would start a new line instead of submitting. */
  function sendOnEnter(event: TextInputKeyPressEvent) {
    const { key, shiftKey } = event.nativeEvent as Partial<KeyboardEvent>;
    if (key !== 'Enter' || shiftKey !== false) return;
    event.preventDefault();
    send();
  }

  return (
    <View style={styles.composer}>
      <TextInput
        aria-label="Message"
        placeholder="Write a message"
        placeholderTextColor="#8a9491"
        multiline
        submitBehavior="submit"
        returnKeyType="send"
        value={text}
        onChangeText={write}
        onSubmitEditing={send}
        onKeyPress={sendOnEnter}
        style={[styles.input, GROWING]}
      />
      <Pressable
        role="button"
        aria-label="Send"
        disabled={isEmpty}
        style={[styles.send, isEmpty && styles.disabled]}
        onPress={send}
      >
        <Icon path={ARROW_UP} color="#fff" size={20} />
      </Pressable>
    </View>
  );
}

function Icon({ path, color, size = 24 }: { path: string; color: string; size?: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
      <Path d={path} stroke={color} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  );
}

/** A phone's text fields grow with their text by themselves. */
const GROWING = { fieldSizing: 'content' } as object;

const SEMI_BOLD = 'SourceSansPro-SemiBold';
const REGULAR = 'SourceSansPro-Regular';

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#fff' },
  content: { flex: 1, backgroundColor: '#f5f7f6' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#dde4e1',
  },
  back: { marginStart: -4 },
  avatar: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#00774f',
  },
  title: { fontFamily: SEMI_BOLD, fontSize: 17, lineHeight: 21, color: '#1f2a27' },
  subtitle: { fontFamily: REGULAR, fontSize: 13, lineHeight: 17, color: '#55605d' },
  messages: { padding: 16 },
  beginning: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  greeting: { fontFamily: SEMI_BOLD, fontSize: 20, lineHeight: 26, color: '#1f2a27', textAlign: 'center' },
  hint: {
    maxWidth: 280,
    marginTop: 8,
    fontFamily: REGULAR,
    fontSize: 15,
    lineHeight: 21,
    color: '#55605d',
    textAlign: 'center',
  },
  retry: { marginTop: 16, paddingVertical: 10, paddingHorizontal: 16 },
  retryLabel: { fontFamily: SEMI_BOLD, fontSize: 15, color: '#00774f' },
  composer: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 8,
    padding: 8,
    paddingStart: 12,
    backgroundColor: '#fff',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#dde4e1',
  },
  input: {
    flex: 1,
    minHeight: 44,
    maxHeight: 120,
    paddingVertical: 11,
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: '#f0f3f2',
    fontFamily: REGULAR,
    fontSize: 16,
    lineHeight: 22,
    color: '#1f2a27',
    outlineColor: '#00774f',
  },
  send: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#00774f',
  },
  disabled: { opacity: 0.35 },
});

import { Pressable, StyleSheet, Text, View } from 'react-native';

import { linkKeys } from '#/platform/display/linkKeys';

import * as liveChat from './liveChat';
import type { ChatMessage, UnsentMessage } from './liveChat';

export type ShownMessage = ChatMessage | UnsentMessage;

interface Props {
  message: ShownMessage;
  /** The message above this one. */
  previous: ShownMessage | undefined;
}

export function LiveChatMessage({ message, previous }: Props) {
  const { from, text, time } = message;
  const unsent = 'status' in message ? message : undefined;
  const hasFailed = unsent?.status === 'failed';
  const isOwn = from === 'user';
  const isNewDay = !previous || dayOf(previous.time) !== dayOf(time);
  const isSameSpeaker = !isNewDay && previous.from === from;

  return (
    <Pressable
      disabled={!hasFailed}
      style={isSameSpeaker ? styles.sameSpeaker : styles.otherSpeaker}
      onPress={() => unsent && liveChat.sendAgain(unsent)}
    >
      {isNewDay && <Text style={styles.day}>{dayOf(time)}</Text>}
      <View
        style={[styles.bubble, isOwn ? styles.own : styles.agent, unsent && !hasFailed && styles.sending]}
      >
        <Text style={[styles.text, isOwn && styles.ownText]}>{withLinks(text)}</Text>
        <Text style={[styles.time, isOwn && styles.ownTime]}>{clockTime(time)}</Text>
      </View>
      {hasFailed && <Text style={styles.failed}>Not sent. Tap to try again.</Text>}
    </Pressable>
  );
}

function withLinks(text: string) {
  return text
    .split(/(https?:\/\/\S+)/)
    .map((part, index) => (index % 2 === 0 ? part : <Link key={index} url={part} />));
}

function Link({ url }: { url: string }) {
  const open = () => liveChat.openLink(url);
  return (
    <Text role="link" {...linkKeys(open)} style={styles.link} onPress={open}>
      {url}
    </Text>
  );
}

function dayOf(time: number): string {
  return new Date(time).toLocaleDateString('en-GB', { weekday: 'short', day: 'numeric', month: 'short' });
}

function clockTime(time: number): string {
  return new Date(time).toLocaleTimeString('en-IN', { hour: '2-digit', minute: '2-digit' });
}

const REGULAR = 'SourceSansPro-Regular';

const styles = StyleSheet.create({
  sameSpeaker: { marginTop: 4 },
  otherSpeaker: { marginTop: 16 },
  day: {
    alignSelf: 'center',
    marginBottom: 12,
    fontFamily: REGULAR,
    fontSize: 13,
    lineHeight: 17,
    color: '#6c7774',
  },
  bubble: { maxWidth: '82%', paddingVertical: 8, paddingHorizontal: 14, borderRadius: 18 },
  own: { alignSelf: 'flex-end', backgroundColor: '#00774f', borderBottomEndRadius: 4 },
  agent: { alignSelf: 'flex-start', backgroundColor: '#fff', borderBottomStartRadius: 4 },
  sending: { opacity: 0.6 },
  text: { fontFamily: REGULAR, fontSize: 16, lineHeight: 22, color: '#1f2a27' },
  ownText: { color: '#fff' },
  link: { textDecorationLine: 'underline' },
  time: { alignSelf: 'flex-end', fontFamily: REGULAR, fontSize: 11, lineHeight: 14, color: '#6c7774' },
  ownTime: { color: '#c9e5da' },
  failed: { alignSelf: 'flex-end', marginTop: 4, fontFamily: REGULAR, fontSize: 13, color: '#c62828' },
});

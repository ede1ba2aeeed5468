import dayjs from 'dayjs';
import { memo } from 'react';
import { FlatList } from 'react-native';

import { ChatBubble } from '#/features/support/chat/ChatBubble';
import { ChatChip } from '#/features/support/chat/ChatChip';
import { SlideIn } from '#/features/support/chat/SlideIn';
import { TypingDots } from '#/features/support/chat/TypingDots';
import { useScrollToEnd } from '#/features/support/chat/useScrollToEnd';
import { decodeText } from '#/foundation/utils/decodeText';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { CONSTANT_PelmarChatBubbleAnimation } from '#/ui/tokens/animations';

import { ENTRY_DELAY, usePelmarContext, type PelmarChatMessage } from './pelmarFlow';

const SLIDE_DURATION = 250;
const chipRow = { flexWrap: 'wrap', gap: 8, marginVertical: 8, marginHorizontal: 16 } as const;

export function PelmarMessageList() {
  const [{ messages }] = usePelmarContext();
  const scrolling = useScrollToEnd<PelmarChatMessage>();
  return (
    <FlatList
      {...scrolling}
      data={messages}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <PelmarChatItem entry={item} />}
      ListFooterComponent={WhatComesNext}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingVertical: 12 }}
    />
  );
}

const PelmarChatItem = memo(function PelmarChatItem({ entry }: { entry: PelmarChatMessage }) {
  const { text, bot, date, animationDelay } = entry;
  const content = (
    <Column gap={2} marginVertical={6}>
      {date ? (
        <Text
          fontSize={8}
          lineHeight={12}
          marginHorizontal={20}
          alignSelf={bot ? 'flex-start' : 'flex-end'}
          color="textMuted"
        >
          {dayjs(date).format('DD/MM/YYYY h:mm A')}
        </Text>
      ) : null}
      <ChatBubble text={decodeText(text)} bot={bot} />
    </Column>
  );
  if (animationDelay === undefined) return content;
  return (
    <SlideIn delay={animationDelay} duration={SLIDE_DURATION}>
      {() => content}
    </SlideIn>
  );
});

/** The typing bubble, or what the traveller can choose. */
function WhatComesNext() {
  const [{ opening, isSending, categories, canClose }, { open, chooseCategory, close }] = usePelmarContext();
  if (opening === 'loading' || isSending) return <TypingDots source={CONSTANT_PelmarChatBubbleAnimation} />;
  if (opening === 'failed') return <LoadFailed onRetry={open} />;
  if (canClose) {
    return (
      <Row {...chipRow}>
        <ChatChip text="Close this ticket" hasShadow={false} onPress={() => void close()} />
      </Row>
    );
  }
  if (!categories) return null;
  return (
    <SlideIn delay={2 * ENTRY_DELAY} duration={SLIDE_DURATION}>
      {(hasArrived) => (
        <Row {...chipRow}>
          {categories.map((category) => (
            <ChatChip
              key={category.id}
              text={decodeText(category.description)}
              hasShadow={hasArrived}
              onPress={() => chooseCategory(category)}
            />
          ))}
        </Row>
      )}
    </SlideIn>
  );
}

/*
 * Renders the messages of the chat context as a list, and sends the greeting when it mounts. Each
 * entry slides in after its own delay and is drawn according to its content type. Answers from
 * chips go back to the context along with the id of their entry. Whenever the content changes its
 * size, the list decides anew where to scroll.
 */
import { memo, useEffect } from 'react';
import { FlatList } from 'react-native';

import { ChatBubble } from '#/features/support/chat/ChatBubble';
import { SlideIn } from '#/features/support/chat/SlideIn';
import { TypingDots } from '#/features/support/chat/TypingDots';
import { useScrollToEnd } from '#/features/support/chat/useScrollToEnd';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { CONSTANT_DotAnimation } from '#/ui/tokens/animations';

import { BotCarousel } from './BotCarousel';
import { useChatContext, type BotMessage } from './botFlow';
import { BotRichContent } from './BotRichContent';

const SLIDE_DURATION = 500;

/** Follows the conversation, but shows a long answer from its beginning. */
export function BotMessageList() {
  const [{ messages, exchangeStart }, { greet, answer }] = useChatContext();
  const { ref, onContentSizeChange, ...scrolling } = useScrollToEnd<BotMessage>();
  // The greeting goes out again if greet changes its identity, so the context has to hand out a
  // stable function.
  useEffect(() => {
    void greet();
  }, [greet]);

  // Scrolls to the end first, then back to the start of the exchange once that is complete. The
  // search uses >= because the first id may be gone: after the greeting exchangeStart is 1, but
  // entry 1 was the dots, so the answer with id 2 is found.
  function follow(width: number, height: number) {
    onContentSizeChange(width, height);
    const index = exchangeStart ? messages.findIndex(({ id }) => id >= exchangeStart) : -1;
    if (index >= 0) ref.current?.scrollToIndex({ index });
  }

  return (
    <FlatList
      {...scrolling}
      ref={ref}
      data={messages}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <BotChatItem entry={item} onAnswer={answer} />}
      onContentSizeChange={follow}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingVertical: 12 }}
    />
  );
}

interface BotChatItemProps {
  entry: BotMessage;
  onAnswer: (text: string, entryId: number) => void;
}

/**
 * Existing entries keep their object when others come or go, so memo spares them a new render as
 * long as onAnswer stays the same too.
 */
const BotChatItem = memo(function BotChatItem({
  entry: { id, content, animationDelay },
  onAnswer,
}: BotChatItemProps) {
  function renderContent(hasArrived: boolean) {
    switch (content.type) {
      case 'text':
        return <ChatBubble text={content.text} bot={content.bot} marginVertical={content.bot ? 5 : 15} />;
      case 'dots':
        return <TypingDots source={CONSTANT_DotAnimation} />;
      case 'carousel':
        return <BotCarousel offers={content.offers} />;
      // The id is bound here so that the context knows which row of chips to remove.
      default:
        return (
          <BotRichContent item={content} hasShadow={hasArrived} onAnswer={(text) => onAnswer(text, id)} />
        );
    }
  }

  return (
    <WidgetBoundary data={content}>
      <SlideIn delay={animationDelay} duration={SLIDE_DURATION}>
        {renderContent}
      </SlideIn>
    </WidgetBoundary>
  );
});

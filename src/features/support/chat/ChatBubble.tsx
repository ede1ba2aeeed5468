import { Box, type BoxProps } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';

interface ChatBubbleProps extends Omit<BoxProps, 'children'> {
  text: string;
  /** The text comes from the bot or from support, not from the traveller. */
  bot: boolean;
}

/** Other props are the bubble's. */
export function ChatBubble({ text, bot, ...props }: ChatBubbleProps) {
  const side: BoxProps = bot
    ? { alignSelf: 'flex-start', borderTopLeftRadius: 4, backgroundColor: 'chatBubbleBg' }
    : { alignSelf: 'flex-end', borderTopRightRadius: 4, backgroundColor: 'primary006' };
  return (
    <Box
      maxWidth="85%"
      marginHorizontal={16}
      paddingVertical={10}
      paddingHorizontal={16}
      borderRadius={24}
      {...side}
      {...props}
    >
      <Text selectable variant="body" lineHeight={23} color="textPrimary">
        {text}
      </Text>
    </Box>
  );
}

/*
 * Draws the bar above the conversation, with the bot's picture, its name, a status and the close
 * button. It keeps no state: the caller's isTyping switches the status between "typing..." and
 * "online", so "online" only means that no answer is being awaited and doesn't reflect a check of
 * the connection. The picture has an empty label because the name stands beside it as text.
 */
import { Picture } from '#/platform/media/Picture';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_ZuppoBot } from '#/ui/tokens/images';

import { BotCloseButton } from './BotCloseButton';

export function BotHeader({ isTyping }: { isTyping: boolean }) {
  return (
    <Row alignItems="center" gap={8} padding={8} borderBottomWidth={1} borderColor="divider">
      <Picture
        source={CONSTANT_ZuppoBot}
        contentFit="contain"
        accessibilityLabel=""
        style={{ width: 67, height: 67 }}
      />
      <Column flex={1} alignItems="flex-start" gap={4}>
        <Text role="heading" variant="title" color="textPrimary">
          Zuppo
        </Text>
        <Row
          alignItems="center"
          gap={6}
          paddingVertical={2}
          paddingHorizontal={8}
          borderRadius={10}
          backgroundColor="textPrimary"
        >
          <Box width={6} height={6} borderRadius={3} backgroundColor="brand" />
          <Text variant="caption" color="textInverse">
            {isTyping ? 'typing...' : 'online'}
          </Text>
        </Row>
      </Column>
      <BotCloseButton />
    </Row>
  );
}

import { chatLauncher } from '#/foundation/chat/chatLauncher';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_supportIcon } from '#/ui/tokens/glyphNames';
import { CONSTANT_defaultAgentImage } from '#/ui/tokens/images';

import type { PhaseItem } from './tripPhases';

interface OwnerCardProps {
  item: PhaseItem;
  /** This person answers in the chat. */
  isChat: boolean;
}

/** Who looks after a part of the trip, and what to turn to them for. */
export function OwnerCard({ item, isChat }: OwnerCardProps) {
  const { title, owner, label, responsibilities } = item;
  return (
    <Column
      width="100%"
      maxWidth={334}
      borderWidth={1}
      borderRadius={8}
      borderColor="divider"
      overflow="hidden"
      backgroundColor="accent001"
    >
      <Text padding={12} variant="captionStrong" color="textPrimary">
        {title}
      </Text>
      <Row alignItems="center" gap={12} padding={12} backgroundColor="primary007">
        <Box
          alignItems="center"
          justifyContent="center"
          width={40}
          height={40}
          borderRadius={20}
          backgroundColor="surface"
        >
          <SmartImage
            source={{ uri: owner?.imageUrl }}
            fallbackSource={CONSTANT_defaultAgentImage()}
            style={{ width: 38, height: 38, borderRadius: 19 }}
          />
        </Box>
        <Column flex={1}>
          <Text variant="bodyStrong" color="textInverse">
            {owner?.name}
          </Text>
          {(isChat || !!owner?.tripsPlanned) && (
            <Text fontSize={13} lineHeight={18} color="textInverse">
              {isChat ? label : `${owner?.tripsPlanned}+ ${label}`}
            </Text>
          )}
        </Column>
        {isChat && <ChatButton />}
      </Row>
      <Text
        paddingTop={12}
        paddingBottom={8}
        paddingHorizontal={12}
        variant="semiBold"
        fontSize={11}
        lineHeight={14}
        color="textMuted"
      >
        RESPONSIBILITIES:
      </Text>
      {responsibilities.map((responsibility, index) => (
        <Box
          key={responsibility}
          justifyContent="center"
          height={48}
          paddingHorizontal={12}
          backgroundColor={index % 2 ? 'accent001' : 'neutral001'}
        >
          <Text color="textPrimary">{responsibility}</Text>
        </Box>
      ))}
    </Column>
  );
}

function ChatButton() {
  return (
    <Touchable
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      gap={6}
      width={80}
      height={39}
      borderRadius={8}
      backgroundColor="surface"
      onPress={chatLauncher}
    >
      <FontIcon name={CONSTANT_supportIcon} size={16} color={theme.colors.primary003} />
      <Text variant="semiBold" color="primary003">
        Chat
      </Text>
    </Touchable>
  );
}

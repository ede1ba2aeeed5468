import type { StyleProp, ViewStyle } from 'react-native';

import type { PictureSource } from '#/ui/common/images/pictures';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_defaultAgentImage } from '#/ui/tokens/images';

export interface AgentInfoSectionProps {
  agentImage?: PictureSource;
  agentName?: string;
  agentDescription?: string;
  containerStyle?: StyleProp<ViewStyle>;
  agentImageContainerStyle?: StyleProp<ViewStyle>;
}

/** Someone who looks after a trip. */
export function AgentInfoSection({
  agentImage,
  agentName,
  agentDescription = 'Your travel consultant',
  containerStyle,
  agentImageContainerStyle,
}: AgentInfoSectionProps) {
  return (
    <Column alignItems="center" gap={8} style={containerStyle}>
      <Box width={150} height={150} style={agentImageContainerStyle}>
        <SmartImage
          source={agentImage}
          fallbackSource={CONSTANT_defaultAgentImage()}
          resizeMode="contain"
          style={{ width: '100%', height: '100%' }}
        />
      </Box>
      {agentName ? (
        <Text variant="subheading" color="textPrimary">
          {agentName}
        </Text>
      ) : null}
      <Text variant="body" color="textPrimary">
        {agentDescription}
      </Text>
      <Box width={54} height={1} backgroundColor="neutral004" />
    </Column>
  );
}

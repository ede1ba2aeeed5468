import type { StyleProp, ViewStyle } from 'react-native';

import { CONSTANT_chatOfflineAction, CONSTANT_chatOfflineMessage } from '#/foundation/constants/uiTexts';
import { TextLink } from '#/ui/common/buttons/TextLink';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';

interface ChatOfflineBannerProps {
  /** What the clock shows where the chat is answered. */
  time: string;
  ctaAction?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Says that nobody answers in the chat now, and offers a call instead. */
export function ChatOfflineBanner({ time, ctaAction = () => {}, containerStyle }: ChatOfflineBannerProps) {
  return (
    <Box
      role="status"
      paddingVertical={8}
      paddingHorizontal={24}
      backgroundColor="neutral008"
      style={containerStyle}
    >
      <Text textAlign="center" color="textInverse">
        {CONSTANT_chatOfflineMessage.replace(':time', () => time)}
      </Text>
      <Text textAlign="center" color="textInverse">
        <TextLink variant="semiBold" onPress={ctaAction}>
          Call us
        </TextLink>
        {CONSTANT_chatOfflineAction}
      </Text>
    </Box>
  );
}

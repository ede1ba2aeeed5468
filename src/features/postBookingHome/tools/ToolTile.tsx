import type { StyleProp, ViewStyle } from 'react-native';

import { Picture } from '#/platform/media/Picture';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black2, CONSTANT_shade2 } from '#/ui/tokens/colors';

export interface ToolTileProps {
  icon: number;
  text: string;
  action: () => void;
  /** It can't be used yet. */
  isComingSoon?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

export function ToolTile({ icon, text, action, isComingSoon = false, containerStyle }: ToolTileProps) {
  return (
    <Touchable
      disabled={isComingSoon}
      flexDirection="row"
      alignItems="center"
      gap={16}
      paddingVertical={8}
      onPress={action}
      style={containerStyle}
    >
      <Picture
        source={icon}
        contentFit="contain"
        accessibilityLabel=""
        style={{ width: 32, height: 32, opacity: isComingSoon ? 0.5 : 1 }}
      />
      <Text
        fontSize={17}
        lineHeight={22}
        numberOfLines={2}
        color={isComingSoon ? CONSTANT_shade2 : CONSTANT_black2}
      >
        {text}
      </Text>
      {isComingSoon && (
        <Text flex={1} fontSize={10} lineHeight={14} textAlign="right" color={CONSTANT_shade2}>
          coming soon
        </Text>
      )}
    </Touchable>
  );
}

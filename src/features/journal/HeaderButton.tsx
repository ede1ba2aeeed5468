import { ActivityIndicator } from 'react-native';

import { Touchable } from '#/ui/common/buttons/Touchable';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_firstColor } from '#/ui/tokens/colors';

interface HeaderButtonProps {
  text: string;
  color?: Color;
  isBusy?: boolean;
  onPress: () => void;
}

export function HeaderButton({
  text,
  color = CONSTANT_firstColor,
  isBusy = false,
  onPress,
}: HeaderButtonProps) {
  return (
    <Touchable
      aria-label={text}
      aria-busy={isBusy}
      alignItems="center"
      justifyContent="center"
      width={62}
      height={24}
      marginRight={4}
      onPress={onPress}
    >
      {isBusy ? (
        <ActivityIndicator color={color} />
      ) : (
        <Text variant="subheading" color={color}>
          {text}
        </Text>
      )}
    </Touchable>
  );
}

/*
 * Draws one notification as a pressable row: a round picture on the left, then the title, an
 * optional body and the time. Without a picture's URL a gradient with an icon takes the same
 * place, so the texts line up in every row.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { Touchable } from '#/ui/common/buttons/Touchable';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_black2, CONSTANT_shade1, CONSTANT_white, theme } from '#/ui/tokens/colors';
import { CONSTANT_locationIcon } from '#/ui/tokens/glyphNames';

interface NotificationCardProps {
  title: string;
  body?: string;
  /** The picture's URL. */
  iconUri?: string;
  /** When the notification was sent, as a text. */
  lastEdited: string;
  onPress: () => void;
}

/**
 * The gradient comes from another library and needs real colour values, not the token names that
 * the app's own primitives accept.
 */
const { primary002, primary004 } = theme.colors;

export function NotificationCard({ title, body, iconUri, lastEdited, onPress }: NotificationCardProps) {
  return (
    <Touchable flexDirection="row" gap={16} paddingVertical={16} paddingHorizontal={16} onPress={onPress}>
      {iconUri ? (
        <SmartImage source={{ uri: iconUri }} style={styles.icon} />
      ) : (
        <LinearGradient colors={[primary002, primary004]} style={styles.icon}>
          <FontIcon name={CONSTANT_locationIcon} size={24} color={CONSTANT_white} />
        </LinearGradient>
      )}
      <Column flex={1} gap={4}>
        <Text variant="bodyStrong" color={CONSTANT_black1}>
          {title}
        </Text>
        {body ? <Text color={CONSTANT_black2}>{body.trim()}</Text> : null}
        <Text variant="caption" color={CONSTANT_shade1}>
          {lastEdited}
        </Text>
      </Column>
    </Touchable>
  );
}

/**
 * Shared by the picture and the gradient. The radius is half of the 48 side, which gives a circle;
 * the centring is there for the icon inside the gradient.
 */
const styles = StyleSheet.create({
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderRadius: 24,
    backgroundColor: theme.colors.divider,
  },
});

import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '#/ui/common/buttons/Touchable';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { CONSTANT_black1, CONSTANT_secondColor } from '#/ui/tokens/colors';

interface IconCircleProps {
  /** A glyph name of the app's icon font. */
  icon: string;
  label: string;
  /** Without one it only shows the way. */
  action?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A round button for the way from one city to the next. */
export function IconCircle({ icon, label, action, style }: IconCircleProps) {
  return (
    <Touchable
      aria-label={label}
      activeOpacity={0.9}
      alignItems="center"
      justifyContent="center"
      width={32}
      height={32}
      borderRadius={16}
      backgroundColor={CONSTANT_secondColor}
      disabled={!action}
      onPress={action}
      style={style}
    >
      <FontIcon name={icon} size={18} color={CONSTANT_black1} style={icon === 'flight' && styles.onwards} />
    </Touchable>
  );
}

// The plane of this glyph flies upwards, while the route leads to the right.
const styles = StyleSheet.create({ onwards: { transform: [{ rotate: '90deg' }] } });

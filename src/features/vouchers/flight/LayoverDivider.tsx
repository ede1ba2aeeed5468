/*
 * Draws the layover text and an upward arrow between two dashed lines, all of it one pressable
 * row. It announces itself as expanded, since it stands only between legs that are unfolded.
 */
import { StyleSheet } from 'react-native';

import { Touchable } from '#/ui/common/buttons/Touchable';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_shade1, CONSTANT_shade2, CONSTANT_shade3 } from '#/ui/tokens/colors';
import { CONSTANT_arrowDown } from '#/ui/tokens/glyphNames';

/** The time between two flights. A press hides the stops again. */
export function LayoverDivider({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <Touchable aria-expanded flexDirection="row" alignItems="center" gap={8} onPress={onPress}>
      <Box style={styles.line} />
      <Text fontSize={13} lineHeight={17} textAlign="center" color={CONSTANT_shade1}>
        {text}
      </Text>
      <FontIcon name={CONSTANT_arrowDown} size={10} color={CONSTANT_shade2} style={styles.up} />
      <Box style={styles.line} />
    </Touchable>
  );
}

/**
 * Both lines share the width that the text leaves. Borders of 0.5 above and below fill the height
 * of 1, so only the dashes are seen.
 */
const styles = StyleSheet.create({
  line: { flex: 1, height: 1, borderWidth: 0.5, borderStyle: 'dashed', borderColor: CONSTANT_shade3 },
  up: { transform: [{ rotate: '180deg' }] },
});

import { StyleSheet } from 'react-native';

import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_backIcon } from '#/ui/tokens/glyphNames';

/** A forward arrow, unless another glyph is named. */
export function MirroredIcon({ name = CONSTANT_backIcon, color }: { name?: string; color: string }) {
  return (
    <Box aria-hidden style={styles.mirrored}>
      <FontIcon name={name} size={16} color={color} />
    </Box>
  );
}

const styles = StyleSheet.create({ mirrored: { transform: [{ scaleX: -1 }] } });

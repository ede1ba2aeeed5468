/*
 * Puts a heart beside a line of text, for use as a toast. A removal gets a still heart, anything
 * else an animated one that plays once.
 */
import { Animation } from '#/ui/animations/Animation';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_HEART_ANIMATION } from '#/ui/tokens/animations';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_heart } from '#/ui/tokens/glyphNames';

/** The toast about a change of the wish list. */
export function Message({ text, remove = false }: { text: string; remove?: boolean }) {
  // Both hearts stand in the same box of 34 by 34, so the text begins at the same place whichever
  // is shown.
  return (
    <Row alignItems="center" gap={4}>
      <Box alignItems="center" justifyContent="center" width={34} height={34}>
        {remove ? (
          <FontIcon name={CONSTANT_heart} size={16} color={theme.colors.red002} />
        ) : (
          <Animation source={CONSTANT_HEART_ANIMATION} autoPlay loop={false} />
        )}
      </Box>
      <Text fontSize={14} color="textPrimary">
        {text}
      </Text>
    </Row>
  );
}

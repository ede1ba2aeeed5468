/*
 * Draws a card with a crown above two lines in the same style, the winner's name and the text that
 * goes with it. It keeps no state, and the index can serve as key because the two lines never
 * change places.
 */
import { Picture } from '#/platform/media/Picture';
import { LinearGradient } from '#/ui/kit/LinearGradient';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_crown } from '#/ui/tokens/images';

export function GameWinner({ name, content }: { name: string; content: string }) {
  return (
    <LinearGradient
      colors={[theme.colors.game008, theme.colors.game007]}
      alignItems="center"
      justifyContent="center"
      minHeight={130}
      padding={12}
      borderRadius={12}
      overflow="hidden"
    >
      <Picture
        source={CONSTANT_crown}
        contentFit="contain"
        style={{ width: 48, height: 48, marginBottom: 8 }}
      />
      {[name, content].map((line, index) => (
        <Text key={index} variant="semiBold" textAlign="center" color="textInverse">
          {line}
        </Text>
      ))}
    </LinearGradient>
  );
}

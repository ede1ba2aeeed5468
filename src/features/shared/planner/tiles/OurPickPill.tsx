/*
 * Draws the flagged "OUR PICK" badge. Its height of 20 matters to the tiles around it: the month
 * card gives its season text the same height, and the round tile hangs half of it below its edge.
 */
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_white } from '#/ui/tokens/colors';
import { CONSTANT_flagIcon } from '#/ui/tokens/glyphNames';

export function OurPickPill() {
  return (
    <Row
      alignItems="center"
      gap={4}
      height={20}
      paddingHorizontal={8}
      borderRadius={10}
      backgroundColor="accent003"
    >
      <FontIcon name={CONSTANT_flagIcon} size={10} color={CONSTANT_white} />
      <Text variant="captionStrong" fontSize={10} color="textInverse">
        OUR PICK
      </Text>
    </Row>
  );
}

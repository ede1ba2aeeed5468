/*
 * Draws a tinted notice with a check mark, telling travellers that they will be picked up.
 */
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_eighthColor, CONSTANT_eighthColorAlpha, CONSTANT_white } from '#/ui/tokens/colors';
import { CONSTANT_checkIcon } from '#/ui/tokens/glyphNames';

export function PickupNotice() {
  // The sentence ends in a colon, so the address has to follow directly below; the notice doesn't
  // show or check one itself. The tick's circle is a 20 by 20 box with radius 10, in the full
  // colour that tints the background at 0.2.
  return (
    <Row
      alignItems="center"
      gap={12}
      marginTop={16}
      padding={12}
      borderRadius={8}
      backgroundColor={CONSTANT_eighthColorAlpha(0.2)}
    >
      <Box
        alignItems="center"
        justifyContent="center"
        width={20}
        height={20}
        borderRadius={10}
        backgroundColor={CONSTANT_eighthColor}
      >
        <FontIcon name={CONSTANT_checkIcon} size={10} color={CONSTANT_white} />
      </Box>
      <Text flex={1} fontSize={14} lineHeight={20} color={CONSTANT_eighthColor}>
        You will be picked up from this address:
      </Text>
    </Row>
  );
}

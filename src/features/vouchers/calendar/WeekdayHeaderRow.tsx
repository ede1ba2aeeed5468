/*
 * Draws the seven weekday letters above the calendar, Sunday first, so the weeks below have to
 * start on a Sunday. Each box takes an equal share of the width, as the day cells do, which keeps
 * the columns in line.
 */
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_shade3 } from '#/ui/tokens/colors';

export function WeekdayHeaderRow() {
  return (
    <Row aria-hidden marginBottom={8}>
      {[...'SMTWTFS'].map((letter, index) => (
        <Box key={index} flex={1} alignItems="center">
          <Box
            alignItems="center"
            justifyContent="center"
            width={24}
            height={24}
            borderRadius={12}
            backgroundColor={CONSTANT_shade3}
          >
            <Text variant="captionStrong" color="textInverse">
              {letter}
            </Text>
          </Box>
        </Box>
      ))}
    </Row>
  );
}

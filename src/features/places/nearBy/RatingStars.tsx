/*
 * Draws a rating by laying a clipped coloured star over a grey one in each of five places. Screen
 * readers get the whole row as one image with the rating in words.
 */
import { clamp } from '#/foundation/utils/clamp';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { CONSTANT_secondColor, CONSTANT_shade4 } from '#/ui/tokens/colors';
import { CONSTANT_starActive } from '#/ui/tokens/glyphNames';

const STARS = [0, 1, 2, 3, 4];

/** Five stars, filled to the fraction. */
export function RatingStars({ rating, size }: { rating: number; size: number }) {
  // The fixed width keeps the glyph whole while the box around it clips. With a rating of 3.6 and
  // size 16, the first three boxes are 16 wide, the fourth 9.6 and the last 0.
  const star = (color: string) => (
    <FontIcon name={CONSTANT_starActive} size={size} color={color} style={{ width: size }} />
  );
  return (
    <Row accessible role="img" aria-label={`Rated ${rating} out of 5`} gap={1}>
      {STARS.map((index) => (
        <Box key={index}>
          {star(CONSTANT_shade4)}
          <Box position="absolute" overflow="hidden" width={size * clamp(rating - index, 0, 1)}>
            {star(CONSTANT_secondColor)}
          </Box>
        </Box>
      ))}
    </Row>
  );
}

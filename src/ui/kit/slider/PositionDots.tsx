/*
 * Draws a row of dots along the bottom edge of its container, one for each index below `count`.
 * The row lets touches through to what lies beneath, as its pointerEvents is none.
 */
import { Box, type BoxProps } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';

interface PositionDotsProps extends BoxProps {
  count: number;
  current: number;
  /**
   * Goes to the current dot as well as the others and is spread last, so a backgroundColor here
   * removes the difference in colour between them.
   */
  dotProps?: BoxProps;
}

/** A dot for each picture of a slider, with the current one drawn out. */
export function PositionDots({ count, current, dotProps, ...props }: PositionDotsProps) {
  return (
    <Row
      position="absolute"
      bottom={0}
      left={0}
      right={0}
      justifyContent="center"
      marginVertical={14}
      pointerEvents="none"
      {...props}
    >
      {Array.from({ length: count }, (_, index) => (
        <Dot key={index} isCurrent={index === current} {...dotProps} />
      ))}
    </Row>
  );
}

/**
 * The outer box takes up the space and the inner one is what is seen. 15 in a basis of 21 and 5 in
 * a basis of 11 both leave 3 on either side.
 */
function Dot({ isCurrent, ...props }: BoxProps & { isCurrent: boolean }) {
  return (
    // Dots that are many move closer together.
    <Box flexShrink={1} flexBasis={isCurrent ? 21 : 11} alignItems="center">
      <Box
        width={isCurrent ? 15 : 5}
        maxWidth="100%"
        height={5}
        borderRadius={isCurrent ? 4 : 10}
        backgroundColor={isCurrent ? 'white' : 'rgba(255, 255, 255, 0.66)'}
        {...props}
      />
    </Box>
  );
}

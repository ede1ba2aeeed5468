import { Box, type BoxProps } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';

interface PositionDotsProps extends BoxProps {
  count: number;
  current: number;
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
      marginHorizontal={20}
      marginVertical={14}
      pointerEvents="none"
      {...props}
    >
      {Array.from({ length: count }, (_, index) => (
        <Box
          key={index}
          flexShrink={1}
          width={index === current ? 15 : 5}
          height={5}
          marginHorizontal={3}
          borderRadius={index === current ? 4 : 10}
          backgroundColor={index === current ? 'white' : 'rgba(255, 255, 255, 0.66)'}
          {...dotProps}
        />
      ))}
    </Row>
  );
}

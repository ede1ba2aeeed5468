/*
 * Draws as many half-transparent dots as it is told, centred over the bottom of its parent. The
 * row is positioned absolutely, so it takes no room there.
 */
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { CONSTANT_whiteAlpha } from '#/ui/tokens/colors';

export function ActivityDots({ count }: { count: number }) {
  return (
    <Row position="absolute" left={0} right={0} bottom={8} justifyContent="center" gap={2}>
      {Array.from({ length: count }, (_, index) => (
        <Box key={index} width={4} height={4} borderRadius={2} backgroundColor={CONSTANT_whiteAlpha(0.5)} />
      ))}
    </Row>
  );
}

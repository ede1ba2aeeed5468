/*
 * Draws a paw: four circles for the toes and a path for the pad, on a 24-unit grid that scales to
 * `size`. The shapes inherit their fill from the `Svg`.
 */
import Svg, { Circle, Path } from 'react-native-svg';

import { theme } from '#/ui/tokens/colors';

export function Paw({ size }: { size: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill={theme.colors.textPrimary}>
      <Circle cx={4} cy={10.5} r={2.3} />
      <Circle cx={9} cy={5.5} r={2.5} />
      <Circle cx={15} cy={5.5} r={2.5} />
      <Circle cx={20} cy={10.5} r={2.3} />
      <Path d="M12 11c-3 0-4 3-6 5-2.5 2.5-.5 6 2.5 5.5 2.5-.5 4.5-.5 7 0 3 .5 5-3 2.5-5.5-2-2-3-5-6-5z" />
    </Svg>
  );
}

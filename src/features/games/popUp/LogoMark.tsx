/*
 * Draws a two-part vector logo, either as an outline in the brand colour or filled in yellow.
 */
import Svg, { Circle, Path } from 'react-native-svg';

import { theme } from '#/ui/tokens/colors';

interface LogoMarkProps {
  size: number;
  isFilled?: boolean;
}

/** The company's mark: a Q whose tail is a paper plane. */
export function LogoMark({ size, isFilled = false }: LogoMarkProps) {
  const color = isFilled ? theme.colors.yellow002 : theme.colors.brand;
  const line = { stroke: color, strokeWidth: 9, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
  // The view box puts 0,0 at the circle's centre. The outline reaches 37 + 4.5 = 41.5 from there,
  // close to the filled circle's 41, so both looks have nearly the same size.
  return (
    <Svg width={size} height={size} viewBox="-46 -46 106 106">
      {isFilled ? (
        <Circle r={41} fill={color} />
      ) : (
        <Path d="M3,37 A37,37 0 1 1 36.8,-4" fill="none" {...line} />
      )}
      <Path d="M53,8 L2,13 L19,29 L29,50 Z" fill={isFilled ? theme.colors.yellow19 : 'none'} {...line} />
    </Svg>
  );
}

import type { ColorValue } from 'react-native';
import Svg, { Path } from 'react-native-svg';

export function StarOutlineIcon({ fill }: { fill: ColorValue }) {
  return (
    <Svg width={30} height={30} viewBox="0 0 30 30" fill="none">
      <Path
        fill={fill}
        stroke="#A7B0CE"
        strokeWidth={1.15385}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="M14 4.2q1-2 2 0l2.7 5.9 6.4.8q2.1.3.6 1.8l-4.7 4.4 1.2 6.4q.4 2.1-1.5 1.1L15 21.5l-5.7 3.1q-1.9 1-1.5-1.1L9 17.1l-4.7-4.4q-1.5-1.5.6-1.8l6.4-.8z"
      />
    </Svg>
  );
}

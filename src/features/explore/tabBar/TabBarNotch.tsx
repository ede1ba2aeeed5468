import { Path, Svg } from 'react-native-svg';

import { BAR_COLOR, BAR_HEIGHT } from './barLook';

/** The end of the bar, which wraps around the chat button beside it. */
export function TabBarNotch() {
  return (
    <Svg width={24} height={BAR_HEIGHT} viewBox="0 0 24 56" style={{ marginLeft: -1 }}>
      <Path d="M0 0h18q5 0 3.5 4.5a32 32 0 0 0 0 47q1.500 4.5-3.500 4.5H0z" fill={BAR_COLOR} />
    </Svg>
  );
}

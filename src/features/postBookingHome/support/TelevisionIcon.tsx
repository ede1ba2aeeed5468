import Svg, { Path } from 'react-native-svg';

import { theme } from '#/ui/tokens/colors';

export function TelevisionIcon() {
  return (
    <Svg width={20} height={20} viewBox="0 0 20 20" fill={theme.colors.green010}>
      <Path
        fillRule="evenodd"
        d="M3 3h14a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2H3a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2Zm5 3.2v5.6L12.8 9 8 6.2ZM6 16.5h8V18H6z"
      />
    </Svg>
  );
}

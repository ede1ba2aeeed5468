/*
 * Shows the shared change button with a route icon and the number of other transfers to choose
 * from.
 */
import Svg, { Circle, Path } from 'react-native-svg';

import { ChangeButton } from '#/features/shared/hotels/ChangeButton';
import { theme } from '#/ui/tokens/colors';

/**
 * Built once, outside the component, because it depends on no props and can be the same element in
 * each render.
 */
const routeIcon = (
  <Svg
    width={18}
    height={18}
    fill="none"
    stroke={theme.colors.green006}
    strokeWidth={1.3}
    strokeLinecap="round"
  >
    <Path d="M4 17s-3-2.6-3-4.8a3 3 0 0 1 6 0C7 14.4 4 17 4 17zM14 8.8S11 6.2 11 4a3 3 0 0 1 6 0c0 2.2-3 4.8-3 4.8z" />
    <Path d="M7 17h7.5a1.6 1.6 0 0 0 0-3.2h-3a1.5 1.5 0 0 1 0-3H13" />
    <Circle cx={4} cy={12.2} r={0.4} />
    <Circle cx={14} cy={4} r={0.4} />
  </Svg>
);

export function ChangeTransferButton({ count, onPress }: { count: number; onPress: () => void }) {
  return <ChangeButton icon={routeIcon} text="Change Transfers" count={count} onPress={onPress} />;
}

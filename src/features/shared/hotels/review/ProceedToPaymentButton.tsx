import Svg, { Path } from 'react-native-svg';

import { Button, type ButtonProps } from '#/ui/primitives/Button';
import { theme } from '#/ui/tokens/colors';

const lock = (
  <Svg width={14} height={16}>
    <Path
      d="M3 7V4.5a4 4 0 0 1 8 0V7h.5A1.5 1.5 0 0 1 13 8.5v6a1.5 1.5 0 0 1-1.5 1.5h-9A1.5 1.5 0 0 1 1 14.5v-6A1.5 1.5 0 0 1 2.5 7zm1.6 0h4.8V4.5a2.4 2.4 0 0 0-4.8 0z"
      fill={theme.colors.textInverse}
      fillRule="evenodd"
    />
  </Svg>
);

export function ProceedToPaymentButton(props: Pick<ButtonProps, 'loading' | 'disabled' | 'onPress'>) {
  return (
    <Button
      text="Proceed to payment"
      loadingText="Proceeding.."
      icon={lock}
      textProps={{ fontSize: 16, lineHeight: 20 }}
      alignSelf="stretch"
      gap={12}
      height={48}
      marginHorizontal={20}
      marginVertical={12}
      {...props}
    />
  );
}

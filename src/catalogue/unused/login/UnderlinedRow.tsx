/*
 * Gives the login fields a common row with a line below it that changes colour on an error. The
 * caller's props come last, so a `borderColor` among them wins over the error colour.
 */
import type { BoxProps } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { CONSTANT_seventeenthColor, CONSTANT_shade4 } from '#/ui/tokens/colors';

interface UnderlinedRowProps extends BoxProps {
  hasError?: boolean;
}

export function UnderlinedRow({ hasError = false, ...props }: UnderlinedRowProps) {
  return (
    <Row
      alignItems="center"
      gap={12}
      minHeight={48}
      borderBottomWidth={1}
      borderColor={hasError ? CONSTANT_seventeenthColor : CONSTANT_shade4}
      {...props}
    />
  );
}

import type { BoxProps } from '#/ui/primitives/Box';
import { Button, type ButtonProps } from '#/ui/primitives/Button';
import { Row } from '#/ui/primitives/Row';

interface TwoButtonBarProps extends Omit<BoxProps, 'children'> {
  /** Outlined, on the left. */
  secondary: ButtonProps;
  primary: ButtonProps;
}

const half = { flex: 1, height: 47, paddingHorizontal: 4 };

/** Two equal buttons, as the footer of a screen or a sheet. Other props are the row's. */
export function TwoButtonBar({ secondary, primary, ...props }: TwoButtonBarProps) {
  return (
    <Row gap={12} padding={16} borderTopWidth={1} borderColor="divider" {...props}>
      <Button variant="outline" {...half} {...secondary} />
      <Button {...half} {...primary} />
    </Row>
  );
}

/*
 * Draws a row with a close button and, if there is a title, a heading after it; closing is left to
 * the caller's `onClose`.
 */
import type { BoxProps } from '#/ui/primitives/Box';
import { CloseButton } from '#/ui/primitives/CloseButton';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

interface BottomSheetHeaderProps extends Omit<BoxProps, 'children'> {
  title?: string;
  onClose: () => void;
}

/** The top row of a sheet. Other props are the row's. */
export function BottomSheetHeader({ title, onClose, ...props }: BottomSheetHeaderProps) {
  // The caller's props are spread last and so win over the padding, gap and border given here.
  return (
    <Row alignItems="center" gap={8} padding={12} borderBottomWidth={1} borderColor="divider" {...props}>
      <CloseButton width={32} height={32} onPress={onClose} />
      {title ? (
        <Text role="heading" variant="heading" color="textPrimary">
          {title}
        </Text>
      ) : null}
    </Row>
  );
}

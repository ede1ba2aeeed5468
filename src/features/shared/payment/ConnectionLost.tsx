import { Button } from '#/ui/primitives/Button';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

/** Shown while the outcome of a payment can't be learnt, with the only way out. */
export function ConnectionLost({ onLeave }: { onLeave: () => void }) {
  return (
    <Row alignItems="center" gap={12} padding={16} backgroundColor="yellow001">
      <Text role="alert" variant="small" flex={1} color="yellow004">
        The connection was lost. If you have paid, please don’t pay again: we keep checking.
      </Text>
      <Button variant="outline" text="Go back" paddingHorizontal={12} onPress={onLeave} />
    </Row>
  );
}

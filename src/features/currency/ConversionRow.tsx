/*
 * Lays out one line of a conversion table over a hairline, with the result in stronger type at the
 * right.
 */
import { StyleSheet } from 'react-native';

import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_black2 } from '#/ui/tokens/colors';

/**
 * The converter passes its `from` side as `native` and its `to` side as `foreign`, also after a
 * swap, so `native` need not be rupees.
 */
interface ConversionRowProps {
  /** Like `foreign`, an amount with its currency code. */
  native: string;
  foreign: string;
}

export function ConversionRow({ native, foreign }: ConversionRowProps) {
  return (
    <Row
      justifyContent="space-between"
      paddingVertical={12}
      borderBottomWidth={StyleSheet.hairlineWidth}
      borderColor="outline"
    >
      <Text variant="body" color={CONSTANT_black2}>
        {native}
      </Text>
      <Text variant="bodyStrong" color={CONSTANT_black1}>
        {foreign}
      </Text>
    </Row>
  );
}

/*
 * Shows the tax as a single row, with its title on the left and its amount on the right, both
 * ready to print from the payment summary. The link under the amount appears only when there is a
 * receipt to open.
 */
import { openUrl } from '#/foundation/links/openUrl';
import { TextLink } from '#/ui/common/buttons/TextLink';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import type { TcsSummary } from './summarizePayments';

/** The tax collected at source. */
export function TcsCard({ tcsDetails }: { tcsDetails: TcsSummary | undefined }) {
  // Lets a tab pass on `tcsDetails` unchecked, as a trip without this tax simply gets no card.
  if (!tcsDetails) return null;
  const { title, amount, tcsReceipt } = tcsDetails;
  return (
    <Row
      alignItems="center"
      justifyContent="space-between"
      padding={16}
      borderRadius={8}
      backgroundColor="brand"
    >
      <Text variant="subheading" color="textInverse">
        {title}
      </Text>
      <Column alignItems="flex-end" gap={4}>
        <Text variant="heading" color="textInverse">
          {amount}
        </Text>
        {tcsReceipt ? (
          <TextLink color="textInverse" onPress={() => openUrl(tcsReceipt)}>
            View TCS Receipt
          </TextLink>
        ) : null}
      </Column>
    </Row>
  );
}

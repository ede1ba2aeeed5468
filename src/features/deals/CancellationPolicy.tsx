/*
 * Explains a deal's cancellation terms in a section that opens under its title, with one sentence
 * and the table of refunds.
 */
import type { DealInfo } from '#/stores/records/Itinerary';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';

import { Accordion } from './Accordion';
import { CancellationTable } from './CancellationTable';

export function CancellationPolicy({
  dealInfo,
  displayCurrency,
}: {
  dealInfo?: DealInfo;
  displayCurrency: string;
}) {
  // A missing deal, a missing list and an empty list all mean the same here: the text says that
  // nothing is refunded, and the table renders nothing below it.
  const rows = dealInfo?.cancellationTimeLineList;
  return (
    <Accordion title="Cancellation policy">
      <Column gap={12} paddingTop={8}>
        <Text lineHeight={20} color="textSecondary">
          {rows?.length
            ? 'We understand that your travel plans may change. With that in mind, Qlm Deals has a very simple cancellation policy as depicted below.'
            : 'This is a non-refundable property'}
        </Text>
        <CancellationTable cancellationTimelineList={rows} displayCurrency={displayCurrency} />
      </Column>
    </Accordion>
  );
}

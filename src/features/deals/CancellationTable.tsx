/*
 * Draws the refunds of a cancellation policy as a table of two columns, one row for each entry in
 * the order given. Cells are plain boxes, so the roles on them are what tells screen readers that
 * this is a table.
 */
import type { ReactNode } from 'react';

import { getGlobalPrice } from '#/foundation/utils/getGlobalPrice';
import { Each } from '#/ui/common/errors/Each';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

interface CancellationRow {
  /** The time of cancellation, in days before departure. */
  readonly title: string;
  /**
   * Formatted by `getGlobalPrice` together with the table's `displayCurrency`.
   */
  readonly refundAmt: number;
}

interface CancellationTableProps {
  cancellationTimelineList?: readonly CancellationRow[];
  displayCurrency?: string;
}

export function CancellationTable({ cancellationTimelineList, displayCurrency }: CancellationTableProps) {
  // Without entries the header would stand alone, so the whole table is left out.
  if (!cancellationTimelineList?.length) return null;
  return (
    <Column role="table" gap={2} borderRadius={8} overflow="hidden">
      <Row role="row" gap={2}>
        <Cell>
          <Text variant="semiBold" color="textPrimary">
            Time of cancellation
          </Text>
          <Text variant="caption" color="textMuted">
            (Days before departure)
          </Text>
        </Cell>
        <Cell>
          <Text variant="semiBold" color="textPrimary">
            Total Refund*
          </Text>
        </Cell>
      </Row>
      <Each of={cancellationTimelineList}>
        {({ title, refundAmt }) => (
          <Row role="row" gap={2}>
            <Cell>
              <Text color="textPrimary">{title}</Text>
            </Cell>
            <Cell>
              <Text color="textPrimary">
                {getGlobalPrice({ amount: refundAmt, currency: displayCurrency })}
              </Text>
            </Cell>
          </Row>
        )}
      </Each>
    </Column>
  );
}

/**
 * Equal `flex` gives both columns half the width in each row, which keeps the header and the
 * entries aligned without measuring. The background belongs to the cells, so the gaps of 2 between
 * them look like rules, and the table has to clip its overflow to get round corners.
 */
function Cell({ children }: { children: ReactNode }) {
  return (
    <Column role="cell" flex={1} justifyContent="center" padding={12} backgroundColor="surfaceMuted">
      {children}
    </Column>
  );
}

import { Fragment } from 'react';

import { SectionContainer } from '#/features/shared/hotels/SectionContainer';
import { getRoomText } from '#/features/shared/hotels/stayTexts';
import { formatPrice } from '#/foundation/utils/formatPrice';
import { readRecords } from '#/foundation/utils/readRecords';
import type { ItineraryHeader } from '#/stores/records/Itinerary';
import { Divider } from '#/ui/common/layout/Divider';
import { formatEnumLabel } from '#/ui/common/utils/formatEnumLabel';
import { Row } from '#/ui/primitives/Row';
import { Text, type TextProps } from '#/ui/primitives/Text';

interface PriceDetailsProps {
  roomCount: number;
  nightText: string;
  itinerary: Pick<ItineraryHeader, 'totalCost' | 'netCost' | 'taxesAndFees'>;
  displayCurrency?: string;
  couponAmount?: number;
  /** Shows the total as the price of the rooms, as for deals. */
  isDeal?: boolean;
  /** The amount that is paid now, for a deal that is paid in parts. */
  initialPaymentAmount?: number;
}

interface PriceRow {
  label: string;
  amount?: number;
  sign?: string;
  look?: TextProps;
}

export function PriceDetails({
  roomCount,
  nightText,
  itinerary: { totalCost, netCost, taxesAndFees },
  displayCurrency,
  couponAmount,
  isDeal,
  initialPaymentAmount,
}: PriceDetailsProps) {
  const strong = { variant: 'bodyStrong' } as const;
  const rows: PriceRow[] = [
    { label: `${getRoomText(roomCount)} - ${nightText}`, amount: isDeal ? totalCost : netCost },
    ...readRecords(taxesAndFees?.costings)
      .filter(({ cost }) => Number(cost))
      .map(({ pricing, cost }) => ({ label: toLabel(pricing), amount: cost })),
  ];
  if (couponAmount) {
    rows.push({ label: 'Coupon', amount: couponAmount, sign: '-', look: { ...strong, color: 'primary003' } });
  }
  rows.push({ label: 'Total', amount: totalCost, look: strong });
  if (initialPaymentAmount !== undefined) {
    rows.push({ label: 'Initial amount *', amount: initialPaymentAmount, look: strong });
  }

  return (
    <SectionContainer title="Price" marginBottom={0}>
      {rows.map(({ label, amount = 0, sign = '', look }, index) => (
        <Fragment key={index}>
          {index > 0 && <Divider />}
          <Row accessible justifyContent="space-between" gap={16}>
            <Text variant="body" color="textPrimary" {...look}>
              {label}
            </Text>
            <Text variant="body" flexShrink={0} color="textPrimary" {...look}>
              {sign + formatPrice(Number(amount), displayCurrency)}
            </Text>
          </Row>
        </Fragment>
      ))}
    </SectionContainer>
  );
}

/** "SERVICE_FEE" reads "Service fee", but a short code such as "GST" is an abbreviation. */
const toLabel = (code = '') => (code.length <= 3 ? code : formatEnumLabel(code));

import { formatTripDay } from '#/foundation/utils/tripDays';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_firstColor } from '#/ui/tokens/colors';
import { CONSTANT_commonDateFormat } from '#/ui/tokens/dateFormats';

/** The day of the booking. Without one there is no line. */
export function VoucherDateLine({ date }: { date?: number }) {
  return date ? (
    <Text variant="bodyStrong" color={CONSTANT_firstColor}>
      {formatTripDay(date, CONSTANT_commonDateFormat)}
    </Text>
  ) : null;
}

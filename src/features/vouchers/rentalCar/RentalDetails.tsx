/*
 * Draws two blocks of a rental voucher: the period with its two dates, and a table of facts about
 * the car and its passengers. The dates come from the voucher alone, while the times are the
 * booking's. The passengers come from whoTravels, not from the rental.
 */
import { observer } from 'mobx-react-lite';

import { formatBookedDay } from '#/features/vouchers/formatBookedDay';
import { CheckInCheckOutRow } from '#/features/vouchers/frame/CheckInCheckOutRow';
import { whoTravels } from '#/features/vouchers/whoTravels';
import { countOf } from '#/foundation/utils/countOf';
import { toDisplayCase } from '#/foundation/utils/toDisplayCase';
import { NameValueRows } from '#/ui/common/lists/NameValueRows';
import { CONSTANT_commonDateFormat, CONSTANT_commonDateFormatReverse } from '#/ui/tokens/dateFormats';

import type { RentalCarItem } from './RentalCarVoucherScreen';

/**
 * When the car is rented. Times that the voucher brings stand further down instead, with its instructions.
 */
export function RentalPeriod({ rentalCar }: { rentalCar: RentalCarItem }) {
  // With a booking time of 0900 and a voucher time of 09:00 am, an empty string is passed here and
  // PickupAndDrop shows 09:00 am. Only without the voucher's time is 0900 passed to this row.
  const { pickupTime, dropTime, voucher = {} } = rentalCar;
  return (
    <CheckInCheckOutRow
      checkInTitle="PICK UP"
      checkInDate={formatBookedDay(voucher.pickupDateStr, CONSTANT_commonDateFormat)}
      checkInTime={voucher.pickupTimeStr ? '' : pickupTime}
      checkOutTitle="DROP OFF"
      checkOutDate={formatBookedDay(voucher.dropDateStr, CONSTANT_commonDateFormatReverse)}
      checkOutTime={voucher.dropTimeStr ? '' : dropTime}
    />
  );
}

export const RentalDetails = observer(function RentalDetails({ rentalCar }: { rentalCar: RentalCarItem }) {
  // A duration of 0 counts as unknown and gives NA. GPS differs: a missing value reads as No, not
  // as NA.
  const { vehicle, duration, voucher = {} } = rentalCar;
  const { leadPassenger, passengerCount } = whoTravels();
  return (
    <NameValueRows
      isWrapping
      sections={[
        { name: 'Lead passenger', value: leadPassenger },
        { name: 'No of Passengers', value: passengerCount },
        { name: 'Vehicle type', value: vehicle ? toDisplayCase(vehicle) : 'NA' },
        { name: 'Model', value: voucher.vehicleName || 'NA' },
        { name: 'Duration', value: duration ? countOf(duration, 'day') : 'NA' },
        { name: 'GPS Included', value: voucher.gpsIncluded ? 'Yes' : 'No' },
        { name: 'Insurance Type', value: voucher.insuranceType || 'NA' },
      ]}
    />
  );
});

/*
 * Draws the tables of a transfer voucher: general details, train seats and arrival. The caller
 * works out the kind of vehicle and passes it as flags, which choose the rows. Where a row has two
 * sources, the voucher's value wins over the booking's.
 */
import { observer } from 'mobx-react-lite';

import { formatClockTime } from '#/features/vouchers/formatClockTime';
import { whoTravels } from '#/features/vouchers/whoTravels';
import { toDisplayCase } from '#/foundation/utils/toDisplayCase';
import type { TrainVoucher } from '#/stores/records/Voucher';
import { NameValueRows } from '#/ui/common/lists/NameValueRows';
import { SectionHeader } from '#/ui/common/lists/SectionHeader';

import type { TransferItem } from './TransferVoucherScreen';

interface DetailsProps {
  transfer: TransferItem;
  isTrain: boolean;
}

export const TransferDetails = observer(function TransferDetails({ transfer, isTrain }: DetailsProps) {
  const { vehicle, type, departureTime, pickup, voucher = {} } = transfer;
  const { leadPassenger, passengerCount } = whoTravels();
  // A train ignores the voucher's transferType and shows the type of the booking. If nothing is
  // found, kind is empty and no Type row is given, whereas a missing vehicle still gets a row with
  // NA.
  const kind = isTrain ? type : voucher.transferType || type;
  return (
    <NameValueRows
      isWrapping
      sections={[
        { name: 'Lead passenger', value: leadPassenger },
        { name: 'No of Passengers', value: passengerCount },
        { name: 'Vehicle type', value: vehicle ? toDisplayCase(vehicle) : 'NA' },
        isTrain && {
          name: 'Departure Time',
          value: voucher.departureTimeStr || formatClockTime(departureTime) || 'NA',
        },
        isTrain && { name: 'Departure Station', value: voucher.from || pickup || 'NA' },
        kind && { name: 'Type', value: toDisplayCase(kind) },
      ]}
    />
  );
});

/** The details of a train with reserved seats. */
export function TrainDetails({ voucher }: { voucher: Partial<TrainVoucher> }) {
  // These values are passed as they are, with no NA put in for missing ones.
  return (
    <>
      <SectionHeader sectionName="Train details" />
      <NameValueRows
        isWrapping
        containerStyle={belowHeader}
        sections={[
          { name: 'Train name', value: voucher.trainName },
          { name: 'Train information', value: voucher.trainInfo },
          { name: 'Coach number', value: voucher.coachNumber },
          { name: 'Seat number', value: voucher.seatNo },
          { name: 'Ticket Type', value: voucher.ticketType },
          { name: 'Ticket Format', value: voucher.ticketFormat },
        ]}
      />
    </>
  );
}

export function ArrivalDetails({ transfer, isTrain, isFerry }: DetailsProps & { isFerry: boolean }) {
  const { pickup, drop, arrivalTime, voucher = {} } = transfer;
  // Only a ferry takes its starting point from the voucher. With a booking from Pier and a voucher
  // from Dock 3, a ferry starts at Dock 3 and a car at Pier, though its voucher has the same
  // field. A train's rows below read voucher.to directly.
  const { from, to } = isFerry ? voucher : {};
  const rows = isTrain
    ? [
        { name: 'Arrival at', value: voucher.to || drop || 'NA' },
        { name: 'Arrival Time', value: voucher.arrivalTimeStr || formatClockTime(arrivalTime) || 'NA' },
      ]
    : [
        { name: 'Starting point', value: from || pickup || 'NA' },
        { name: 'Pickup time', value: voucher.pickupTimeStr || 'NA' },
        { name: 'Drop off point', value: to || drop || 'NA' },
      ];
  return (
    <>
      <SectionHeader sectionName="Arrival details" />
      <NameValueRows isWrapping containerStyle={belowHeader} sections={rows} />
    </>
  );
}

const belowHeader = { marginTop: 0 };

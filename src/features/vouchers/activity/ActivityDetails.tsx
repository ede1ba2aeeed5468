/*
 * Builds the rows of names and values for an activity: its general details and, for one with a
 * transfer, how and when the travellers are fetched. Both components prefer what the voucher says,
 * then fall back to the tour grade that was booked, then to 'NA'.
 */
import { observer } from 'mobx-react-lite';

import { formatClockTime } from '#/features/vouchers/formatClockTime';
import { whoTravels } from '#/features/vouchers/whoTravels';
import { toDisplayCase } from '#/foundation/utils/toDisplayCase';
import { NameValueRows } from '#/ui/common/lists/NameValueRows';

import type { ActivityItem } from './ActivityVoucherScreen';
import { hasTransfer } from './meetingPoint';

export const ActivityDetails = observer(function ActivityDetails({ activity }: { activity: ActivityItem }) {
  const { free, selectedTourGrade, voucher = {} } = activity;
  const { leadPassenger, passengerCount } = whoTravels();
  const duration = { name: 'Duration', value: formatDuration(voucher.duration) };
  const start = {
    name: 'Starts at',
    value: voucher.departureTimeStr || formatClockTime(selectedTourGrade?.departureTime) || 'NA',
  };
  // A free activity has no booking, so its rows leave out who booked and for how many. The start
  // is dropped where there is a transfer, as TransferInfo gives a pick up time instead.
  const rows = free
    ? [duration, start, { name: 'Type', value: 'Self Exploration' }]
    : [
        { name: 'Booked by', value: leadPassenger },
        { name: 'No. of pax', value: passengerCount },
        !hasTransfer(activity) && start,
        duration,
      ];
  return <NameValueRows isWrapping sections={rows} />;
});

/** How the travellers are fetched. */
export function TransferInfo({ activity: { selectedTourGrade, voucher = {} } }: { activity: ActivityItem }) {
  // Uses || so that an empty string in the voucher also falls through to the tour grade.
  const transferType = voucher.transferType || selectedTourGrade?.transferType;
  return (
    <NameValueRows
      isWrapping
      containerStyle={{ marginTop: 0 }}
      sections={[
        { name: 'Transfer Type', value: transferType ? toDisplayCase(transferType) : 'NA' },
        {
          name: 'Pick up time',
          value:
            voucher.pickupDetail?.[0]?.pickupTime ||
            formatClockTime(selectedTourGrade?.departureTime) ||
            'NA',
        },
      ]}
    />
  );
}

/**
 * Parts that are 0 are filtered out: 150 gives '2 hrs 30 mins', 120 gives '2 hrs' and 45 gives '45
 * mins'. A missing duration counts as 0 and gives an empty string.
 */
function formatDuration(minutes = 0): string {
  const hours = Math.floor(minutes / 60);
  return [hours && `${hours} hrs`, minutes % 60 && `${minutes % 60} mins`].filter(Boolean).join(' ');
}

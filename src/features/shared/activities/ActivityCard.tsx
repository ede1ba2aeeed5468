/*
 * Turns an activity record into the props of the shared card: photo, title, kind of tour, and
 * lines for duration, refund and group. Bookings and the price badge are added when a currency is
 * given.
 */
import { refundLine } from '#/features/shared/itinerary/lineItems/cardLines';
import type { Activity } from '#/stores/records/Activity';
import { getImgixUrl } from '#/ui/common/images/getImgixUrl';
import { SpeedboatTransfer } from '#/ui/kit/SpeedboatTransfer';
import { CONSTANT_activityLargePlaceHolder } from '#/ui/tokens/images';

import { describeActivityPrice, describeTour, durationLines } from './describeActivity';

interface ActivityCardProps {
  activity: Activity;
  /** Without it the card says nothing of bookings and prices. */
  displayCurrency?: string;
  onPress: () => void;
}

export function ActivityCard({ activity, displayCurrency, onPress }: ActivityCardProps) {
  const { mainPhoto, title, refundable, privateTour, bookings } = activity;
  // Without a currency this is undefined, and spreading it below adds no props at all. With one, a
  // missing count reads "0 bookings".
  const sale = displayCurrency
    ? { bookings: `${bookings ?? 0} bookings`, ...describeActivityPrice(activity, displayCurrency) }
    : undefined;

  // An empty photo address falls back to the placeholder just as a missing one does.
  return (
    <SpeedboatTransfer
      variant="alternate"
      backgroundColor="surface"
      image={getImgixUrl({ src: mainPhoto || CONSTANT_activityLargePlaceHolder })}
      title={title}
      text={describeTour(activity)}
      inclusion={{
        data: [
          ...durationLines(activity),
          refundLine(refundable),
          { icon: 'People', text: privateTour ? 'Private' : 'Shared' },
        ],
      }}
      {...sale}
      onPress={onPress}
    />
  );
}

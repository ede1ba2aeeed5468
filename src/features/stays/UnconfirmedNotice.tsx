import { LoadFailed } from '#/ui/screen/LoadFailed';

import { useOTAHotelContext } from './state/stayFlow';

/** Stands in place of the way to the payment while the stay on the screen may not be the one that would be paid. */
export function UnconfirmedNotice() {
  const [, { confirmItinerary }] = useOTAHotelContext();
  return (
    <LoadFailed
      message="We couldn’t load the latest price of your stay."
      padding={16}
      onRetry={confirmItinerary}
    />
  );
}

import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { createStack } from '#/ui/navigation/createStack';

import { ItineraryBookingProvider } from './bookingFlow';
import { bookingStack } from './routes';

const BookingStack = createStack(bookingStack);

/**
 * The booking of an itinerary, from the live price to the result of the payment. Another itinerary starts
 * anew.
 */
export function ItineraryBookingScreen({ route }: ScreenProps<'ItineraryBookingScreen'>) {
  const { itineraryId } = route.params;
  return (
    <ItineraryBookingProvider key={itineraryId} initialState={{ itineraryId }}>
      <BookingStack />
    </ItineraryBookingProvider>
  );
}

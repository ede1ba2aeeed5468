/*
 * Lets the user pick another check-in date for a deal under review, in a calendar whose length of
 * stay is fixed by the itinerary's nights. The component keeps no state: the open flag, the
 * running check and the error all come from `dateChange`, which the review screen reads for its
 * footer as well. A changed date goes to `confirm`, which closes the calendar only once a bookable
 * live price has come back.
 */
import { DealCalendar } from '#/features/deals/DealCalendar';
import { HighlightText } from '#/features/shared/hotels/HighlightText';
import type { ItineraryHeader } from '#/stores/records/Itinerary';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';

import type { DateChange } from './useDateChange';

interface EditTravelDateProps {
  itinerary: ItineraryHeader;
  checkInDate: string;
  dateChange: DateChange;
}

export function EditTravelDate({ itinerary, checkInDate, dateChange }: EditTravelDateProps) {
  const { isOpen, isChecking, errorText, confirm, close } = dateChange;
  return (
    <DealCalendar
      open={isOpen}
      dealInfo={itinerary.dealInfo}
      value={checkInDate}
      closeOnDateSelect={false}
      selectDateCount={itinerary.nights}
      buttonElement={
        <Box
          alignItems="center"
          justifyContent="center"
          height={48}
          borderRadius={8}
          opacity={isChecking ? 0.6 : 1}
          backgroundColor="brand"
        >
          <Text variant="bodyStrong" color="textInverse">
            {isChecking ? 'Checking availability..' : 'Save'}
          </Text>
        </Box>
      }
      errorElement={errorText ? <HighlightText role="alert" text={errorText} /> : undefined}
      onChange={({ date }) => void confirm(date)}
      onClose={close}
    />
  );
}

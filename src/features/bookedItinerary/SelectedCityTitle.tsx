/*
 * Finds the stay that covers the given day and shows its city as the header title, with the length
 * of the stay unless the trip has an open date. A tap records a click and then switches on the
 * itinerary selection in the shared app state.
 */
import { observer } from 'mobx-react-lite';

import { formatStay } from '#/features/shared/bookedTrip/formatStay';
import { ItineraryTitleHeader } from '#/features/shared/bookedTrip/ItineraryTitleHeader';
import { recordEvent } from '#/foundation/analytics/recordEvent';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';
import { rootStore } from '#/stores/rootStore';
import { Touchable } from '#/ui/common/buttons/Touchable';

interface SelectedCityTitleProps {
  day?: Date;
  hasOpenDate: boolean;
}

/** The city where the travellers are on a day. A tap offers the others. */
export const SelectedCityTitle = observer(function SelectedCityTitle({
  day,
  hasOpenDate,
}: SelectedCityTitleProps) {
  const { cities } = rootStore.itineraries;
  // Both ends count, so on a day shared by two stays the earlier one in the list wins. No day, or
  // a day outside every stay, gives the first city.
  const stay = cities.find(({ startDay, endDay }) => day && day >= startDay && day <= endDay) ?? cities[0];
  // Without cities there is nothing to choose from, so this title has no dropdown and takes no
  // taps.
  if (!stay) return <ItineraryTitleHeader title="Your Itinerary" disableDropDown />;

  const open = () => {
    const { event, click } = analyticsEvents.BookedItinerary;
    recordEvent(event, { click: click.header });
    rootStore.appState.toggleItinerarySelection(true);
  };
  return (
    <Touchable flexShrink={1} onPress={open}>
      <ItineraryTitleHeader title={stay.city} duration={hasOpenDate ? '' : formatStay(stay)} />
    </Touchable>
  );
});

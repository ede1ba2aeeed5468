/*
 * Puts up to three things above the feed: the cards for a cancelled trip, the card that asks about
 * past days, and the revised itinerary. Each has its own condition, so they can show together or
 * not at all. The first and the last depend on the selected itinerary, the second on
 * useDayFeedback.
 */
import { observer } from 'mobx-react-lite';

import { AlertCard } from '#/features/shared/feedWidgets/alerts/AlertCard';
import { ToolTip } from '#/features/shared/feedWidgets/toolTip/ToolTip';
import { SCREEN_PELMAR_CHAT } from '#/foundation/constants/routeNames';
import { CONSTANT_tripCancelledText } from '#/foundation/constants/uiTexts';
import { rootStore } from '#/stores/rootStore';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { CONSTANT_firstColor } from '#/ui/tokens/colors';
import { CONSTANT_infoBoxIllus } from '#/ui/tokens/images';

import { DayFeedbackCard } from './feedback/DayFeedbackCard';
import { useDayFeedback } from './feedback/useDayFeedback';
import { RevisedItinerary } from './RevisedItinerary';
import { spaceBelow } from './spaceBelow';

/** The cards that the app adds by itself, above those of the back end. */
export const FeedTop = observer(function FeedTop() {
  // With no itinerary the empty object leaves all three values undefined, so just the feedback
  // card can show.
  const { cancelled, revisedItineraryUrlKey, itineraryId } =
    rootStore.itineraries.selectedItinerary.itinerary ?? {};
  const days = useDayFeedback();
  // The comparison with 0 and the null for a missing key matter: a bare 0 or an empty string would
  // count as text, which React Native doesn't accept outside a Text.
  return (
    <>
      {cancelled && <CancelledTrip itineraryId={itineraryId} />}
      {days.length > 0 && (
        <WidgetBoundary data={days}>
          <DayFeedbackCard data={days} containerStyle={spaceBelow} />
        </WidgetBoundary>
      )}
      {revisedItineraryUrlKey ? <RevisedItinerary fileKey={revisedItineraryUrlKey} /> : null}
    </>
  );
});

/**
 * Its ticket button carries the itinerary's id in modalData, so that the chat screen is told which
 * trip the query is about.
 */
function CancelledTrip({ itineraryId }: { itineraryId?: string }) {
  return (
    <>
      <AlertCard
        elements={[
          {
            title: CONSTANT_tripCancelledText,
            message: 'We look forward to crafting your next dream vacation. Adios!',
            type: 'alert',
          },
        ]}
        containerStyle={spaceBelow}
      />
      <ToolTip
        title="Have queries regarding your vacation?"
        text="Raise a ticket & our team will get back to you."
        image={CONSTANT_infoBoxIllus}
        options={[
          {
            title: 'Raise a ticket',
            color: CONSTANT_firstColor,
            link: SCREEN_PELMAR_CHAT,
            modalData: { type: 'Other', itineraryId },
          },
        ]}
        containerStyle={spaceBelow}
      />
    </>
  );
}

import type { ItineraryDetail } from '#/stores/records/Itinerary';

export interface SectionProps {
  /** The costed itinerary. */
  record: ItineraryDetail;
}

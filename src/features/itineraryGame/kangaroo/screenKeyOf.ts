/*
 * Builds the text key under which a screen's kangaroo counts as collected, from the route name and
 * the values that tell its subjects apart.
 */
import type { RouteParams } from '#/foundation/navigation/RouteParams';

/**
 * Ties each function to the parameters of its own route. Entries are optional; a route without one
 * is keyed by its name alone.
 */
type Subjects = { [Name in keyof RouteParams]?: (params: RouteParams[Name]) => unknown[] };

/**
 * Gives the alternate flow of a detail screen a key of its own, apart from the same item opened
 * from the plan.
 */
const flowOf = (isAlternateFlow?: boolean) => (isAlternateFlow ? ['alternateflow'] : []);

const subjects: Subjects = {
  ItineraryGameHotelListing: ({ cityId }) => [cityId],
  ItineraryGameHotelDetail: ({ isAlternateFlow, cityId, hotelData }) => [
    ...flowOf(isAlternateFlow),
    cityId,
    hotelData.planningToolId,
  ],
  ItineraryGameRoomList: ({ selectedRoom }) => [selectedRoom.roomTypeCode],
  ItineraryGameActivityListing: ({ cityId, activitySlotKey }) => [cityId, activitySlotKey],
  ItineraryGameActivityDetail: ({ isAlternateFlow, cityId, activityData, planningToolId }) => [
    ...flowOf(isAlternateFlow),
    cityId,
    activityData.planningToolId ?? planningToolId,
  ],
  ItineraryGameTransferListing: ({ fromCityId, toCityId, transferListingData }) => [
    fromCityId,
    toCityId,
    transferListingData.mode,
  ],
};

/** Names a screen with what it is about. Each key yields one kangaroo at most. */
export function screenKeyOf({ name, params }: { name: string; params?: object }): string {
  // The cast is needed because the type system cannot match a name known only at run time with its
  // parameters. City 5 and hotel 12 in the alternate flow give
  // "ItineraryGameHotelDetail_alternateflow_5_12".
  const subjectOf = subjects[name as keyof RouteParams] as ((params?: object) => unknown[]) | undefined;
  return [name, ...(subjectOf?.(params) ?? [])].join('_');
}

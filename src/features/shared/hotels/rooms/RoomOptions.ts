import type { Room } from '#/stores/records/Hotel';

/** A room that the stay can be changed to. It doesn't always say who sleeps in it. */
export type RoomOption = Omit<Room, 'roomConfiguration'> & Partial<Pick<Room, 'roomConfiguration'>>;

/** What the back end offers for one room of a stay. */
export interface RoomOptions {
  readonly currentRoomCostingVO?: RoomOption;
  readonly roomCostingVOList?: readonly RoomOption[];
}

/** One type of room with all its rates, cheapest first. */
export interface RoomTypeCard {
  readonly roomName: string;
  readonly images?: readonly string[];
  readonly defaultAminities: { area: string; bed?: string; people: string };
  readonly aminities?: readonly string[];
  readonly rawRoomsData: readonly RoomOption[];
}

export interface RoomChange {
  newIdentifier: string;
  selectedMealCode?: string;
  selectedRoomTypeCode?: string;
}

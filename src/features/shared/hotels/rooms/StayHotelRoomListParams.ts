import type { RoomChange, RoomOption, RoomTypeCard } from './RoomOptions';
import type { RoomPricing } from './toRoomOffer';

export interface StayHotelRoomListParams extends RoomPricing {
  title: string;
  alternates?: readonly RoomTypeCard[];
  /** Whether the user is warned before the change, because another room resets the chosen transfers. */
  showTransferChangeAlert?: boolean;
  /**
   * Sends the change, before `onSelect` is called. When it rejects, the screen stays, and telling the user is
   * up to the caller.
   */
  onChangeApiCall?: (change: RoomChange) => Promise<unknown>;
  onSelect?: (room: RoomOption) => void;
}

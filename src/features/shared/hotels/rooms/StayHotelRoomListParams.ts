import type { RoomChange, RoomOption, RoomTypeCard } from './RoomOptions';
import type { RoomPricing } from './toRoomOffer';

export interface StayHotelRoomListParams extends RoomPricing {
  title: string;
  alternates?: readonly RoomTypeCard[];
  /** Asks first, because another room resets the chosen transfers. */
  showTransferChangeAlert?: boolean;
  /** Runs before `onSelect`. When it rejects the screen stays, and telling the user is up to the caller. */
  onChangeApiCall?: (change: RoomChange) => Promise<unknown>;
  onSelect?: (room: RoomOption) => void;
}

/*
 * Draws the voucher of one booked hotel. The route brings a hotel, which goes through
 * `useLatestItem` together with a lookup in the itineraries store, and the rest of the screen is
 * built from the hotel that comes back. `VoucherFrame` gets its header and parts as functions, so
 * their contents are worked out when the frame calls them.
 */
import { observer } from 'mobx-react-lite';

import { formatBookedDay } from '#/features/vouchers/formatBookedDay';
import { AddressSection } from '#/features/vouchers/frame/AddressSection';
import { AlertBox } from '#/features/vouchers/frame/AlertBox';
import { CheckInCheckOutRow } from '#/features/vouchers/frame/CheckInCheckOutRow';
import { DirectionsContactActions } from '#/features/vouchers/frame/DirectionsContactActions';
import { useLatestItem } from '#/features/vouchers/frame/useLatestItem';
import { VoucherFrame } from '#/features/vouchers/frame/VoucherFrame';
import type { VoucherItem } from '#/features/vouchers/frame/VoucherItem';
import { VoucherTitle } from '#/features/vouchers/frame/VoucherTitle';
import {
  CONSTANT_hotelDefaultCheckInTime,
  CONSTANT_hotelDefaultCheckOutTime,
} from '#/foundation/constants/appConstants';
import { CONSTANT_voucherText } from '#/foundation/constants/uiTexts';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import type { CostedHotel } from '#/stores/records/Hotel';
import type { HotelVoucher } from '#/stores/records/Voucher';
import { rootStore } from '#/stores/rootStore';
import { ConditionsApplyNote } from '#/ui/common/layout/ConditionsApplyNote';
import { SectionHeader } from '#/ui/common/lists/SectionHeader';
import { CONSTANT_commonDateFormat, CONSTANT_commonDateFormatReverse } from '#/ui/tokens/dateFormats';

import { HotelAmenities } from './HotelAmenities';
import { HotelRooms } from './HotelRooms';

export type HotelItem = VoucherItem<CostedHotel, HotelVoucher>;

export const HotelVoucherScreen = observer(function HotelVoucherScreen({
  navigation,
  route,
}: ScreenProps<'HotelVoucher'>) {
  // With an open date the row of check-in and check-out is left out. An order id hides the
  // inclusions of the rooms.
  const { openDate, orderId } = route.params ?? {};
  const hotel = useLatestItem(route.params?.hotel ?? {}, (key) => rootStore.itineraries.getHotelById(key));
  const { voucher = {}, imageURL, lat, lon } = hotel;
  return (
    <VoucherFrame
      navigation={navigation}
      header={() => {
        // Rooms without a reference are dropped: 'A1', undefined and 'B2' give 'A1, B2'. With no
        // references at all the ids are an empty string, and `barText` is then empty too, not a
        // label with nothing behind it.
        const references = (voucher.rooms ?? []).map((room) => room.bookingReferenceId);
        const bookingIds = references.filter(Boolean).join(', ');
        return {
          image: { uri: imageURL },
          infoText: 'BOOKING ID',
          title: bookingIds,
          barText: bookingIds && `Booking ID - ${bookingIds}`,
          voucherUrl: voucher.voucherUrl,
        };
      }}
      parts={[
        () => !openDate && <Stay hotel={hotel} />,
        () => <VoucherTitle name={hotel.name} />,
        () => <SectionHeader sectionName="Booking details" />,
        () => <HotelRooms hotel={hotel} hidesInclusions={Boolean(orderId)} />,
        () => <AddressSection address={voucher.hotelAddress1 || voucher.hotelAddress2} />,
        () => <DirectionsContactActions contact={hotel.mobile} location={{ lat, lon }} />,
        () => <AlertBox alertText={lat && lon ? `${directions}\n\n${deposit}` : deposit} />,
        () => <HotelAmenities amenities={hotel.amenityDisplayList} />,
        () => <ConditionsApplyNote text={CONSTANT_voucherText.hotelTimingConditionText} />,
      ]}
    />
  );
});

/**
 * Read inside a part's function, which runs after the module has loaded, so the declaration may
 * stand below the component.
 */
const { directionsDisclaimerText: directions, securityDepositText: deposit } = CONSTANT_voucherText;

/**
 * Each day comes from the voucher, or from the hotel when the voucher's is missing or empty. The
 * times fall back to the app's default hours, and the star is added to either kind.
 */
function Stay({ hotel: { voucher = {}, ...hotel } }: { hotel: HotelItem }) {
  return (
    <CheckInCheckOutRow
      checkInDate={formatBookedDay(voucher.checkInDate || hotel.checkInDate, CONSTANT_commonDateFormat)}
      checkInTime={`${voucher.checkInTime || CONSTANT_hotelDefaultCheckInTime}*`}
      checkOutDate={formatBookedDay(
        voucher.checkOutDate || hotel.checkOutDate,
        CONSTANT_commonDateFormatReverse,
      )}
      checkOutTime={`${voucher.checkOutTime || CONSTANT_hotelDefaultCheckOutTime}*`}
    />
  );
}

/*
 * Shows the voucher of a rented car. The car given on opening goes through useLatestItem together
 * with a lookup in the store, and the result feeds the header and the parts below it. Facts about
 * the car and its two counters are split between RentalDetails and PickupAndDrop.
 */
import { observer } from 'mobx-react-lite';

import { AlertBox } from '#/features/vouchers/frame/AlertBox';
import { bookingHeader } from '#/features/vouchers/frame/bookingHeader';
import { DirectionsContactActions } from '#/features/vouchers/frame/DirectionsContactActions';
import { useLatestItem } from '#/features/vouchers/frame/useLatestItem';
import { VoucherFrame } from '#/features/vouchers/frame/VoucherFrame';
import type { VoucherItem } from '#/features/vouchers/frame/VoucherItem';
import { VoucherTitle } from '#/features/vouchers/frame/VoucherTitle';
import { CONSTANT_voucherText } from '#/foundation/constants/uiTexts';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import type { CostedRentalCar } from '#/stores/records/Transfer';
import type { RentalCarVoucher } from '#/stores/records/Voucher';
import { rootStore } from '#/stores/rootStore';
import { getTransferImageUrl } from '#/ui/tokens/getTransferImageUrl';

import { PickupAndDrop } from './PickupAndDrop';
import { RentalDetails, RentalPeriod } from './RentalDetails';

export type RentalCarItem = VoucherItem<CostedRentalCar, RentalCarVoucher>;

export const RentalCarVoucherScreen = observer(function RentalCarVoucherScreen({
  navigation,
  route,
}: ScreenProps<'RentalCarVoucher'>) {
  const rentalCar = useLatestItem(route.params?.rentalCar ?? {}, (key) =>
    rootStore.itineraries.getRentalCarById(key),
  );
  // The voucher may be absent, so it defaults to an empty object and its fields can be read
  // without a check.
  const { voucher = {}, vehicle, type, pickup, drop } = rentalCar;
  const { pickupLocation, dropLocation } = voucher;
  // Both places come from the same source. If the voucher names Airport as pick-up but no drop,
  // and the booking goes from Station to Harbour, the title is Station to Harbour, not Airport to
  // Harbour. If one end is still missing, VoucherTitle gets no name.
  const [from, to] = pickupLocation && dropLocation ? [pickupLocation, dropLocation] : [pickup, drop];
  return (
    <VoucherFrame
      navigation={navigation}
      header={() => bookingHeader(voucher, getTransferImageUrl(vehicle, type))}
      parts={[
        () => <RentalPeriod rentalCar={rentalCar} />,
        () => <VoucherTitle name={from && to && `${from} to ${to}`} />,
        () => <RentalDetails rentalCar={rentalCar} />,
        () => <PickupAndDrop rentalCar={rentalCar} />,
        () => <AlertBox mode="info" alertText={CONSTANT_voucherText.rentalCarMinBalanceText} />,
        () => <DirectionsContactActions contact={voucher.contactNumber} />,
      ]}
    />
  );
});

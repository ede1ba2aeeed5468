import { AlertBox } from '#/features/vouchers/frame/AlertBox';
import { DirectionsContactActions } from '#/features/vouchers/frame/DirectionsContactActions';
import { VoucherFrame } from '#/features/vouchers/frame/VoucherFrame';
import type { VoucherItem } from '#/features/vouchers/frame/VoucherItem';
import { VoucherTitle } from '#/features/vouchers/frame/VoucherTitle';
import { CONSTANT_voucherText } from '#/foundation/constants/uiTexts';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import type { CostedRentalCar } from '#/stores/records/Transfer';
import type { RentalCarVoucher } from '#/stores/records/Voucher';
import { getTransferImageUrl } from '#/ui/tokens/getTransferImageUrl';

import { PickupAndDrop } from './PickupAndDrop';
import { RentalDetails, RentalPeriod } from './RentalDetails';

export type RentalCarItem = VoucherItem<CostedRentalCar, RentalCarVoucher>;

interface RentalCarVoucherParams {
  rentalCar?: RentalCarItem;
}

export function RentalCarVoucherScreen({
  navigation,
  route,
}: ScreenProps<RentalCarVoucherParams | undefined>) {
  const { rentalCar = {} } = route.params ?? {};
  const { voucher = {}, pickup, drop } = rentalCar;
  const { bookingId, pickupLocation, dropLocation } = voucher;
  const [from, to] = pickupLocation && dropLocation ? [pickupLocation, dropLocation] : [pickup, drop];

  return (
    <VoucherFrame
      navigation={navigation}
      image={{ uri: getTransferImageUrl(rentalCar.vehicle, rentalCar.type) }}
      infoText="BOOKING REFERENCE"
      title={bookingId}
      barText={bookingId ? `Booking Reference - ${bookingId}` : ''}
      voucherUrl={voucher.voucherUrl}
    >
      <RentalPeriod rentalCar={rentalCar} />
      <VoucherTitle name={from && to && `${from} to ${to}`} />
      <RentalDetails rentalCar={rentalCar} />
      <PickupAndDrop rentalCar={rentalCar} />
      <AlertBox mode="info" alertText={CONSTANT_voucherText.rentalCarMinBalanceText} />
      <DirectionsContactActions contact={voucher.contactNumber} />
    </VoucherFrame>
  );
}

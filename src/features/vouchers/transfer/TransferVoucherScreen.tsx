/*
 * Shows the voucher of a transfer by road, ferry or train in one screen, whose parts look at the
 * vehicle to decide what to draw. findTransfer picks the store lookup by the vehicle given on
 * opening, and useLatestItem gets it as a callback. The resulting item, with its voucher, goes to
 * the header, to the tables of details, and to the parts for the meeting point and the
 * instructions.
 */
import { observer } from 'mobx-react-lite';

import { AddressSection } from '#/features/vouchers/frame/AddressSection';
import { AlertBox } from '#/features/vouchers/frame/AlertBox';
import { bookingHeader } from '#/features/vouchers/frame/bookingHeader';
import { CollapsibleHtmlText } from '#/features/vouchers/frame/CollapsibleHtmlText';
import { DirectionsContactActions } from '#/features/vouchers/frame/DirectionsContactActions';
import { LightboxButton } from '#/features/vouchers/frame/LightboxButton';
import { useLatestItem } from '#/features/vouchers/frame/useLatestItem';
import { VoucherDateLine } from '#/features/vouchers/frame/VoucherDateLine';
import { VoucherFrame } from '#/features/vouchers/frame/VoucherFrame';
import type { VoucherItem } from '#/features/vouchers/frame/VoucherItem';
import { VoucherTitle } from '#/features/vouchers/frame/VoucherTitle';
import {
  CONSTANT_openTrainTicketType,
  CONSTANT_reservedTrainTicketType,
  CONSTANT_vehicleTypes,
} from '#/foundation/constants/appConstants';
import { CONSTANT_voucherText } from '#/foundation/constants/uiTexts';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import type { CostedTransfer } from '#/stores/records/Transfer';
import type { TrainVoucher } from '#/stores/records/Voucher';
import { rootStore } from '#/stores/rootStore';
import { getTransferImageUrl } from '#/ui/tokens/getTransferImageUrl';

import { ArrivalDetails, TrainDetails, TransferDetails } from './transferDetails';

/** A transfer of any kind. The type of a train's voucher has the fields of all others, too. */
export type TransferItem = VoucherItem<CostedTransfer, TrainVoucher>;

/** The voucher of a road transfer, a ferry or a train. */
export const TransferVoucherScreen = observer(function TransferVoucherScreen({
  navigation,
  route,
}: ScreenProps<'TransferVoucher'>) {
  const opened = route.params?.transfer ?? {};
  // The vehicle is taken from the opened item and not from a record looked up, because it decides
  // which lookup is made.
  const transfer = useLatestItem(opened, (key) => findTransfer(key, opened.vehicle));
  const { voucher = {} } = transfer;
  // The default of 0 lets one comparison cover a missing and a zero pick-up time; in both cases
  // the date line uses the transfer's dateMillis.
  const { from, to, pickupTime = 0, meetingPointImage } = voucher;
  const isTrain = () => isVehicle(transfer, CONSTANT_vehicleTypes.train);
  // Both sides are put in capitals, so open and Open are the same ticket type. The vehicle is
  // tested first: a car whose voucher happens to have a ticketType gets neither the seat details
  // nor the notice about open tickets.
  const hasTicket = (type: string) => isTrain() && voucher.ticketType?.toUpperCase() === type.toUpperCase();
  return (
    <VoucherFrame
      navigation={navigation}
      header={() => bookingHeader(voucher, getTransferImageUrl(transfer.vehicle, transfer.type))}
      parts={[
        () => <VoucherDateLine date={pickupTime > 0 ? pickupTime : transfer.dateMillis} />,
        () => <VoucherTitle name={isTrain() && from && to ? `${from} to ${to}` : transfer.text} />,
        () => <TransferDetails transfer={transfer} isTrain={isTrain()} />,
        () => hasTicket(CONSTANT_reservedTrainTicketType) && <TrainDetails voucher={voucher} />,
        () =>
          hasTicket(CONSTANT_openTrainTicketType) && (
            <AlertBox alertText={CONSTANT_voucherText.openTrainTicketInfo} />
          ),
        () => (
          <ArrivalDetails
            transfer={transfer}
            isTrain={isTrain()}
            isFerry={isVehicle(transfer, CONSTANT_vehicleTypes.ferry)}
          />
        ),
        () => <AddressSection address={voucher.meetingPoint} />,
        () =>
          meetingPointImage && (
            <LightboxButton
              text="Visual Directions"
              image={meetingPointImage}
              containerStyle={{ marginTop: 16 }}
            />
          ),
        () => <DirectionsContactActions contact={voucher.contactNumber} />,
        () => <CollapsibleHtmlText title="Pickup Instructions" content={voucher.pickupInstructions} />,
        () => <CollapsibleHtmlText title="Instructions" content={voucher.instruction} />,
      ]}
    />
  );
});

/** Ferries and trains are opened with a `vehicle` of their kind. */
function findTransfer(configKey: string, vehicle = ''): TransferItem {
  const { itineraries } = rootStore;
  const { ferry, train } = CONSTANT_vehicleTypes;
  // The vehicle is written last, over that of the record found. If a record had none, isVehicle
  // couldn't tell the ferry or train any more, and the screen would be drawn as for a road
  // transfer.
  if (isVehicle({ vehicle }, ferry)) return { ...itineraries.getFerryById(configKey), vehicle };
  if (isVehicle({ vehicle }, train)) return { ...itineraries.getTrainById(configKey), vehicle };
  return itineraries.getTransferById(configKey);
}

/**
 * Only the vehicle is put in capitals, so the type passed in must be in capitals already. A
 * missing vehicle becomes the text UNDEFINED instead of raising an error.
 */
const isVehicle = ({ vehicle }: TransferItem, type: string) => String(vehicle).toUpperCase() === type;

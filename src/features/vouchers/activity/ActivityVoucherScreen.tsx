/*
 * Shows the voucher of one activity by handing VoucherFrame a header and an ordered list of parts,
 * each a function that returns an element or something empty. The activity comes from the route
 * and is looked up again in the store, so a refresh can reach the open screen. Whether the
 * travellers are fetched or go by themselves decides the section title, the address and the
 * notices.
 */
import { observer } from 'mobx-react-lite';

import { AlertBox } from '#/features/vouchers/frame/AlertBox';
import { DirectionsContactActions } from '#/features/vouchers/frame/DirectionsContactActions';
import { useLatestItem } from '#/features/vouchers/frame/useLatestItem';
import { VoucherDateLine } from '#/features/vouchers/frame/VoucherDateLine';
import { VoucherFrame } from '#/features/vouchers/frame/VoucherFrame';
import type { VoucherItem } from '#/features/vouchers/frame/VoucherItem';
import { VoucherTitle } from '#/features/vouchers/frame/VoucherTitle';
import { CONSTANT_voucherText } from '#/foundation/constants/uiTexts';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import type { Activity, CostedActivity } from '#/stores/records/Activity';
import type { ActivityVoucher } from '#/stores/records/Voucher';
import { rootStore } from '#/stores/rootStore';
import { SectionHeader } from '#/ui/common/lists/SectionHeader';

import { ActivityDetails, TransferInfo } from './ActivityDetails';
import { ActivityTexts } from './ActivityTexts';
import { findMapPoint, hasTransfer } from './meetingPoint';
import { PickupNotice } from './PickupNotice';
import { StartingPointAddress } from './StartingPointAddress';

/**
 * An activity with its costed item in `costing`. One that was added by hand has the fields of the costed item
 * itself.
 */
export type ActivityItem = VoucherItem<Activity & CostedActivity, ActivityVoucher> & {
  /**
   * Partial, so code that reads it has to cope with missing fields.
   */
  readonly costing?: Partial<CostedActivity>;
};

export const ActivityVoucherScreen = observer(function ActivityVoucherScreen({
  navigation,
  route,
}: ScreenProps<'ActivityVoucher'>) {
  const { openDate } = route.params ?? {};
  // The route's copy is the starting point, and the lookup by key finds the activity in the store.
  // Opened without parameters, the screen works on an empty object.
  const activity = useLatestItem(route.params?.activity ?? {}, (key) =>
    rootStore.itineraries.getActivityById(key),
  );
  // An activity without a separate costing serves as its own, so costing.dateMillis below can be
  // read in both cases.
  const { free = false, costing = activity, startingPointDetails, voucher = {} } = activity;
  // A missing activityTime becomes 0, which fails the check for a positive time, so the date line
  // falls back to the costed date.
  const { activityTime = 0, transferType, pickupDetail } = voucher;
  // These are functions, so they are worked out when a part asks for them and not before the frame
  // is drawn.
  const isFetched = () => hasTransfer(activity);
  const pickupAddress = () => pickupDetail?.[0]?.address;
  // The order of the parts is the order on screen, and PickupNotice must stay directly before the
  // address it announces. For a transfer without a pickup address, the address is left undefined:
  // the activity's own address would send travellers to the wrong place to wait. The directions
  // disclaimer depends on the same map point as the directions themselves, so the two appear
  // together.
  return (
    <VoucherFrame
      navigation={navigation}
      header={() => {
        // A free activity gets an empty booking id even if its voucher has one, and the title and
        // bar text both follow from it.
        const bookingId = free ? '' : (voucher.bookingId ?? '');
        return {
          image: { uri: activity.mainPhoto },
          infoText: 'BOOKING ID',
          title: bookingId,
          barText: bookingId,
          voucherUrl: voucher.voucherUrl,
        };
      }}
      parts={[
        () => !openDate && <VoucherDateLine date={activityTime > 0 ? activityTime : costing.dateMillis} />,
        () => <VoucherTitle name={activity.title || activity.text} />,
        () => <ActivityDetails activity={activity} />,
        () => <SectionHeader sectionName={isFetched() ? 'Transfer info' : 'Location info'} />,
        () => isFetched() && !free && <TransferInfo activity={activity} />,
        () =>
          transferType?.toUpperCase() === 'SHARED' && (
            <AlertBox alertText={CONSTANT_voucherText.sharedTransferInfo} />
          ),
        () => free && <AlertBox mode="info" alertText={CONSTANT_voucherText.freeTransferInfo} />,
        () => !free && isFetched() && pickupAddress() && <PickupNotice />,
        () => (
          <StartingPointAddress
            address={pickupAddress() || (isFetched() ? undefined : voucher.activityAddress)}
            startingPointImage={isFetched() ? undefined : startingPointDetails?.image}
          />
        ),
        () => <DirectionsContactActions contact={voucher.contactNumber} location={findMapPoint(activity)} />,
        () =>
          findMapPoint(activity) && <AlertBox alertText={CONSTANT_voucherText.directionsDisclaimerText} />,
        () => <ActivityTexts activity={activity} />,
      ]}
    />
  );
});

import { success } from '#sandbox/frame/reply';
import type { RouteTable } from '#sandbox/frame/routeTable';
import { documentPath, fileAddress } from '#sandbox/world/files';

export function voucherRoutes({ api }: RouteTable) {
  api.post('mobile/voucher', ({ user, world }, { itineraryId }: { itineraryId: string }) =>
    success(world.trips.vouchersOf(user, world.trips.one(user, itineraryId))),
  );

  api.get('mobile/:itineraryId/getFinalVoucherUrl', ({ user, world, params: { itineraryId } }) => {
    const { hotelVouchers = [] } = world.trips.vouchersOf(user, world.trips.one(user, itineraryId));
    const isReady = hotelVouchers.every(({ booked }) => booked);
    return isReady
      ? success(fileAddress(documentPath('vouchers', itineraryId, 'all')))
      : { status: 'PENDING', message: 'We are still booking your trip.' };
  });
}

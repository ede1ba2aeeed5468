import { apiCall } from '#/foundation/api/apiCall';
import { buildPath } from '#/foundation/constants/buildPath';
import { CONSTANT_getFinalVoucherDownloadUrl } from '#/foundation/constants/endpoints';

/**
 * Resolves to the address of the PDF with all vouchers of the trip, or to nothing while something is still being
 * booked.
 */
export async function fetchVouchersAddress(itineraryId: string): Promise<string | undefined> {
  const path = buildPath(CONSTANT_getFinalVoucherDownloadUrl, { itineraryId });
  const { status, data } = await apiCall<string>(path, {}, 'GET');
  return status === 'SUCCESS' ? data : undefined;
}

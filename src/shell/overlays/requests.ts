import { apiCall } from '#/foundation/api/apiCall';
import { requireData } from '#/foundation/api/requireData';
import { CONSTANT_appVersionCheck } from '#/foundation/constants/endpoints';

/** The oldest app that the back end still works with. */
interface AppVersionInfo {
  androidVersion?: string;
  /** The app's page in the store. */
  androidUrl?: string;
}

export const fetchAppVersionInfo = () =>
  apiCall<AppVersionInfo>(CONSTANT_appVersionCheck, {}, 'GET').then(requireData);

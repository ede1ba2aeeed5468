import { apiCall } from '#/foundation/api/apiCall';
import { requireData } from '#/foundation/api/requireData';
import { useLoad } from '#/foundation/api/useLoad';
import { CONSTANT_travelProfile } from '#/foundation/constants/endpoints';
import { logError } from '#/foundation/logging/logError';
import { useRefocus } from '#/foundation/navigation/useRefocus';
import { toastBottom } from '#/foundation/utils/toasts';

export interface Preferences {
  /** Such as "4 Star". */
  readonly hotelCategories: readonly string[];
  readonly medicalConditions: string;
  readonly physicalDisabilities: boolean;
}

/** The reply leaves out what the user has never set. */
async function fetchPreferences(): Promise<Preferences> {
  const saved = requireData(await apiCall<Partial<Preferences>>(CONSTANT_travelProfile, {}, 'GET'));
  return {
    hotelCategories: saved.hotelCategories ?? [],
    medicalConditions: saved.medicalConditions ?? '',
    physicalDisabilities: saved.physicalDisabilities ?? false,
  };
}

/** How the user likes to travel. A change shows at once, and is taken back when it can't be saved. */
export function useTravelPreferences() {
  const load = useLoad(fetchPreferences, []);
  useRefocus(load.reload);

  async function save(changes: Partial<Preferences>) {
    const before = Object.entries(load.data ?? {}).filter(([name]) => name in changes);
    load.update((preferences) => ({ ...preferences, ...changes }));
    const reply = await apiCall(CONSTANT_travelProfile, changes, 'PATCH').catch(logError);
    if (reply?.status === 'SUCCESS') return;
    load.update((preferences) => ({ ...preferences, ...Object.fromEntries(before) }));
    toastBottom('Unable to save your preferences');
  }

  return { load, save };
}

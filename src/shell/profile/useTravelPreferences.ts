import { useLoad } from '#/foundation/api/useLoad';
import { logError } from '#/foundation/logging/logError';
import { useRefocus } from '#/foundation/navigation/useRefocus';
import { toastBottom } from '#/foundation/utils/toasts';

import { fetchPreferences, savePreferences, type Preferences } from './requests';

/** How the user likes to travel. A change shows at once, and is taken back when it can't be saved. */
export function useTravelPreferences() {
  const load = useLoad(fetchPreferences, []);
  useRefocus(load.reload);

  async function save(changes: Partial<Preferences>) {
    const before = Object.entries(load.data ?? {}).filter(([name]) => name in changes);
    load.update((preferences) => ({ ...preferences, ...changes }));
    const reply = await savePreferences(changes).catch(logError);
    if (reply?.status === 'SUCCESS') return;
    load.update((preferences) => ({ ...preferences, ...Object.fromEntries(before) }));
    toastBottom('Unable to save your preferences');
  }

  return { load, save };
}

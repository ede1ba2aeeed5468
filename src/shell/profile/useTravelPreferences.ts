import { useState } from 'react';

import { useLoad } from '#/foundation/api/useLoad';
import { logError } from '#/foundation/logging/logError';
import { useRefocus } from '#/foundation/navigation/useRefocus';
import { toastBottom } from '#/foundation/utils/toasts';
import { askUntilAnswered } from '#/stores/machinery/askUntilAnswered';
import { watchReset } from '#/stores/machinery/defineStore';
import { inOrder } from '#/stores/machinery/inOrder';
import { rootStore } from '#/stores/rootStore';

import { fetchPreferences, savePreferences, type Preferences } from './requests';

type Changes = Partial<Preferences>;

const PREFERENCES = 'travel preferences';
const fetchSaved = () => inOrder(PREFERENCES, fetchPreferences);

/** How the user likes to travel. A change shows at once, and is taken back when it can't be saved. */
export function useTravelPreferences() {
  const [hasLoggedOut] = useState(() => watchReset(rootStore.userStore));
  const load = useLoad(fetchSaved, []);
  /** On their way to the back end, the newest last. */
  const [openChanges, setOpenChanges] = useState<readonly Changes[]>([]);
  useRefocus(load.reload);

  async function save(changes: Changes) {
    // A form also saves when it closes, which the next user's sign-in may cause.
    if (hasLoggedOut()) return;
    setOpenChanges((open) => [...open, changes]);
    const reply = await inOrder(PREFERENCES, (options) => savePreferences(changes, options)).catch(logError);
    if (hasLoggedOut()) return;
    if (reply?.status === 'SUCCESS') load.update((saved) => ({ ...saved, ...changes }));
    else toastBottom('Unable to save your preferences');
    setOpenChanges((open) => open.filter((one) => one !== changes));
    if (!reply) void askUntilAnswered(PREFERENCES, showSaved);
  }

  const showSaved = () =>
    fetchSaved().then(
      (saved) => {
        load.update(() => saved);
        return true;
      },
      () => false,
    );

  const data = load.data && openChanges.reduce<Preferences>((all, one) => ({ ...all, ...one }), load.data);
  return { load: { ...load, data }, save };
}

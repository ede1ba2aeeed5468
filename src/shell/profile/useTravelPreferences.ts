import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { apiCall } from '#/foundation/api/apiCall';
import { CONSTANT_travelProfile } from '#/foundation/constants/endpoints';
import { logError } from '#/foundation/logging/logError';
import { toastBottom } from '#/foundation/utils/toasts';

export interface Preferences {
  /** Such as "4 Star". */
  readonly hotelCategories: readonly string[];
  readonly medicalConditions: string;
  readonly physicalDisabilities: boolean;
}

/** How the user likes to travel, or undefined while that isn't known. */
export function useTravelPreferences() {
  const [preferences, setPreferences] = useState<Preferences>();

  const load = useCallback(async () => {
    const reply = await apiCall<Preferences>(CONSTANT_travelProfile, {}, 'GET').catch(logError);
    if (reply?.status === 'SUCCESS') setPreferences(reply.data);
  }, []);
  useFocusEffect(useCallback(() => void load(), [load]));

  async function save(changes: Partial<Preferences>) {
    setPreferences(preferences && { ...preferences, ...changes });
    const reply = await apiCall(CONSTANT_travelProfile, changes, 'PATCH').catch(logError);
    if (reply?.status === 'SUCCESS') return;
    setPreferences(preferences);
    toastBottom('Unable to save your preferences');
  }

  return { preferences, save };
}

/*
 * Reads the travel preferences with GET, filling in defaults, and changes them with PATCH, sending
 * just the fields given.
 */
import { apiCall } from '#/foundation/api/apiCall';
import type { RequestOptions } from '#/foundation/api/createClient';
import { requireData } from '#/foundation/api/requireData';
import { CONSTANT_travelProfile } from '#/foundation/constants/endpoints';

export interface Preferences {
  /** Such as "4 Star". */
  readonly hotelCategories: readonly string[];
  readonly medicalConditions: string;
  readonly physicalDisabilities: boolean;
}

/** The reply leaves out what the user has never set. */
export async function fetchPreferences(): Promise<Preferences> {
  // `??` replaces null as well as missing fields, so the form can rely on a list, a string and a
  // boolean.
  const saved = requireData(await apiCall<Partial<Preferences>>(CONSTANT_travelProfile, {}, 'GET'));
  return {
    hotelCategories: saved.hotelCategories ?? [],
    medicalConditions: saved.medicalConditions ?? '',
    physicalDisabilities: saved.physicalDisabilities ?? false,
  };
}

/**
 * Hands back the reply unchecked: the caller has to look at its `status`.
 */
export const savePreferences = (changes: Partial<Preferences>, options?: RequestOptions) =>
  apiCall(CONSTANT_travelProfile, changes, 'PATCH', options);

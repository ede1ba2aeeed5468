/*
 * Fetches the regions for the destination search and for naming a link's destination, as one GET
 * request.
 */
import { apiCall } from '#/foundation/api/apiCall';
import { requireData } from '#/foundation/api/requireData';
import { CONSTANT_pdgSearch } from '#/foundation/constants/endpoints';

import type { PdgRegions } from './PdgRegion';

export const fetchRegions = (abortHandle?: AbortController) =>
  apiCall<PdgRegions>(CONSTANT_pdgSearch, {}, 'GET', { abortHandle }).then(requireData);

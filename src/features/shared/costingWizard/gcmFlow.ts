import { createFlow, type Flow } from '#/foundation/flow/createFlow';

import type { GCMState } from './GCMState';

const nothingChosen: GCMState = { departureDate: null, departureCity: null, paxConfig: null };

const getGCMAction = ({ get, set }: Flow<GCMState>) => ({
  /** Stores a step's choice and returns the whole state with it. */
  choose(choice: Partial<GCMState>): GCMState {
    set(choice);
    return { ...get() };
  },
});

export const { Provider: GCMProvider, useFlow: useGcmContext } = createFlow(
  'costing wizard',
  nothingChosen,
  getGCMAction,
);

/*
 * Joins the resort's initial state and actions into one provider and hook for its screens.
 */
import { createFlow } from '#/foundation/flow/createFlow';

import { getMaldivesAction } from './getMaldivesAction';
import { maldivesInitialState } from './ResortState';

export const { Provider: MaldivesProvider, useFlow: useMaldivesContext } = createFlow(
  'resort',
  maldivesInitialState,
  getMaldivesAction,
);

import { createFlow } from '#/foundation/flow/createFlow';

import { noCampaign } from './DealCampaignState';

/** The campaign's data, read once when it opens. Its screens change nothing in them. */
export const { Provider: DealCampaignProvider, useFlow: useDealCampaignContext } = createFlow(
  'deal campaign',
  noCampaign,
  () => ({}),
);

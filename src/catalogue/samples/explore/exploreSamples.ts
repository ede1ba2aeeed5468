import type { SampleGroups } from '#/catalogue/stories';

import { loyaltyCoinCardSamples, referNowCardSamples } from './coins';

export const exploreSamples: SampleGroups[string] = {
  ReferNowCard: referNowCardSamples,
  LoyaltyCoinCard: loyaltyCoinCardSamples,
};

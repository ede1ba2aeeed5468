/*
 * Puts a link into a real LeadSourceStore, registers that store and compares the resulting lead
 * source with the expected one. Each row holds a name, the fields of the link and what they add to
 * the fields in `place`.
 */
import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import type { ActiveDeeplink } from '#/stores/LeadSourceStore';
import { LeadSourceStore } from '#/stores/LeadSourceStore';

import { getLeadSource } from './getLeadSource';

const uri = 'https://quilmora.example/?screen=Deals';
const place = { deviceType: 'Android OS', previous_screen: 'Splash', current_screen: 'ExploreTab' };

it.each<[string, object | null, object]>([
  ['no link', null, { utm_medium: 'app' }],
  [
    'a marketing link',
    {
      '+clicked_branch_link': true,
      '~campaign': 'summer',
      '~channel': 'mail',
      '~feature': 'banner',
      '~referring_link': 'https://go.example/x',
      '~tags': ['beach'],
      $canonical_url: 'https://quilmora.example/goa',
    },
    {
      campaign: 'summer',
      url: 'https://quilmora.example/goa',
      lastRoute: 'https://go.example/x',
      utm_source: 'mail',
      utm_medium: 'banner',
      utm_campaign: 'summer',
      tags: ['beach'],
    },
  ],
  [
    'a dynamic link without a campaign',
    { url: uri },
    { campaign: '', url: uri, lastRoute: uri, utm_source: '', utm_medium: '', utm_campaign: '' },
  ],
  [
    'a dynamic link of a campaign',
    { url: uri, utmParameters: { utm_campaign: 'diwali' } },
    { campaign: 'diwali', url: uri, lastRoute: uri, utm_source: '', utm_medium: '', utm_campaign: 'diwali' },
  ],
])('tells where a user with %s comes from', async (_, link, source) => {
  // A new store for each row keeps the link of one case out of the next.
  const leadSourceStore = new LeadSourceStore();
  leadSourceStore.setScreenTrack({ previous_screen: 'Splash', current_screen: 'ExploreTab' });
  // `uri` and `type` are common to both kinds of link, so they are added here rather than in the
  // rows.
  if (link) leadSourceStore.setActiveDeeplink({ ...link, uri, type: 'DeepLinkClick' } as ActiveDeeplink);
  updateStoreService({ leadSourceStore });
  // toEqual treats an undefined field like an absent one, so fields that a marketing link lacks
  // needn't be listed.
  expect(await getLeadSource()).toEqual({ ...place, ...source });
});

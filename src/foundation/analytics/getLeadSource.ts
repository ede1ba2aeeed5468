/*
 * Turns the lead source that goes with events into the flat shape used for enquiries.
 * buildLeadSource has already sorted the link fields under `branch` or `firebase`, and that choice
 * decides which names are read here. Without a link, the screens and the device remain, with "app"
 * as the medium.
 */
import { storeRegistry } from '#/foundation/navigation/storeRegistry';

import { buildLeadSource } from './buildLeadSource';

/** Where an enquiry comes from, as the back end wants to know it. What is missing in a link is missing here. */
export interface LeadSource {
  readonly deviceType: string;
  readonly previous_screen: string;
  readonly current_screen: string;
  readonly campaign?: string;
  readonly url?: string;
  readonly lastRoute?: string;
  readonly utm_source?: string;
  readonly utm_medium?: string;
  readonly utm_campaign?: string;
  readonly tags?: readonly string[];
}

/** The fields of a marketing link. `DynamicFields` are those of the other link service. */
interface MarketingFields {
  '~campaign'?: string;
  '~channel'?: string;
  '~feature'?: string;
  '~referring_link'?: string;
  '~tags'?: string[];
}

interface DynamicFields {
  url?: string;
  utmParameters?: Partial<Record<'utm_source' | 'utm_medium' | 'utm_campaign', string>>;
}

export async function getLeadSource(): Promise<LeadSource> {
  const { uri, branch, firebase, device_type, previous_screen, current_screen } = await buildLeadSource();
  const place = { deviceType: device_type, previous_screen, current_screen };

  if (branch) {
    const link = branch as MarketingFields;
    // buildLeadSource drops names containing "$", so this one has to be read from the store
    // itself. If it is missing or empty, the address of the link is used.
    const canonicalUrl = storeRegistry.leadSourceStore.activeDeeplink?.$canonical_url as string | undefined;
    return {
      campaign: link['~campaign'],
      url: canonicalUrl || uri,
      lastRoute: link['~referring_link'],
      utm_source: link['~channel'],
      utm_medium: link['~feature'],
      utm_campaign: link['~campaign'],
      tags: link['~tags'],
      ...place,
    };
  }

  if (firebase) {
    const { url, utmParameters = {} } = firebase as DynamicFields;
    // Missing campaign values become empty strings here, while a marketing link leaves them
    // undefined.
    const { utm_source = '', utm_medium = '', utm_campaign = '' } = utmParameters;
    return {
      campaign: utm_campaign,
      url: uri,
      lastRoute: url,
      utm_source,
      utm_medium,
      utm_campaign,
      ...place,
    };
  }

  return { ...place, utm_medium: 'app' };
}

import { storeRegistry } from '#/foundation/navigation/storeRegistry';

interface ScreenTrack {
  previous_screen: string;
  current_screen: string;
}

type LinkFields = Readonly<Record<string, unknown>>;

interface LeadSourceRecord extends ScreenTrack {
  device_type: string;
  /** The address and kind of the link that opened the app last, with its fields under the service that gave it. */
  uri?: string;
  type?: string;
  firebase?: LinkFields;
  branch?: LinkFields;
}

/** Where the user came from. It goes along with every event. */
export async function buildLeadSource(): Promise<LeadSourceRecord> {
  const { activeDeeplink, screenTrack } = storeRegistry.leadSourceStore;
  const place = { ...screenTrack, device_type: 'Android OS' };
  if (!activeDeeplink) return place;

  const { uri, type, ...fields } = activeDeeplink;
  if (!fields['+clicked_branch_link']) return { uri, type, ...place, firebase: fields };
  const ownFields = Object.entries(fields).filter(([name]) => !name.includes('$') && !(name in place));
  return { uri, type, ...place, branch: Object.fromEntries(ownFields) };
}

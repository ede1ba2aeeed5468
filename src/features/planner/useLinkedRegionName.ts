import { useLoad } from '#/foundation/api/useLoad';
import { readRecords } from '#/foundation/utils/readRecords';
import { rootStore } from '#/stores/rootStore';

import { fetchRegions } from './requests';

/**
 * The name of a link's destination, for an observer; empty until it is known. Anybody can write a link, so its own
 * words only stand in for a region that exists but isn't in the list.
 */
export function useLinkedRegionName(regionCode: string, nameInLink: string): string {
  const { data, isLoading } = useLoad(fetchRegions, [], { enabled: regionCode !== '' && nameInLink !== '' });
  const names = [...readRecords(data?.topRegions), ...readRecords(data?.allRegions)]
    .filter((region) => region.regionCode === regionCode)
    .map(({ region }) => region);

  if (names.includes(nameInLink)) return nameInLink;
  return names[0] ?? (!isLoading && rootStore.pdgStore.regionDetails ? nameInLink : '');
}
